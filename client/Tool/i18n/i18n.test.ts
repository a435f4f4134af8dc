/*
 * Checks how the current language is picked and stored, how texts are found and filled in, and how
 * labels and pictures follow a change. The manager under test is all static, so `start` gives it
 * new storage and clears its language before each test; the next call that needs a language then
 * picks one from the storage or the device. Texts that one test has loaded stay loaded for those
 * after it.
 */
import { bundles, director, Label, node, Node, part, Sprite } from 'engine';
import { ErrorCodeConfig } from 'client/Script/data/ErrorCodeConfig';
import Language, { loadTexts } from 'client/Script/data/Language';
import { device } from 'client/Tool/device';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { i18nLabel } from './i18nLabel';
import { i18nMgr } from './i18nMgr';
import { i18nMoreLabel } from './i18nMoreLabel';
import { i18nSprite } from './i18nSprite';

const languageKey = 'languageDef_zenthar';
const en = Language.texts.en as Record<string, string>;
// Goes into the live English table and no other, so in German these keys count as missing.
Object.assign(en, { test_of: '#0 of #1', test_ten: '#10', test_pre: 'Lv ', test_end: ' up' });

/** A first start on a device, or another one. */
function start(language: string, storage = new MemoryStorage()): void {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.stubGlobal('navigator', { language });
  LocalManager.storage = storage;
  // Empty means not chosen yet: the next `checkInit` reads the storage again, as after a restart.
  i18nMgr.uselanguage = '';
}
beforeEach(() => start('en-US'));

describe('the language', () => {
  test.each([
    ['zh-CN', 'zh'],
    ['zh-TW', 'zh_tw'],
    ['zh-Hant-HK', 'zh_tw'],
    ['en-US', 'en'],
    ['en-PH', 'en_ph'],
    ['fil', 'en_ph'],
    ['id-ID', 'in_id'],
    ['pt-PT', 'pt'],
    ['de-AT', 'de'],
    ['nl-NL', 'en'],
  ])('of a device that speaks %s is %s', (speaks, code) => {
    start(speaks);
    // Can be read at once, because `setLanguage` sets the code before it first waits.
    expect(i18nMgr.getLanguage()).toBe(code);
  });

  test('is stored at the first text, and kept whatever the device says later', () => {
    start('de-DE');
    i18nMgr.t('tips_TipsOK');
    expect(LocalManager.read(languageKey)).toBe('de');
    // Same storage, new device language: the stored "de" must win over French.
    start('fr-FR', LocalManager.storage as MemoryStorage);
    expect(i18nMgr.getLanguage()).toBe('de');
  });

  test('codes are compared in one form', () => {
    expect(device.languageCode).toBe('en-US');
    expect(i18nMgr.normalizeLanguageCode('zh-Hant#TW x')).toBe('zh_hant_tw_x');
  });
});

describe('texts', () => {
  test('without a text the key shows, and what is no key shows nothing', () => {
    expect([i18nMgr.t('tips_nonsense'), i18nMgr.t('??'), i18nMgr.t(1), i18nMgr.t(undefined)]).toEqual([
      'tips_nonsense',
      '??',
      '',
      '',
    ]);
  });

  test('what a language lacks shows in English and is counted', async () => {
    // Must be awaited: a key is not counted as missing while the language's own texts are still
    // loading.
    await i18nMgr.setLanguage('de');
    expect(i18nMgr.t('tips_TipsCancel')).toBe('Abbrechen');
    expect(i18nMgr.t('test_pre')).toBe('Lv ');
    expect([...i18nMgr.missing]).toEqual(['test_pre']);
  });

  // The longest run of digits that is a valid index wins. With ten values "#10" finds no index 10,
  // so it falls back to index 1, "b", and keeps the "0"; with eleven, index 10 gives "k". A mark
  // without a value stays as written.
  test.each([
    ['test_of', [5, 7], '5 of 7'],
    ['test_of', [], '#0 of #1'],
    ['test_of', [5], '5 of #1'],
    ['test_ten', 'abcdefghij'.split(''), 'b0'],
    ['test_ten', 'abcdefghijk'.split(''), 'k'],
  ])('%s with %j reads %s', (key, params, text) => expect(i18nMgr._getLabel(key, params)).toBe(text));

  test('every status has one, with the words that the servers rely on', () => {
    for (const [code, key] of Object.entries(ErrorCodeConfig)) {
      if (code !== '9') expect(en[key!], code).toBeTruthy();
    }
    // Adding or removing a status means changing this number too.
    expect(Object.keys(ErrorCodeConfig)).toHaveLength(151);
    expect(i18nMgr.t(ErrorCodeConfig[3005])).toBe('Server not found');
  });

  test('German has the same placeholders and colours as English', async () => {
    await loadTexts('de');
    // Sorted, since German may put the same marks in another order; a mark used twice must appear
    // twice in both.
    const marks = (text: string) => text.match(/\{\d\}|<\/?\w+/g)?.sort() ?? [];
    for (const [key, text] of Object.entries(Language.texts.de!)) {
      expect(en[key], key).toBeTruthy();
      expect(marks(text), key).toEqual(marks(en[key]));
    }
  });
});

describe('components', () => {
  const stage = new Node('root');
  const step = () => director.step(1 / 60);
  beforeEach(() => director.run(stage));

  test('labels follow the language until they are gone', async () => {
    const [label, other] = [part(Label), part(Label)];
    stage.add(node('a', { with: [label, part(i18nLabel, { i18n_string: 'tips_TipsCancel' })] }));
    stage.add(node('b', { with: [other, part(i18nLabel, { i18n_string: 'tips_TipsCancel' })] }));
    stage.add(node('bare', { with: [part(i18nLabel, { i18n_string: 'tips_TipsCancel' })] }));
    // Before it starts: it can be drawn by then.
    expect(label.text).toBe('Cancel');
    // `start` runs in this step and enters the labels in the manager's list; without it they would
    // miss the change to German.
    step();
    other.node.destroy();
    step();
    await i18nMgr.setLanguage('de');
    expect([label.text, other.text]).toEqual(['Abbrechen', 'Cancel']);
    // Not awaited, to look at the label in between. French must not have been loaded by an earlier
    // test, or the label would change at once.
    const isThere = i18nMgr.setLanguage('fr');
    expect(label.text).toBe('Abbrechen');
    await isThere;
    expect(label.text).toBe('Annuler');
  });

  test('a frame of two texts stays around whatever is written, in each language', async () => {
    const label = part(Label, { text: '7' });
    const frame = part(i18nMoreLabel, {
      i18n_first_string: 'main_Level',
      i18n_end_string: 'tips_TipsCancel',
    });
    stage.add(node('level', { with: [label, frame] }));
    step();
    // Differs from what the frame wrote last, so its next `update` takes "25" as the new bare text
    // and frames it again.
    label.text = '25';
    step();
    expect(label.text).toBe('Level: 25Cancel');
    await i18nMgr.setLanguage('de');
    step();
    expect(label.text).toBe('Level: 25Abbrechen');
    // The setter writes at once, without a step, and "x" goes before the bare "25".
    frame.main_text = 'x';
    expect(label.text).toBe('Level: xAbbrechen');
  });

  test('a picture that the language lacks shows nothing', async () => {
    const sprite = part(Sprite, { picture: 'old' });
    // Only the English path has a picture; the rejection for German reaches the sprite as null,
    // which empties it.
    const load = vi.fn(async (path: string) => {
      if (!path.includes('/en/')) throw new Error('missing');
      return `resources/${path}`;
    });
    vi.spyOn(bundles, 'load').mockResolvedValue({ load } as never);
    stage.add(node('logo', { with: [sprite, part(i18nSprite, { i18n_string: 'logo' })] }));
    step();
    await expect.poll(() => sprite.picture).toBe('resources/i18n/sprite/en/logo');
    await i18nMgr.setLanguage('de');
    // Polled, because `setLanguage` waits for texts but not for pictures.
    await expect.poll(() => sprite.picture).toBe('');
  });
});
