/** Puts a value in place of everything in braces; or, with a second one, the two in place of {1} and {2}. */
export function extractAndReplaceContent(
  text: string,
  value: unknown,
  hasSecond: boolean | number = false,
  second: unknown = '',
): string {
  if (!hasSecond) return text.replace(/\{.*?\}/g, () => String(value));
  return text.replaceAll('{1}', () => String(value)).replaceAll('{2}', () => String(second));
}
