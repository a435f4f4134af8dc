/*
 * Bakes the drawings of all picture modules, packs them on pages and writes the index, the tab's
 * icon and the fonts. Each module has a record in the cache with its fingerprint and pieces; where
 * that no longer fits, the module is baked again, and the other pieces come from their records.
 * Packing then starts afresh from all pieces together. Errors are gathered on the way and told at
 * the end, so that one bad drawing doesn't hold up the rest.
 */
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp from 'sharp';
import type { PictureIndex } from 'engine/bundles/pictures';
import { bakeAll, type Piece } from './bake';
import { buildFonts } from './fonts';
import { packPages, type Page } from './pack';
import { fingerprint, pictureModules } from './sources';
import { writeWhole } from './writeWhole';

/**
 * Both folders are relative to the working directory, so it matters where the build is started.
 */
const out = '.cache/public/content';
const cache = '.cache/content';
/** The picture that browsers show on the game's tab. */
const icon = 'GamePictures/icon_thing_1001';

/** The pictures that one module of a bundle declares, as they were baked last. */
interface Record {
  fingerprint: string;
  pieces: Piece[];
}

/** Draws what is new, packs it, and writes the index that the game finds pictures by. Tells what it has done. */
export async function buildContent(): Promise<string> {
  const started = performance.now();
  mkdirSync(out, { recursive: true });
  mkdirSync(cache, { recursive: true });
  const records = new Map(pictureModules().map((module) => [module, readRecord(module)]));
  // An empty list of pieces is the sign of a stale record, so a module that yields none is tried
  // again in each build.
  const stale = [...records].filter(([, record]) => !record.pieces.length).map(([module]) => module);
  const { baked, errors } = await bakeAll(stale);
  for (const [module, { pieces, whole }] of baked) {
    // The fingerprint is the one taken before baking. If a file changes meanwhile, the next build
    // sees the difference and draws again.
    const record = { fingerprint: records.get(module)!.fingerprint, pieces };
    records.set(module, record);
    // After a failure the good pieces are still packed, but no record is written, so the next
    // build tries the module again.
    if (whole) writeWhole(recordFile(module), JSON.stringify(record));
  }
  const pieces = [...records.values()].flatMap((record) => record.pieces);
  errors.push(...doubles(pieces));
  const pages = await packPages(pieces, out);
  writeWhole(join(out, 'pictures.json'), JSON.stringify(makeIndex(pages)));
  // Comes after the new index is written, so that the index on disk doesn't name pages that are
  // already gone.
  removeOldPages(pages);
  for (const { name, file } of pieces) {
    if (name === icon) await sharp(file).resize(64).png({ palette: true }).toFile(join(out, 'icon.png'));
  }
  await buildFonts();

  for (const error of errors) console.error(`pictures: ${error}`);
  // Setting the code instead of throwing lets the summary still be returned.
  if (errors.length) process.exitCode = 1;
  const megabytes = pages.reduce((sum, page) => sum + page.bytes, 0) / 1e6;
  const seconds = (performance.now() - started) / 1000;
  const drawn = stale.length ? `drew ${stale.join(', ')}` : 'nothing to draw';
  return `pictures: ${pieces.length} on ${pages.length} pages, ${megabytes.toFixed(1)} MB; ${drawn} (${seconds.toFixed(1)} s)`;
}

/**
 * Slashes become dashes: a module `art/ui/ships` would get `art-ui-ships.json`.
 */
const recordFile = (module: string) => join(cache, `${module.replaceAll(/[/\\]/g, '-')}.json`);

/** What is known of a module; without pieces when it has changed since. */
function readRecord(module: string): Record {
  const now = fingerprint(module, 'tools/content/drawPiece.ts');
  const file = recordFile(module);
  const last = existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as Record) : undefined;
  // The fingerprint alone isn't enough: the images are needed for packing, and one may have been
  // deleted from the cache.
  const kept = last?.fingerprint === now && last.pieces.every((piece) => existsSync(piece.file));
  return kept ? last : { fingerprint: now, pieces: [] };
}

function doubles(pieces: Piece[]): string[] {
  const names = pieces.map(({ name }) => name).sort();
  // Sorting brings equal names together; three of a kind give two messages. Names are the keys of
  // the index, where a second one would replace the first.
  return names.filter((name, i) => name === names[i + 1]).map((name) => `two pictures are called "${name}"`);
}

function makeIndex(pages: Page[]): PictureIndex {
  const index: PictureIndex = { pages: [], pictures: {} };
  // All fields of a page except `places` go into the index, so a new field there ends up in it
  // too.
  pages.forEach(({ places, ...file }, page) => {
    index.pages.push(file);
    for (const { piece, x, y } of places) {
      const { w, h, ox, oy, sw, sh } = piece;
      const trimmed = w !== sw || h !== sh;
      // Optional fields are left out at their usual values, and readers have to fill these in. A
      // density of 2 is written as a scale of 0.5.
      index.pictures[piece.name] = {
        ...{ page, x, y, w, h },
        ...(trimmed && { ox, oy, sw, sh }),
        ...(piece.insets && { insets: piece.insets }),
        ...(piece.additive && { additive: true }),
        ...(piece.density !== 1 && { scale: 1 / piece.density }),
      };
    }
  });
  return index;
}

function removeOldPages(pages: Page[]): void {
  const kept = new Set(pages.map((page) => page.file));
  for (const file of readdirSync(out)) {
    // Just pages are deleted; the index and the icon lie in the same folder and stay.
    if (file.endsWith('.webp') && !kept.has(file)) rmSync(join(out, file), { force: true });
  }
}

// Builds at once when started as a program; a module that imports this one calls `buildContent`
// itself.
if (import.meta.url === pathToFileURL(process.argv[1]).href) console.log(await buildContent());
