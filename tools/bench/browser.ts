import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { launchBrowser } from '../launchBrowser';

const size = { width: 540, height: 960 };

/** Opens a page of the project in a browser without a graphics card, and closes both after the work. */
export async function onPage<T>(path: string, work: (page: Page) => Promise<T>): Promise<T> {
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: size });
    page.on('pageerror', (error) => console.error(error));
    await page.goto(server.resolvedUrls!.local[0] + path);
    return await work(page);
  } finally {
    await browser.close();
    await server.close();
  }
}
