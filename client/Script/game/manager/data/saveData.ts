/** What the device remembers about the player. */
export class saveData {
  gold = 0;
  isGuide = false;
  /** The main level to play next. */
  level = 1;
  openID: string | null = null;
  touristAccount: string | null = null;
  /** The terms are accepted. */
  agreement = true;

  /** Members of the stored record that this version doesn't know: they are written back. */
  extra: Record<string, unknown> = {};
}

type Field = Exclude<keyof saveData, 'extra'>;

const isCount = (value: unknown) => Number.isSafeInteger(value) && (value as number) >= 0;
const isFlag = (value: unknown) => typeof value === 'boolean';
const isId = (value: unknown) => value === null || typeof value === 'string';

/** The fields in their stored order, with the names that they are stored under and what they may hold. */
const fields: [field: Field, name: string, isValid: (value: unknown) => boolean][] = [
  ['gold', '_gold', isCount],
  ['isGuide', '_isGuide', isFlag],
  ['level', '_level', (value) => isCount(value) && value !== 0],
  ['openID', '_openID', isId],
  ['touristAccount', '_touristAccount', isId],
  ['agreement', '_agreement', isFlag],
];

export const saveToText = (save: saveData): string =>
  JSON.stringify({
    ...Object.fromEntries(fields.map(([field, name]) => [name, save[field]])),
    ...save.extra,
  });

/** Reads a save; what is missing or no sound value takes its default. */
export function saveFromText(text: string): saveData {
  const save = new saveData();
  const stored: unknown = JSON.parse(text);
  if (typeof stored !== 'object' || stored === null) return save;
  const extra = new Map(Object.entries(stored));
  for (const [field, name, isValid] of fields) {
    const value = extra.get(name);
    if (isValid(value)) Object.assign(save, { [field]: value });
    extra.delete(name);
  }
  save.extra = Object.fromEntries(extra);
  return save;
}
