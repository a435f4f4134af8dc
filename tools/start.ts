// Starts the game: the page, and the local game server that it needs.
// `--dev` serves the sources and follows changes; `--gallery` opens the page with every picture, screen and sound;
// `--developer` lets the game server take developer commands.
import { serveGame } from './serve';

const options = new Set(process.argv.slice(2));
const gallery = options.has('--gallery');
const port = Number(process.env.PORT ?? 4180);

const game = await serveGame({
  port,
  gamePort: Number(process.env.GAME_PORT ?? port + 1),
  dataDir: process.env.SERVER_DATA ?? '.server-data',
  developer: options.has('--developer'),
  dev: gallery || options.has('--dev'),
}).catch((error: Error) => {
  console.error(error.message.includes('already in use') ? `\n  ${error.message}\n` : error);
  process.exit(1);
});
console.log(`\n  Corvane Strike: ${game.url}${gallery ? 'tools/gallery/' : ''}\n`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void game.close().finally(() => process.exit(0)));
}
