/*
 * Checks each language in Language.main against English, so that a missing, empty or surplus text,
 * or a damaged placeholder, fails before a player sees it. Each language gets its own test, which
 * loads its texts, compares them key by key and then looks for keys that English lacks. The
 * comparison covers only the marks that code relies on. Whether a translation says the right thing
 * is not tested.
 */
import { expect, test } from 'vitest';
import Language, { loadTexts } from '../Language';

/**
 * Taken from the language list itself, so a language added there is tested without a change here.
 */
const codes = Object.values(Language.main).map(({ language }) => language);

/** What code fills in or looks for: {1}, #0, colours and line breaks. */
const marks = (text: string) => text.match(/\{\w+\}|<[^>]*>|#\d|\r\n/g)?.sort() ?? [];

test.each(codes)('%s has every text, with its marks', async (code) => {
  // Has to finish before Language.texts is read, as the texts of a language are loaded on demand.
  await loadTexts(code);
  // A language that is still absent after loading counts as an empty table, so the test lists all
  // its texts as wrong instead of stopping with a TypeError.
  const own = Language.texts[code] ?? {};
  const english = Object.entries(Language.texts.en!);
  // Marks are sorted, so a translation may move them within the sentence, but each must occur as
  // often as in English. If English has "{1} of {2}", then "{2}: {1}" passes and "{1}" alone
  // fails. A colour tag is compared whole, including its colour code. The check for an empty text
  // comes first, which also keeps marks from being called on undefined.
  const wrong = english.filter(([key, text]) => !own[key] || String(marks(own[key])) !== String(marks(text)));
  // Comparing a list of "key: text" with an empty one makes a failure name all the wrong texts at
  // once; a missing one shows as undefined.
  expect(wrong.map(([key]) => `${key}: ${own[key]}`)).toEqual([]);
  // The other direction: a key that English lacks is usually misspelt or left over from a text
  // that was removed.
  expect(Object.keys(own).filter((key) => !(key in Language.texts.en!))).toEqual([]);
});
