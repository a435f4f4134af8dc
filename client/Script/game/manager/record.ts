import { director } from 'engine';
import { GameInfo, type RecordField } from 'client/Script/data/GameInfo';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';

let record = new GameInfo();
const changed = new Set<RecordField>();

/** What the server knows about the player. Change it through `change`, so that screens follow. */
export const playerRecord = (): Readonly<GameInfo> => record;

/** The last main level that the player has won; 0 for none. */
export const passedLevel = (): number => record.mainLevelInfo?.level ?? 0;

/** The player's record, for a change of the named fields. Screens that show them follow. */
export function change<Named extends RecordField>(...fields: Named[]): Pick<GameInfo, Named> {
  for (const field of fields) changed.add(field);
  return record;
}

/** Takes over a new record as a whole. */
export function replaceRecord(by: GameInfo): void {
  record = by;
  change(...(Object.keys(record) as RecordField[]));
}

/** Draws each open screen anew that shows something of the record. */
export function redrawAll(): void {
  replaceRecord(record);
  redraw();
}

/**
 * Draws each open screen that shows something of what has changed. This comes by itself after each answer of the
 * server. Call it earlier where an effect, or what opens over the screens, needs them up to date.
 */
export function redraw(): void {
  if (!changed.size) return;
  const fields = new Set(changed);
  changed.clear();
  for (const screen of director.root?.getComponentsInChildren<TemplateUI>('TemplateUI') ?? []) {
    if (!screen.shows.some((field) => fields.has(field))) continue;
    if (screen.follow) screen.follow();
    else screen.initUI();
  }
}
