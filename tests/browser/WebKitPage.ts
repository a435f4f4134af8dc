/*
 * Starts WebKit's driver on a virtual screen and wraps its HTTP commands in an object that offers
 * the part of Playwright's Page that a visitor uses. The driver must answer before a session can
 * be made, and the session's id is part of the address of later commands. It has to be called
 * while a test runs, because the end of that test also ends the driver.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import type { Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { findWebKit } from '../../tools/browser.mjs';
import { patience } from './Visitor';

const pause = (time: number) => new Promise<void>((done) => setTimeout(done, time));

async function freePort(): Promise<number> {
  // Port 0 makes the system pick an unused port; the server closes again so that the driver can
  // take that number.
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

async function ask(method: string, address: string, body?: object): Promise<unknown> {
  const reply = await fetch(address, { method, body: body && JSON.stringify(body) });
  const { value } = (await reply.json()) as { value: { error?: string; message?: string } | null };
  // The driver wraps each answer in `value`, and a failure is an object with `error` in it. Null
  // is an ordinary answer.
  if (value?.error) throw new Error(`${value.error}: ${value.message}`);
  return value;
}

/** Ends the driver with its browser and its screen once its input closes: when the test is over, or has died. */
const guard = `"$@" & trap '' TERM; read end; kill -TERM -$$; sleep 2; kill -KILL -$$`;

/** The engine of Safari, as far as a visitor needs it. Debian: webkit2gtk-driver, xvfb, xauth. */
export async function openWebKit(width: number, height: number) {
  const port = await freePort();
  const address = `http://127.0.0.1:${port}/session`;
  const command = ['xvfb-run', '-a', 'WebKitWebDriver', `--port=${port}`];
  // `detached` gives the shell a process group of its own, which the guard's kill to -$$ then
  // reaches as a whole. The second 'sh' fills $0, so that "$@" is exactly the command.
  const driver = spawn('sh', ['-c', guard, 'sh', ...command], {
    detached: true,
    stdio: ['pipe', 'ignore', 'ignore'],
    env: { ...process.env, LIBGL_ALWAYS_SOFTWARE: '1', WEBKIT_DISABLE_DMABUF_RENDERER: '1' },
  });
  onTestFinished(() => void driver.stdin.end());
  // Any HTTP answer will do, even an error status: fetch rejects only while nobody listens. The
  // pauses add up to 20 seconds.
  for (let i = 0; i < 100 && !(await fetch(address).catch(() => null)); i++) await pause(200);
  const options = { binary: findWebKit(), args: ['--automation'] };
  const alwaysMatch = { browserName: 'MiniBrowser', 'webkitgtk:browserOptions': options };
  const { sessionId } = (await ask('POST', address, { capabilities: { alwaysMatch } })) as {
    sessionId: string;
  };
  const send = (path: string, body: object) => ask('POST', `${address}/${sessionId}/${path}`, body);
  await send('window/rect', { width, height });
  // The window has bars of its own.
  const inner = (await send('execute/sync', { script: 'return innerHeight', args: [] })) as number;
  // If 844 was asked for and the page got 744, the bars take 100, and a window of 2 * 844 - 744 =
  // 944 leaves the page 844.
  await send('window/rect', { width, height: 2 * height - inner });

  // The function travels as source text, so it can use its argument and the page's globals, but
  // nothing from around it here.
  const evaluate = (work: unknown, arg?: unknown) =>
    send('execute/sync', { script: `return (${String(work)})(...arguments)`, args: [arg] });
  const act = (...actions: object[]) =>
    send('actions', { actions: [{ type: 'pointer', id: 'finger', actions }] });
  const move = (x: number, y: number, duration = 0) => ({
    ...{ type: 'pointerMove', duration },
    ...{ x: Math.round(x), y: Math.round(y) },
  });
  const [down, up] = ['pointerDown', 'pointerUp'].map((type) => ({ type, button: 0 }));
  const page = {
    evaluate,
    on: () => {},
    goto: (url: string) => send('url', { url }),
    waitForTimeout: pause,
    async waitForFunction(work: unknown, arg: unknown, { polling = 150, timeout = patience } = {}) {
      for (const end = Date.now() + timeout; Date.now() < end; await pause(polling)) {
        const value = await evaluate(work, arg);
        if (value) return { jsonValue: () => value };
      }
      throw new Error(`Not seen: ${JSON.stringify(arg)}`);
    },
    // This engine's driver knows no fingers: its mouse takes their place.
    touchscreen: {
      tap: (x: number, y: number) => act(move(x, y), down, { type: 'pause', duration: 60 }, up),
    },
    keyboard: {
      async type(text: string) {
        const keys = [...text].flatMap((value) => [
          { type: 'keyDown', value },
          { type: 'keyUp', value },
        ]);
        await send('actions', { actions: [{ type: 'key', id: 'keys', actions: keys }] });
      },
    },
    context: () => ({
      newCDPSession: async () => ({
        send(
          _: string,
          { type, touchPoints: [at] }: { type: string; touchPoints: { x: number; y: number }[] },
        ) {
          // A touchEnd brings no points, so `at` is undefined and the button goes up. Between
          // start and end the button stays down, which makes the moves a drag.
          if (!at) return act(up);
          return type === 'touchStart' ? act(move(at.x, at.y), down) : act(move(at.x, at.y, 16));
        },
      }),
      close: () => ask('DELETE', `${address}/${sessionId}`),
    }),
  };
  return page as unknown as Page;
}
