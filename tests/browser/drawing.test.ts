/*
 * Shows scenes of the gallery in a real browser and checks what was painted, by single colours or
 * by comparing whole screenshots. One server, browser and page serve all tests in turn, so
 * whatever a test changes beyond the loaded document it must put back. A test loads its scene with
 * show, often alters it by a script in the page, and takes a new picture after each change. Errors
 * of the page are gathered throughout and checked at the end.
 */
import type { Browser, Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { createServer, type ViteDevServer } from 'vite';
import { launchBrowser } from '../../tools/launchBrowser';

/**
 * The view is as large as the scene, so one unit is one pixel, and x runs from -480 to 480 around
 * the middle.
 */
const width = 960;
const height = 1707;

let server: ViteDevServer;
let browser: Browser;
let page: Page;
const errors: Error[] = [];

beforeAll(async () => {
  // Without hot updates and file watching, no edit on disk can reload the page in the middle of a
  // test.
  server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  browser = await launchBrowser();
  page = await browser.newPage({ viewport: { width, height } });
  page.on('pageerror', (error) => errors.push(error));
});

afterAll(async () => {
  await browser?.close();
  await server?.close();
  // This comes last because a failed expectation throws, and the browser and server must be closed
  // by then.
  expect(errors).toEqual([]);
});

async function show(title: string): Promise<void> {
  // Addresses that differ only after the # would not load the page anew, and the altered scene of
  // the test before would remain. The blank page in between forces a fresh document.
  await page.goto('about:blank');
  await page.goto(`${server.resolvedUrls!.local[0]}tools/gallery/#${encodeURIComponent(title)}`);
  await page.waitForFunction('window.scene?.children.length');
  await page.waitForTimeout(500);
}

const everything = async () => (await page.screenshot()).toString('base64');

type Colour = readonly [red: number, green: number, blue: number];

/** What the page shows: its colours at points of the scene. */
async function look() {
  const { data, info } = await sharp(await page.screenshot())
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Scene points count from the middle with y upwards, pixels from the top left with y downwards:
  // (0, 230) is column 480 of row 624. The function keeps reading the one screenshot, so later
  // changes need another look.
  return (x: number, y: number): Colour => {
    const at = (Math.round(height / 2 - y) * info.width + Math.round(width / 2 + x)) * info.channels;
    return [data[at], data[at + 1], data[at + 2]];
  };
}

const background: Colour = [0x08, 0x11, 0x26];
const gold: Colour = [0xf5, 0x9a, 0x22];

test('later and higher nodes lie on top; opacity passes to children, colour does not', async () => {
  await show('Order and opacity');
  const at = await look();
  expect(at(0, 230)).toEqual(gold);
  expect(at(60, 160)).toEqual([0xcf, 0x46, 0x57]);
  // Mixes a colour of opacity 128 with the one below it: 0x6b over 0x08 gives (107 * 128 + 8 *
  // 127) / 255, rounded to 58. The comparison allows 2 either way for rounding in the graphics.
  const half = (above: number, below: number) => Math.round((above * 128 + below * 127) / 255);
  const near = (colour: Colour, other: Colour) => colour.every((value, i) => Math.abs(value - other[i]) <= 2);
  expect(near(at(-100, -120), [half(0x6b, 0x08), half(0xe8, 0x11), half(0xa6, 0x26)])).toBe(true);
  const [red, green, blue] = at(220, -120);
  expect(near([red, green, blue], [half(255, 0x08), half(255, 0x11), half(255, 0x26)])).toBe(true);
});

describe('sprites', () => {
  test('are grey, added, cut and filled', async () => {
    await show('Sprites');
    const at = await look();
    const [red, green, blue] = at(-190, 540);
    expect([green, blue]).toEqual([red, red]);
    expect(at(-150, -310).map((value) => value > 0xf0)).toEqual([true, false, false]);
    expect(at(150, -310).map((value) => value > 0xe0)).toEqual([true, true, true]);
    // The left point is painted and the right one, 60 units on, is bare, so the filled part ends
    // between them.
    expect(at(-280 - 30, 50)).toEqual([0x1c, 0x38, 0x68]);
    expect(at(-280 + 30, 50)).toEqual(background);
    expect(at(200, -80)).toEqual(background);
  });

  test('come back after their page was let go', async () => {
    const before = await everything();
    // The picture is still in the scene when its page is released, so it has to be fetched back
    // for the screenshots to match.
    await page.evaluate(`scene.director.output.pages.release(scene.pictures.find('samples/panel').page.url)`);
    await page.waitForTimeout(300);
    expect(await everything()).toBe(before);
  });
});

test.each([
  ['Sprites', 'the graphics context was lost', loseContext],
  ['Texts', 'all graphics memory was lost', crashGraphics],
])('%s come back after %s', async (title, _, lose) => {
  await show(title);
  const before = await everything();
  // The listener has to be there before the loss, or the event could pass unheard. The flag starts
  // unset because show has loaded a new document.
  await page.evaluate(`document.querySelector('canvas')
    .addEventListener('webglcontextrestored', () => (window.restored = true))`);
  await lose();
  await page.waitForFunction('window.restored');
  await page.waitForTimeout(500);
  expect(await everything()).toBe(before);
});

async function loseContext(): Promise<void> {
  // Asking for the context again returns the one that the canvas already has. It can be restored
  // only after the page has handled the loss, hence the pause.
  await page.evaluate(`(async () => {
    const loss = document.querySelector('canvas').getContext('webgl2').getExtension('WEBGL_lose_context');
    loss.loseContext();
    await new Promise((done) => setTimeout(done, 300));
    loss.restoreContext();
  })()`);
}

async function crashGraphics(): Promise<void> {
  // The command concerns the whole browser and not one page, so it needs a session of the browser.
  const devtools = await browser.newBrowserCDPSession();
  await devtools.send('Browser.crashGpuProcess');
}

test('a text shows in letters that came while it was out of the scene', async () => {
  await show('Sprites');
  // Cyrillic letters come when a text first has them.
  const put = `import('/engine/index.ts').then(({ director, label, node }) => {
    const text = label('text', { text: 'Погода', font: 'title', size: 90 });
    window.popup = director.root.add(node('popup', {}, [text]));
  })`;
  const rest = () => page.waitForTimeout(700);
  await page.evaluate(put);
  // The popup leaves after one animation frame, while its letters may still be on their way, and
  // returns after they have had time to come. It must then look just like a second popup that is
  // made when the letters are already there.
  await page.evaluate(`new Promise(requestAnimationFrame).then(() => popup.detach(false))`);
  await rest();
  await page.evaluate(`scene.add(popup)`);
  await rest();
  const late = await everything();
  await page.evaluate(`popup.destroy()`);
  await page.evaluate(put);
  await rest();
  expect(await everything()).toBe(late);
});

test('where no letters come, those of the device find room', async () => {
  // Only requests for the font itself fail; others whose address matches go on as usual.
  await page.route('**/*.woff*', (route) =>
    route.request().resourceType() === 'font' ? route.abort() : route.continue(),
  );
  await show('Sprites');
  const before = await look();
  const half = (await page.evaluate(`import('/engine/index.ts').then(({ director, label, node, Label }) => {
    // These are narrow: those of any device are wider.
    const text = label('text', { text: 'NNNNNNNNNN', font: 'body', size: 60 });
    window.popup = director.root.add(node('popup', {}, [text]));
    return text.getComponent(Label).block.width / 2;
  })`)) as number;
  await page.waitForTimeout(700);
  const after = await look();
  await page.unroute('**/*.woff*');
  const across = Array.from({ length: width }, (_, i) => i - width / 2);
  // Keeps the columns where at least one of three rows differs from the picture without the text.
  // The first and the last are the ends of the writing.
  const ink = across.filter((x) => [-15, 0, 15].some((y) => String(after(x, y)) !== String(before(x, y))));
  // Both ends must come close to the edge of the text's block without passing it: with a half
  // width of 200, between 185 and 202 from the middle.
  for (const end of [-ink[0], ink.at(-1)!]) {
    expect(end).toBeGreaterThan(half - 15);
    expect(end).toBeLessThan(half + 2);
  }
});

test('the picture is as fine as the screen to which the page has moved', async () => {
  await show('Buttons');
  const devtools = await page.context().newCDPSession(page);
  const finer = { width, height, deviceScaleFactor: 1.5, mobile: false };
  await devtools.send('Emulation.setDeviceMetricsOverride', finer);
  // This wait is the check itself: it fails unless the canvas grows to 1440 pixels.
  await page.waitForFunction(`document.querySelector('canvas').width === ${width * 1.5}`);
  // The override outlives the loading of pages, so the tests that follow need the factor 1 back.
  await devtools.send('Emulation.setDeviceMetricsOverride', { ...finer, deviceScaleFactor: 1 });
});

test('a node keeps its place among the others while its parts come and go', async () => {
  await show('Sprites');
  // Frames are stepped between the changes, so that each change meets nodes that have already been
  // drawn in their former state.
  await page.evaluate(`(async () => {
    const { director, node, part, rect, Sprite, plain } = await import('/engine/index.ts');
    const square = (name, x, color) => rect(name, { x, width: 60, height: 60, color });
    const [red, green] = [square('red', 0, 0xff0000), square('green', 30, 0x00ff00)];
    const row = scene.add(node('row', { y: -700 }, [red, green]));
    const frame = () => director.step(1 / 60);
    frame();
    red.removeComponent(red.components[0]);
    frame();
    red.addComponent(part(Sprite, { picture: plain }));
    red.add(square('child', -30, 0xffffff));
    const late = row.add(rect('late', { x: 60, width: 20, height: 20, color: 0x0000ff, active: false }), 0);
    frame();
    late.active = true;
    late.zIndex = 1;
    row.add(row.children[1], 0);
  })()`);
  await page.waitForTimeout(200);
  const at = await look();
  // Red reaches from -30 to 30, green from 0 to 60, the white child from -60 to 0 and the late
  // blue one from 50 to 70. So -5 shows the child above red, 15 green above red, and 60 the late
  // node.
  expect([-40, -5, 15, 45, 60].map((x) => at(x, -700))).toEqual([
    [255, 255, 255],
    [255, 255, 255],
    [0, 255, 0],
    [0, 255, 0],
    [0, 0, 255],
  ]);
  // The squares end at -730; five units lower nothing may be painted.
  expect(at(15, -735)).toEqual(background);
});

test('what showed last stays in view, below all that comes, until it is let go', async () => {
  await show('Order and opacity');
  const after = async (step: string) => {
    await page.evaluate(`{ const { director } = scene; ${step}; director.step(1 / 60); }`);
    await page.waitForTimeout(200);
    return (await look())(0, 230);
  };
  expect(await after('director.output.hold(); director.root.clearChildren()')).toEqual(gold);
  expect(await after('director.output.letGo()')).toEqual(background);
});

test('what showed last lies above all that comes for a while, and fades away', async () => {
  await show('Order and opacity');
  const after = async (step: string) => {
    // The director is paused, so that the fading moves on by the 0.4 seconds of advance and not by
    // the time a screenshot takes.
    await page.evaluate(`{ const { director } = scene; director.pause(); ${step}; }`);
    return (await look())(0, 230);
  };
  expect(await after('director.output.hold(60); director.root.clearChildren()')).toEqual(gold);
  expect(await after('director.output.letGo(); director.advance(0.4)')).toEqual(background);
});

test('masks show the inside of a shape, or the outside', async () => {
  await show('Masks and shapes');
  const at = await look();
  const sky: Colour = [0x42, 0xc8, 0xf2];
  expect([at(-300, 245), at(-320, 245)]).toEqual([sky, background]);
  expect([at(180, 245), at(60, 100)]).toEqual([sky, background]);
  expect([at(180, -125), at(40, -125)]).toEqual([background, sky]);

  // Masks of no size hide all, and leave the others alone.
  await page.evaluate(`(() => {
    for (const mask of scene.getComponentsInChildren('Mask')) if (!mask.inverted) mask.node.setSize(0, 0);
  })()`);
  // `at` still reads the old screenshot. The third point keeps its colour because inverted masks
  // were left out of the change.
  const then = await look();
  expect([then(-300, 245), then(180, 245), then(40, -125)]).toEqual([background, background, sky]);
});

test('fingers and keys reach the widgets', async () => {
  await show('Buttons');
  await page.mouse.click(width / 2, height / 2 - 400);
  expect(await page.evaluate(`scene.find('buttons/said').getComponent('Label').text`)).toBe(
    '"Sinks" was tapped',
  );

  await show('Controls');
  await page.mouse.click(width / 2, height / 2 - 10);
  await page.keyboard.type('Skylark');
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('!');
  await page.keyboard.press('Enter');
  await page.keyboard.type('x');
  const written = `scene.find('controls/field/edit').getComponent('EditBox')`;
  // The arrow puts the cursor before the k, where the exclamation mark lands. Enter ends the
  // editing, so the x is not taken.
  expect(await page.evaluate(`[${written}.text, ${written}.editing]`)).toEqual(['Skylar!k', false]);
});

test('the game hears when the page is hidden, and when it shows again', async () => {
  await show('Buttons');
  // An own property hides the document's built-in `hidden`, and being configurable it can be
  // defined again in the second round.
  const heard = await page.evaluate(`(() => {
    const heard = [];
    for (const event of ['hide', 'show']) scene.director.events.on(event, () => heard.push(event));
    for (const hidden of [true, false]) {
      Object.defineProperty(document, 'hidden', { configurable: true, value: hidden });
      document.dispatchEvent(new Event('visibilitychange'));
    }
    return heard;
  })()`);
  expect(heard).toEqual(['hide', 'show']);
});
