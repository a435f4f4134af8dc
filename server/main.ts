import { createServer, type IncomingMessage } from 'node:http';
import { type AddressInfo, createServer as listen, type Server } from 'node:net';
import { WebSocketServer } from 'ws';
import { Connection } from './Connection';
import { cookieFor, guestOf } from './guestCookie';
import { lockFolder } from './lockFolder';
import { isLocal, serve } from './web/web';
import { World, type ServerOptions } from './World';

export interface GameServer {
  readonly port: number;
  /** The players, and ways to make the server misbehave. */
  readonly world: World;
  close(): Promise<void>;
}

/** No request of the client comes near. */
const longestFrame = 64 * 1024;

/** Browsers may take "localhost" for ::1: nobody else may answer there. Null where this machine has no such address. */
const takeOther = (port: number, web: Server): Promise<Server | null> =>
  new Promise((resolve, reject) => {
    const other = listen((socket) => void web.emit('connection', socket));
    other.once('error', (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? reject(error) : resolve(null),
    );
    other.listen(port, '::1', () => resolve(other));
  });

/** Starts accounts, server list and game socket on one port of this machine. */
export async function startServer(options: ServerOptions): Promise<GameServer> {
  const unlock = await lockFolder(options.dataDir);
  const world = new World(options);
  const web = createServer((request, response) => void serve(world, request, response));
  const sockets = new WebSocketServer({
    server: web,
    maxPayload: longestFrame,
    verifyClient: ({ origin }: { origin?: string }) => !origin || isLocal(origin),
  });
  const guests = new WeakMap<IncomingMessage, string>();
  sockets.on('headers', (headers, request) => {
    const guestId = guestOf(request);
    guests.set(request, guestId);
    headers.push(`Set-Cookie: ${cookieFor(request, guestId)}`);
  });
  sockets.on('connection', (socket, request) => new Connection(world, socket, guests.get(request)!));
  // The web server reports it too.
  sockets.on('error', () => {});

  let other: Server | null;
  try {
    await new Promise<void>((resolve, reject) => {
      web.once('error', reject);
      web.listen(options.port, '127.0.0.1', resolve);
    });
    world.port = (web.address() as AddressInfo).port;
    other = await takeOther(world.port, web);
  } catch (error) {
    web.close();
    unlock();
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    throw isTaken ? new Error(`Port ${world.port || options.port} is already in use`) : error;
  }

  return {
    port: world.port,
    world,
    async close() {
      other?.close();
      for (const socket of sockets.clients) socket.terminate();
      web.closeAllConnections();
      await new Promise((resolve) => web.close(resolve));
      unlock();
    },
  };
}
