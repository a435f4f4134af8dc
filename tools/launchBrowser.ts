import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from './browser.mjs';

/** Starts a browser that draws without a graphics card. */
export const launchBrowser = (...more: string[]): Promise<Browser> =>
  chromium.launch({
    executablePath: findBrowser(),
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', ...more],
  });
