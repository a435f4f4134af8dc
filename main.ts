// Starts the game: the page can draw before the rest of the game has come.
import { director, type PictureIndex, pictures } from 'engine';
import { startPage } from 'engine/draw/startPage';

async function loadPictures(): Promise<void> {
  const index = await fetch('content/pictures.json');
  if (!index.ok) throw new Error(`The pictures' index is missing: ${index.status}`);
  pictures.addIndex((await index.json()) as PictureIndex, 'content/');
}

async function loadGame() {
  const game = await import('./game');
  await game.load();
  return game;
}

const trouble = document.querySelector<HTMLElement>('#trouble')!;

/** Brings what the game can't start without. While the line is broken, the page says so. */
async function insist<T>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      console.warn(error);
      trouble.hidden = false;
      await new Promise((go) => setTimeout(go, 1000));
    }
  }
}

try {
  const [game] = await Promise.all([
    insist(loadGame),
    startPage(document.querySelector('#game')!),
    insist(loadPictures),
  ]);
  trouble.hidden = true;
  director.events.once('begun', () => document.querySelector('#wait')!.remove());
  game.start();
} catch (error) {
  trouble.hidden = false;
  // The page begins anew while it waits: here that wouldn't help.
  document.querySelector('#wait')!.remove();
  throw error;
}
