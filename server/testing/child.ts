// A server in a process of its own, to be killed: `tsx server/testing/child.ts <port> <folder>`.
import { startServer } from '../main';

const [port, dataDir] = process.argv.slice(2);
void startServer({ port: Number(port), dataDir: dataDir! }).then((server) => console.log(server.port));
