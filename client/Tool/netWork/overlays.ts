/*
 * Opens what covers the game while it waits for the network or has lost it: a waiting panel, a
 * retry screen and a tip with a single button.
 */
import type { Node } from 'engine';
import type { netUI } from 'client/Script/game/ui/netUI';
import type { watingUI } from 'client/Script/game/ui/watingUI';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { i18nMgr } from '../i18n/i18nMgr';

const topmost = 32767;

export function openWaitingPanel(): Node | null {
  // Without a node or its component showPanel() is skipped; the caller must expect null.
  const node = UIMgr.createFastResourceUI('watingUI', null, 99);
  node?.getComponent<watingUI>('watingUI')?.showPanel();
  return node;
}

export const openRetryOverlay = (): netUI | null => UIMgr.createResourceUI('netUI', { floor: topmost });

/** Says that the connection has failed, with one button. */
export function showNetworkFailure(onOk: () => void): void {
  const message = { msg: i18nMgr.t('Networkfailed'), type: TipsEnum.OK, isTouchBgClose: true };
  UIMgr.showTipsUI(message, null, onOk);
}
