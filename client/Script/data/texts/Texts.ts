/**
 * Texts by key. A language is the module `<code>.ts` in this folder, which names one file a topic:
 *
 *     // en/shop.ts
 *     export const shop: Texts = { shop_drawOne: 'Open X1', ... };
 *
 * `Language.ts` loads them and puts them together. A text that a language lacks shows in English. {1} and {2} are
 * filled by the code that shows the text, #0 and #1 by localised labels; rich texts may hold
 * <color=#rrggbb>..</color>. `glossary.md` holds each language's form of address and its terms.
 */
export type Texts = Readonly<Record<string, string>>;

/** Lines as the texts hold them. */
export const lines = (...parts: string[]): string => parts.join('\r\n');

/** Texts of the server's status codes under their keys. */
export const statusTexts = (byCode: Record<number, string>): Texts =>
  Object.fromEntries(
    Object.entries(byCode).map(([code, text]) => [`error_${code}_${Number(code) < 0 ? 'Id' : 'ID'}`, text]),
  );

/** A long text of sections: a title and numbered clauses each. */
export const sections = (intro: string, parts: Record<string, string[]>): string =>
  lines(
    intro,
    ...Object.entries(parts).flatMap(([title, clauses], i) => [
      '',
      `【${i + 1}. ${title}】`,
      ...clauses.map((clause, j) => `${i + 1}.${j + 1} ${clause}`),
    ]),
  );
