import type { Node } from 'engine';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { i18nMgr } from '../i18n/i18nMgr';

/** The reconnect overlay, as the connection uses it. */
export interface RetryOverlay {
  /** True offers the button, false shows that an attempt is under way. */
  setRetryMode(isOffered: boolean): void;
  closeUI(): void;
}

interface WaitingPanel {
  node: Node;
  showPanel(): void;
}

const topmost = 32767;

export function openWaitingPanel(): Node | null {
  const node = UIMgr.createFastResourceUI('watingUI', null, 99) as Node | null;
  (node?.getComponent('watingUI') as WaitingPanel | null | undefined)?.showPanel();
  return node ?? null;
}

export const openRetryOverlay = (): RetryOverlay | null =>
  (UIMgr.createResourceUI('netUI', { floor: topmost }) as unknown as RetryOverlay) ?? null;

/** Says that the connection has failed, with one button. */
export function showNetworkFailure(onOk: () => void): void {
  const message = { msg: i18nMgr.t('Networkfailed'), type: TipsEnum.OK, isTouchBgClose: true };
  UIMgr.showTipsUI(message, null, onOk);
}
