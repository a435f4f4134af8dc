import type { Clip } from '../motion/Clip';
import type { ParticleData } from '../motion/Particles';
import type { SkeletonData } from '../motion/SkeletonData';
import type { Prefab } from '../scene/build';
import { sound } from '../sound/sound';
import type { SoundClip } from '../sound/SoundClip';
import { director } from '../time/Director';
import { attempt } from './attempt';
import { holdPage, late, releasePage } from './PageStore';
import { pictures } from './pictures';

/** What each kind of asset is. */
export interface AssetTypes {
  prefab: Prefab;
  /** The picture's full name: "<Bundle>/<path>". */
  picture: string;
  clip: Clip;
  skeleton: SkeletonData;
  particles: ParticleData;
  sound: SoundClip;
  json: object;
}

export type AssetKind = keyof AssetTypes;
export type Asset = AssetTypes[AssetKind];

/** What the module of a content bundle exports as `bundle`. */
export interface BundleSource {
  /** Brings what isn't there with the bundle itself. Awaited before an asset or a folder is taken from it. */
  prepare?(path: string, kind?: AssetKind): Promise<void>;
  get(path: string, kind?: AssetKind): Asset | undefined;
  /** Paths in a folder and below; '' is the whole bundle. */
  list?(folder: string, kind?: AssetKind): string[];
  /** The picture pages that must be there before this asset shows. */
  pages?(path: string): string[];
}

/** Milliseconds that an asset waits for its pictures. */
const longestWait = 30_000;

export type Progress = (done: number, total: number) => void;

interface Entry {
  path: string;
  kind: AssetKind | undefined;
  users: number;
  asset: Asset | null;
  /** Pages that it needs, and those of them that it holds. */
  needed: string[];
  pages: string[];
  found: Promise<Asset>;
  /** With its pictures, once somebody waits for them. */
  ready: Promise<Asset> | null;
}

/** A loaded bundle: its assets are loaded one by one or by folder, and counted by their users. */
export class Bundle {
  private readonly entries = new Map<string, Entry[]>();

  constructor(
    readonly name: string,
    private readonly source: BundleSource,
  ) {}

  /**
   * Rejects when the bundle lacks the asset. Pictures that can't be had show later, or never; those of an asset that
   * doesn't show yet are not even asked for.
   */
  load<K extends AssetKind>(path: string, kind: K, shows?: boolean): Promise<AssetTypes[K]>;
  load(path: string, kind?: AssetKind, shows?: boolean): Promise<Asset>;
  load(path: string, kind?: AssetKind, shows = true): Promise<Asset> {
    let entry = this.find(path, kind);
    if (!entry) {
      entry = {
        ...{ path, kind, users: 0, asset: null, needed: [], pages: [] },
        ...{ found: Promise.resolve(''), ready: null },
      };
      this.entries.set(path, [...(this.entries.get(path) ?? []), entry]);
      entry.found = this.fetch(entry);
    }
    entry.users++;
    const { found } = entry;
    const asset = shows ? (entry.ready ??= this.dress(entry)) : found;
    return asset.then((asset) => (entry.asset = asset));
  }

  /** The picture pages that an asset waits for, or has waited for. */
  pagesOf(path: string, kind?: AssetKind): string[] {
    return this.find(path, kind)?.needed ?? [];
  }

  /** All of a folder. A failed asset counts towards the progress, is reported, and is missing from the result. */
  loadFolder<K extends AssetKind>(folder: string, kind: K, progress?: Progress): Promise<AssetTypes[K][]>;
  loadFolder(folder: string, kind?: AssetKind, progress?: Progress): Promise<Asset[]>;
  async loadFolder(folder: string, kind?: AssetKind, progress?: Progress): Promise<Asset[]> {
    if (this.source.prepare) await this.source.prepare(folder, kind);
    const paths = this.source.list?.(folder, kind) ?? [];
    let done = 0;
    const assets = await Promise.all(
      paths.map(async (path) => {
        try {
          return await this.load(path, kind);
        } catch (error) {
          console.error(error);
          return null;
        } finally {
          progress?.(++done, paths.length);
        }
      }),
    );
    return assets.filter((asset) => asset !== null);
  }

  /** What is loaded; never loads. */
  get<K extends AssetKind>(path: string, kind: K): AssetTypes[K] | null;
  get(path: string, kind?: AssetKind): Asset | null;
  get(path: string, kind?: AssetKind): Asset | null {
    return this.find(path, kind)?.asset ?? null;
  }

  /** Gives back one `load`; the last one lets the asset and its pictures go. */
  release(path: string, kind?: AssetKind): void {
    const entry = this.find(path, kind);
    if (entry && --entry.users === 0) this.drop(entry);
  }

  releaseAll(): void {
    for (const entry of [...this.entries.values()].flat()) this.drop(entry);
  }

  /** An asset that was loaded or asked for without a kind answers to any. */
  private find(path: string, kind?: AssetKind): Entry | undefined {
    const entries = this.entries.get(path);
    // Battles ask many times a frame: a callback would be a new object each time.
    if (entries) for (const entry of entries) if (!kind || !entry.kind || entry.kind === kind) return entry;
    return undefined;
  }

  private async fetch(entry: Entry): Promise<Asset> {
    const { path, kind } = entry;
    try {
      if (this.source.prepare) await this.source.prepare(path, kind);
      const asset = this.source.get(path, kind);
      if (asset === undefined) throw new Error(`${this.name} has no ${kind ?? 'asset'} ${path}`);
      if (typeof asset === 'object' && 'recipe' in asset) sound.prepare(asset);
      return asset;
    } catch (error) {
      this.drop(entry);
      throw error;
    }
  }

  /** Brings the pictures of an asset. */
  private async dress(entry: Entry): Promise<Asset> {
    const asset = await entry.found;
    const { path, kind } = entry;
    entry.needed =
      kind === 'picture' ? pictures.pagesOf([asset as string]) : (this.source.pages?.(path) ?? []);
    await Promise.all(entry.needed.map((page) => this.hold(entry, page)));
    return asset;
  }

  /** Waits for a page, but not for ever: whatever shows it goes on asking for it. */
  private async hold(entry: Entry, page: string): Promise<void> {
    const held = attempt(() => holdPage(page)).then(() => {
      late.delete(page);
      if (this.entries.get(entry.path)?.includes(entry)) entry.pages.push(page);
      else releasePage(page);
    });
    let timer = 0;
    const tooLong = new Promise<void>((_, fail) => {
      const error = new Error(`A picture page doesn't come: ${page}`);
      timer = director.clock.after(late.has(page) ? 0 : longestWait, () => fail(error));
    });
    await Promise.race([held, tooLong]).catch((error: unknown) => {
      late.add(page);
      console.warn(error);
    });
    director.clock.cancel(timer);
  }

  private drop(entry: Entry): void {
    const left = this.entries.get(entry.path)?.filter((other) => other !== entry) ?? [];
    if (left.length) this.entries.set(entry.path, left);
    else this.entries.delete(entry.path);
    for (const page of entry.pages.splice(0)) releasePage(page);
  }
}
