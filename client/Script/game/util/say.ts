import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { showTips } from './toasts';

/** Tells the player something small, by its key. */
export const say = (key: string): void => showTips(i18nMgr.t(key));
