/*
 * Answers questions sent by a parent process. A module's path brings back a list of jobs, one for
 * each drawing, and a job brings back the baked piece. What fails while listing or drawing is sent
 * back as text.
 */
import { basename, dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Sheet } from 'content/art/Drawing';
import type { Answer, Job } from './bake';
import { drawPiece } from './drawPiece';

process.on('message', async (question: Job | { list: string }) => process.send?.(await answer(question)));

async function answer(question: Job | { list: string }): Promise<Answer> {
  if ('list' in question) {
    return listJobs(question.list).catch((error) => ({ error: `${question.list}: ${reason(error)}` }));
  }
  const sheet = (await sheetsOf(question.module))[question.sheet];
  const drawing = sheet.drawings[question.drawing];
  // "content/GamePictures/pictures.ts" gives "GamePictures".
  const bundle = basename(dirname(question.module));
  const name = `${bundle}/${drawing.name}`;
  try {
    const baked = await drawPiece(drawing, sheet.alone ?? false);
    return {
      piece: {
        ...{ ...baked, name, sheet: `${bundle}-${sheet.name}` },
        ...{ alone: sheet.alone ?? false, quality: sheet.quality },
      },
    };
  } catch (error) {
    return { error: `${name}: ${reason(error)}` };
  }
}

const reason = (error: unknown) => (error instanceof Error ? error.message : String(error));

/**
 * Node keeps an imported module, so further jobs of the same one don't run it again.
 */
async function sheetsOf(module: string): Promise<Sheet[]> {
  return ((await import(pathToFileURL(resolve(module)).href)) as { sheets: Sheet[] }).sheets;
}

/**
 * Jobs name sheets and drawings by position, so their order must be the same whenever the module
 * is loaded.
 */
async function listJobs(module: string): Promise<Answer> {
  const sheets = await sheetsOf(module);
  return {
    jobs: sheets.flatMap(({ drawings }, sheet) => drawings.map((_, drawing) => ({ module, sheet, drawing }))),
  };
}
