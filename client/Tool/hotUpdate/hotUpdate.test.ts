/*
 * Plays the game's start against a web held in a record and a host that writes down what it is
 * told. `start` builds a new launch scene, `answer` presses a button of the next message box, and
 * `goOn` waits until the start gets past the update step. Time limits run on a manual clock, so a
 * request that nobody answers costs no real waiting. The tests then compare the labels, the boxes
 * and the host's notes.
 */
import { createHash } from 'node:crypto';
import { director, Label, ManualClock, node, part, ProgressBar } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { LoadingScene } from 'client/Script/LoadingScene';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { compareVersions, HotUpdate } from './HotUpdate';

const newest = 'https://play.example/update/';
const name = 'project.manifest';

/** What the web holds; nothing ever comes from an address that holds null. */
let web: Record<string, string | null>;
/** What the host has been told. */
let told: string[];
let clock: ManualClock;
let launch: GameLanch;
let goneOn: boolean;
const boxes = vi.spyOn(UIMgr, 'showTipsUI');

function manifest(version: string, files: Record<string, string>): string {
  const records = Object.entries(files).map(([path, text]) => {
    // The size is counted in characters, which equals the bytes as long as the texts are plain
    // ASCII.
    const digest = createHash('sha256').update(text).digest('hex');
    return [path, { size: text.length, digest }];
  });
  return JSON.stringify({ version, url: newest, files: Object.fromEntries(records) });
}

async function fetchFrom(url: string, { signal }: RequestInit): Promise<Response> {
  const text = web[url];
  // Settles only when the caller aborts, which is how a time limit shows.
  if (text === null) return new Promise((_, fail) => (signal!.onabort = () => fail(signal!.reason)));
  // An address that isn't in the record at all gives 404, unlike one that holds null.
  return new Response(text, { status: text === undefined ? 404 : 200 });
}

const host = {
  saveFile(file: string) {
    // The content is Base64, which has no "#", so the split gives exactly the path and the
    // content.
    const [path, content] = file.split('#');
    told.push(`${path}: ${atob(content)}`);
  },
  getSearchPaths: () => '["app"]',
  setSearchPaths: (paths: string) => void told.push(paths),
  restart: () => void told.push('restart'),
  end: () => void told.push('end'),
};

beforeEach(() => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
  boxes.mockReset();
  vi.stubGlobal('fetch', fetchFrom);
  vi.stubGlobal('CorvaneAndroid', host);
  LocalManager.storage = new MemoryStorage();
  director.clock = clock = new ManualClock();
  told = [];
  // Of the newest files, page.html has changed and boss/a.webp is added. plane.webp has the same
  // digest in both lists and no entry on the web: fetching it would give 404 and fail the update.
  web = {
    [name]: manifest('1.0.9', { 'page.html': 'old', 'plane.webp': 'plane' }),
    [newest + name]: manifest('1.0.10', { 'page.html': 'new', 'plane.webp': 'plane', 'boss/a.webp': 'boss' }),
    [`${newest}page.html`]: 'new',
    [`${newest}boss/a.webp`]: 'boss',
  };
});
afterEach(() => void vi.unstubAllGlobals());

/** The game's start, at the step that looks for a newer version. */
function start(): void {
  director.root?.destroy();
  // init keeps a manager that is there already, so without this a second start would go on with
  // the first one's manifest and saved files.
  HotUpdate._assetsMgr = null;
  goneOn = false;
  const [tipsLabel, versionLabel, bar] = [part(Label, {}), part(Label, {}), part(ProgressBar, {})];
  const scene = part(LoadingScene, { tipsLabel, versionLabel, ProgressBar: bar });
  launch = part(GameLanch, { isHotUpdate: true, manifest: name, LoadingScenes: scene });
  // The rest of the game's start is left out; only the update step runs.
  vi.spyOn(launch, 'initGame').mockResolvedValue();
  const labels = [tipsLabel, versionLabel, bar].map((one, i) => node(`${i}`, { with: [one] }));
  director.run(node('root', { with: [launch] }, [node('LoadingScene', { with: [scene] }, labels)]));
  void launch.checkHotUpdate().then(() => (goneOn = true));
}

const shown = () => [launch.LoadingScenes!.versionLabel.text, launch.LoadingScenes!.tipsLabel.text];

/** Waits for the next message box, and presses one of its buttons. */
async function answer(confirmed: boolean): Promise<string> {
  await expect.poll(() => boxes).toHaveBeenCalled();
  const [message, , callback] = boxes.mock.lastCall!;
  // Cleared before the button is pressed, since the callback may open the next box, and that call
  // has to count for the next `answer`.
  boxes.mockClear();
  callback!(confirmed, false);
  return (message as { msg: string }).msg;
}

async function goOn(): Promise<void> {
  // Each poll also runs a frame, so a start that waits for frames can move on.
  const playOn = () => {
    director.step(1 / 60);
    return goneOn;
  };
  await expect.poll(playOn).toBe(true);
}

test('a newer version is offered, brought, put before the old one, and started', async () => {
  start();
  await expect.poll(() => shown()).toEqual(['ver:1.0.9 -> ver:1.0.10', 'New Version']);
  // As long as "boss", so the size fits and only the digest gives it away.
  web[`${newest}boss/a.webp`] = 'bomb';
  // The two changed files have 3 + 4 bytes, which round to 0.00M.
  expect(await answer(true)).toBe(`${i18nMgr.t('NeedToUpdate')} 0.00M`);
  expect(await answer(true)).toBe(i18nMgr.t('NeedToUpdateFail'));
  // One of two files has been saved. The bar goes by files; by bytes it would be 3 of 7.
  expect(launch.LoadingScenes!.ProgressBar.progress).toBe(0.5);

  web[`${newest}boss/a.webp`] = 'boss';
  await answer(true);
  // page.html was saved before the failure and is not saved again, so two files, the manifest and
  // the search paths make four entries. "bomb" never reached the host.
  await expect.poll(() => told).toHaveLength(4);
  const folder = 'corvane-update/1.0.10';
  // The order matters: the manifest is saved after all files, and the paths change last, so a
  // broken download is never searched.
  expect(told).toEqual([
    `${folder}/page.html: new`,
    `${folder}/boss/a.webp: boss`,
    `${folder}/${name}: ${web[newest + name]}`,
    `["${folder}","app"]`,
  ]);
  expect(shown()[1]).toBe('Game Updating..100.00');
  expect(LocalManager.readObject('HotUpdateSearchPaths')).toEqual([folder, 'app']);
  const waitOn = () => {
    // The restart comes after a wait on the manual clock, so each poll moves it by 100
    // milliseconds.
    clock.advance(100);
    return told.at(-1);
  };
  await expect.poll(waitOn).toBe('restart');
  expect(goneOn).toBe(false);
});

// The first list has a version but no url or files. The second has a path with "..", which is
// refused as a name. The third gives 404.
test.each<[string, () => void]>([
  ['its list is damaged', () => (web[newest + name] = '{"version": "2"}')],
  [
    'its list leads out of its folder',
    () => (web[newest + name] = manifest('2', { '../../page.html': 'x' })),
  ],
  ['its list is gone', () => delete web[newest + name]],
])('a check fails when %s; the game ends for who does not try again', async (_, spoil) => {
  spoil();
  start();
  // Trying again meets the same failure, so there is a second box. Only its refusal ends the game,
  // and the host is told nothing else.
  expect(await answer(true)).toBe(i18nMgr.t('NeedToUpdateFail'));
  expect(await answer(false)).toBe(i18nMgr.t('NeedToUpdateFail'));
  expect([told, goneOn]).toEqual([['end'], false]);
});

// "longer" has 6 bytes where the list says 3. In each case page.html, the first changed file, is
// the one that fails, so nothing has been saved and the paths stay as they were.
test.each<[string, () => void]>([
  ['a file has another size', () => (web[`${newest}page.html`] = 'longer')],
  ['a file is missing', () => delete web[`${newest}page.html`]],
  [
    'the device is full',
    () => vi.stubGlobal('CorvaneAndroid', { ...host, saveFile: () => Promise.reject('full') }),
  ],
])('a download fails when %s, and nothing of it is used', async (_, spoil) => {
  spoil();
  start();
  await answer(true);
  expect(await answer(false)).toBe(i18nMgr.t('NeedToUpdateFail'));
  expect(told).toEqual(['end']);
});

test('the start goes on with the newest version, and when nobody answers', async () => {
  web[newest + name] = web[name];
  start();
  await goOn();
  expect(shown()).toEqual(['ver:1.0.9', 'No Need Update']);

  // The local manifest still answers; only the remote one hangs.
  web[newest + name] = null;
  start();
  await expect.poll(() => shown()[1]).toBe(i18nMgr.t('update_checking'));
  // Exactly the time limit for a manifest. The failure then carries the code `unanswered`, and the
  // start goes on without a box.
  clock.advance(10_000);
  await goOn();
  expect(boxes).not.toHaveBeenCalled();
});

test('a browser, and a build without a manifest, start at once', async () => {
  // Not JSON, so no local version is known and no check begins.
  web[name] = '<html>';
  start();
  await goOn();
  vi.stubGlobal('CorvaneAndroid', undefined);
  // A good manifest this time, so the missing host alone is what stops the update.
  web[name] = web[newest + name];
  start();
  await goOn();
  expect([shown()[1], boxes.mock.calls]).toEqual(['', []]);
});

// The result is the first difference between parts, not just a sign. toBe takes NaN as equal to
// NaN.
test.each([
  ['1.0.9', '1.0.10', -1],
  ['1.0.10', '1.0.9', 1],
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 0],
  ['next.1', '1.2', NaN],
])('%s against %s', (local, remote, result) => expect(compareVersions(local, remote)).toBe(result));
