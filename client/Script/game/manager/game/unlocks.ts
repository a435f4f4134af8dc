import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { fastStringSplit } from 'client/Tool/define/cells';
import FunctionUnlockExcel from 'client/Script/data/FunctionUnlockExcel';
import { UnlockConditionEnum } from 'client/Script/game/type/Enum';
import { passedLevel } from 'client/Script/game/manager/record';
import { say } from 'client/Script/game/util/say';
import { showTips } from 'client/Script/game/util/toasts';
import { unbuilt } from './unbuilt';

const placeholder = /\{(.*?)\}/g;

/** Whether a feature is open; one without a row always is. */
export function isUnlock(featureId: string | number): boolean {
  if (unbuilt.has(String(featureId))) return false;
  const row = FunctionUnlockExcel.funcUnlock[featureId];
  return !row || checkAllAndUnlock(row.condition, row.param);
}

/** Both cells may list several, joined by "|"; all conditions must hold. */
export function checkAllAndUnlock(conditions: string | number, params?: string | number): boolean {
  const values = params === undefined ? [] : String(params).split('|');
  return String(conditions)
    .split('|')
    .every((kind, i) => checkUnlockCondition(kind, values[i]));
}

export function checkUnlockCondition(kind: string | number, param?: string | number): boolean {
  return String(kind) !== UnlockConditionEnum.MainLevel || passedLevel() >= Number(param);
}

/** Says what a feature still waits for. */
export function showUnlockTips(featureId: string | number): void {
  if (unbuilt.has(String(featureId))) return say('unlock_later');
  const row = FunctionUnlockExcel.funcUnlock[featureId];
  const text = row && i18nMgr.t(row.floatWords);
  if (!text) return;
  const values = fastStringSplit(row.param, '|');
  showTips(text.replace(placeholder, (_, place: string) => values[Number(place) - 1] ?? ''));
}

/** The names of the placeholders in a text: "{1}" gives "1". */
export const extractContent = (text: string): string[] =>
  [...text.matchAll(placeholder)].map(([, name]) => name);
