import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { showTips } from './toasts';

/** Tells the player something small, by its key. */
export const say = (key: string): void => showTips(i18nMgr.t(key));

/** The same over the workbench: the figures that change there stay in view. */
export const sayOverBench = (key: string): void => showTips(i18nMgr.t(key), null, 740);
