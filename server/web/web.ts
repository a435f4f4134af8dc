import type { IncomingMessage, ServerResponse } from 'node:http';
import ServerExcel from 'client/Script/data/ServerExcel';
import { rowsOf } from 'client/Script/data/Table';
import { readGuestId } from '../players/guestIds';
import { logIn, register } from '../topics/accounts';
import { findGuest } from '../topics/login';
import type { World } from '../World';
import { deleteAccount, deletePage } from './deletePage';
import { pay, payPage } from './payPage';
import { termsPage } from './termsPage';

export interface Visit {
  world: World;
  query: URLSearchParams;
  body: string;
  /** The name by which the page calls this machine. */
  hostname: string;
  /** The address that the request comes from. */
  sender: string;
  /** Those that the browser asks for, best first. */
  languages?: string;
}

interface Page {
  type: 'application/json' | 'text/html';
  text: string;
}

const json = (value: unknown): Page => ({ type: 'application/json', text: JSON.stringify(value) });
const html = (text?: string): Page | undefined => (text ? { type: 'text/html', text } : undefined);

function serverList({ world, query, hostname }: Pick<Visit, 'world' | 'query' | 'hostname'>) {
  const all = rowsOf(ServerExcel.server).map(([serverId, { name }]) => ({
    serverId,
    name,
    state: 1,
    type: 1,
    // Browsers keep a cookie for the name that it came from.
    url: `ws://${hostname}:${world.port}`,
  }));
  const limit = Number(query.get('limit')) || all.length;
  const first = ((Number(query.get('page')) || 1) - 1) * limit;
  const page = { data: all.slice(first, first + limit), total: all.length };
  return world.developer ? { ...page, developer: true } : page;
}

/** The servers on which a guest has played. */
function history({ world, query, hostname }: Visit) {
  const guest = findGuest(world, readGuestId(query.get('touristId') ?? ''));
  return { data: guest ? serverList({ world, hostname, query: new URLSearchParams() }).data : [] };
}

function credentials(body: string): [account: string, password: string] {
  const { account, password } = Object(JSON.parse(body)) as Record<string, unknown>;
  return [String(account), String(password)];
}

/** What is served, by method and path. */
const routes: Record<string, ((visit: Visit) => Page | undefined | Promise<Page | undefined>) | undefined> = {
  'GET /api/getServerList': (visit) => json(serverList(visit)),
  'GET /api/getHistoryServer': (visit) => json(history(visit)),
  'POST /register': ({ world, body }) => json(register(world, ...credentials(body))),
  'POST /login': ({ world, body, sender }) => json(logIn(world, ...credentials(body), sender)),
  'GET /pay': async ({ world, query, languages }) =>
    html(await payPage(world, query.get('order') ?? '', languages)),
  'POST /pay': async ({ world, body, languages }) => html(await pay(world, body, languages)),
  'GET /delete': async ({ languages }) => html(await deletePage(languages)),
  'POST /delete': async (visit) => html(await deleteAccount(visit)),
  'GET /terms': async ({ languages }) => html(await termsPage(languages)),
};

/** Whether a page comes from this machine. Others have no business here. */
export const isLocal = (origin: string): boolean =>
  URL.canParse(origin) && ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname);

/** Where a request comes from: the last address on its way that isn't this machine's own. */
function senderOf({ headers }: IncomingMessage): string {
  const way = String(headers['x-forwarded-for'] ?? '').split(/, ?/);
  return way.findLast((address) => !/^(::1|(::ffff:)?127\.)/.test(address)) ?? '';
}

const longestBody = 10_000;

async function readBody(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    length += part.length;
    if (length > longestBody) throw new Error('the body is too long');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

let lastTurn: Promise<unknown> = Promise.resolve();

/** Lets players' requests go between those that come here at once: a password takes long to check. */
const itsTurn = () => (lastTurn = lastTurn.then(() => new Promise(setImmediate)));

/** Answers what the game asks over plain HTTP. */
export async function serve(world: World, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { origin } = request.headers;
  const answer = (status: number, { type, text }: Page = { type: 'text/html', text: '' }) =>
    response.writeHead(status, { 'content-type': `${type}; charset=utf-8` }).end(text);

  if (origin) {
    if (!isLocal(origin)) return void answer(403);
    response.setHeader('access-control-allow-origin', origin);
    response.setHeader('access-control-allow-headers', 'content-type');
    response.setHeader('vary', 'origin');
  }
  if (request.method === 'OPTIONS') return void answer(204);

  const [path, query] = (request.url ?? '').split('?');
  const route = routes[`${request.method} ${path}`];
  try {
    const body = await readBody(request);
    await itsTurn();
    const page = await route?.({
      world,
      query: new URLSearchParams(query),
      body,
      hostname: new URL(`http://${request.headers.host}`).hostname,
      sender: senderOf(request),
      languages: request.headers['accept-language'],
    });
    answer(page ? 200 : 404, page);
  } catch {
    // Not why: that could quote a password.
    world.log(`${request.method} ${path} was refused`);
    answer(400);
  }
}
