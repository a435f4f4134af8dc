import { Label, type Node, register } from 'engine';
import type { TipsCallback, TipsMessage } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { TemplateUI } from './TemplateUI';

type TipsData = string | (TipsMessage & { cb?: TipsCallback | null });

/** Which buttons each layout shows, and where OK stands; Cancel stands opposite. */
const layouts: Record<TipsEnum, { ok: number; hasCancel: boolean; hasCheck: boolean }> = {
  [TipsEnum.OK]: { ok: 0, hasCancel: false, hasCheck: false },
  [TipsEnum.OK_CANCEL]: { ok: 200, hasCancel: true, hasCheck: false },
  [TipsEnum.OK_CANCEL_TIPS]: { ok: 200, hasCancel: true, hasCheck: true },
};

/** The message box: a notice or a question. Opened by `UIMgr.showTipsUI`. */
export class TipsUI extends TemplateUI {
  declare ui_data?: TipsData;

  lbl_msg!: Label;
  btn_ok!: Node;
  btn_cancel!: Node;
  tg_btn!: Node;
  lbl_tips!: Label;
  /** The check box, as the player has left it. */
  isTips = false;

  override onLoad(): void {
    this.lbl_msg = this.at('all/lbl_msg', Label);
    this.btn_ok = this.at('all/btn_ok');
    this.btn_cancel = this.at('all/btn_cancel');
    this.tg_btn = this.at('all/tg_btn');
    this.lbl_tips = this.at('all/tg_btn/lbl_tips', Label);
  }

  override start(): void {
    this.init();
  }

  /** What must be answered is never dropped; asking once is enough. */
  override mustShow(data: TipsMessage): boolean {
    const { record: shown } = this;
    return data.isTouchBgClose === true && !(shown?.isTouchBgClose && shown.msg === data.msg);
  }

  /** What opens over it may lead elsewhere. A question then goes with the screen that has asked it. */
  override mustStay(): boolean {
    return this.needsButton && !layouts[this.record?.type || TipsEnum.OK]?.hasCancel;
  }

  init(): void {
    const { ui_data: data } = this;
    if (!data) return;
    const { msg, msgTips, type } = typeof data === 'string' ? { msg: data } : data;
    if (msg) this.lbl_msg.text = msg;
    if (msgTips) this.lbl_tips.text = msgTips;
    const layout = layouts[type || TipsEnum.OK];
    if (!layout) return;
    this.tg_btn.active = layout.hasCheck;
    this.btn_cancel.active = layout.hasCancel;
    this.btn_ok.active = true;
    this.btn_ok.x = layout.ok;
    this.btn_cancel.x = -layout.ok;
  }

  /** A question is over with its answer: the next box may come without words of its own. */
  override finishCloseUI(cb?: (() => void) | null): void {
    this.lbl_msg.text = '';
    super.finishCloseUI(cb);
  }

  touchOKEnd(): void {
    this.answer(true);
  }

  touchCancelEnd(): void {
    this.answer(false);
  }

  /** A touch beside the window. */
  touchEnd(): void {
    if (!this.needsButton) this.touchClose();
  }

  touchToggle(): void {
    this.isTips = !this.isTips;
  }

  private answer(confirmed: boolean): void {
    click();
    const { ui_data: answered } = this;
    this.record?.cb?.(confirmed, this.isTips);
    // The answer may have closed all screens, and this one shows by now what has waited for its turn.
    if (this.ui_data === answered) this.closeUI();
  }

  private get record(): Exclude<TipsData, string> | null {
    const { ui_data: data } = this;
    return data && typeof data === 'object' ? data : null;
  }

  /** A touch beside it doesn't close it. */
  private get needsButton(): boolean {
    return this.record?.isTouchBgClose === true;
  }
}

register('TipsUI', TipsUI);
