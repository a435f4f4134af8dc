/*
 * Shows a single mail with its attachments and lets the player claim or delete it. The mail comes
 * in as ui_data; initUI keeps it, looks up its template and fills the texts, the buttons and the
 * attachment cells from the two. Either button sends a request with the mail's id and closes the
 * screen at once, so nothing here waits for the answer or changes the mail.
 */
import { Label, type Node, register } from 'engine';
import { formatTimestamp } from 'client/Tool/define/times';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { MailRow } from 'client/Script/data/economy/rows';
import { addCell } from 'client/Script/game/item/addCell';
import type { ItemEntry } from 'client/Script/game/item/item_item';
import { type Mail, templateOf } from 'client/Script/game/item/mail_item';
import type { mail_item2 } from 'client/Script/game/item/mail_item2';
import { click } from 'client/Script/game/util/click';
import { TemplateUI } from './TemplateUI';

/** What a mail brings: equipment, planes, then the rest. */
const attachments = ({ equips, planes, reward }: Mail): ItemEntry[] => [
  ...equips.map(({ id }) => ({ id, num: 1 })),
  ...planes.map(({ planeId }) => ({ id: planeId, num: 1 })),
  ...reward,
];

/** One mail. */
export class MailInfoUI extends TemplateUI {
  declare ui_data: Mail;
  info!: Mail;
  mailInfo: MailRow | undefined;
  lbl_mailTitle!: Label;
  lbl_from!: Label;
  lbl_content!: Label;
  lbl_endTime!: Label;
  btn_ok!: Node;
  btn_del!: Node;
  /** What lies behind the attachments. */
  bg2!: Node;
  /** Holds the cells of the attachments. */
  content!: Node;

  override onLoad(): void {
    this.lbl_mailTitle = this.at('all/lbl_mailTitle', Label);
    this.lbl_from = this.at('all/lbl_from', Label);
    this.lbl_content = this.at('all/text/view/content/lbl_content', Label);
    this.lbl_endTime = this.at('all/lbl_endTime', Label);
    this.btn_ok = this.at('all/btn_ok');
    this.btn_del = this.at('all/btn_del');
    this.bg2 = this.at('all/bg2');
    this.content = this.at('all/sv/view/content');
  }

  override initUI(): void {
    const info = (this.info = this.ui_data);
    const template = (this.mailInfo = templateOf(info));
    // The mail's own title and content win over the template's. An empty string counts as missing
    // too, because of the ||.
    this.lbl_mailTitle.text = info.title || i18nMgr.t(template?.title);
    this.lbl_from.text = i18nMgr.t(template?.from);
    this.lbl_content.text = info.content || i18nMgr.t(template?.desc);
    this.lbl_endTime.text = i18nMgr.t('tips_mailInfoEffectiveTime') + formatTimestamp(info.endTime);

    const items = attachments(info);
    this.bg2.active = items.length > 0;
    // A mail can be claimed while it has attachments and receiveTime is 0 or unset. Otherwise it
    // can be deleted, so exactly one of the two buttons shows.
    this.btn_ok.active = items.length > 0 && !info.receiveTime;
    this.btn_del.active = !this.btn_ok.active;
    this.initSv(items);
  }

  initSv(items: readonly ItemEntry[]): void {
    const { content } = this;
    // Drops a filling that still waits; it would add the cells of its own items to those of the
    // newer call. This clears every other timer of the screen as well.
    this.unscheduleAll();
    content.clearChildren(true);
    this.scheduleOnce(() => {
      for (const item of items) {
        addCell('mail_item2', content)?.getComponent<mail_item2>('mail_item2')?.refresh(item);
      }
    });
  }

  touchReceive(): void {
    click();
    void WskMgr.ins.sendEmailReceiveReward([this.info.id]);
    this.closeUI();
  }

  touchDel(): void {
    click();
    void WskMgr.ins.sendEmailDelete([this.info.id]);
    this.closeUI();
  }

  touchEnd(): void {
    this.touchClose();
  }
}

register('MailInfoUI', MailInfoUI);
