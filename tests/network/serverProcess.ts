// A game server that is ready, and starts when it is told to.
import { startServer } from 'server/main';

const [port, dataDir] = process.argv.slice(2);
process.stdin.once('data', async () => {
  await startServer({ port: Number(port), dataDir });
  console.log('It is up');
});
// Whoever has started it is gone.
process.stdin.once('end', () => process.exit());
