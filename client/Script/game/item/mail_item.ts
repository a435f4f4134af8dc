/*
 * Shows one mail in the list and opens it when touched. `refresh` stores the mail together with
 * its template row, which fills in for a missing title. Whether the row looks open or closed
 * depends on `receiveTime` alone.
 */
import { type Label, type Node, register } from 'engine';
import { formatTimestamp } from 'client/Tool/define/times';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { MailRow } from 'client/Script/data/economy/rows';
import MailExcel from 'client/Script/data/MailExcel';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';

export type Mail = Message<'email.EmailInfo'>;

/** The texts of a mail that brings none of its own. */
export const templateOf = ({ emailId }: Mail): MailRow | undefined => MailExcel.mail[emailId];

/** A mail in the list. */
export class mail_item extends BaseScrollViewItem {
  lbl_mailTitle!: Label;
  lbl_time!: Label;
  // Closed, with a mark, on a bright row; open on a dark one.
  img_mail1!: Node;
  img_mark!: Node;
  bg1!: Node;
  img_mail2!: Node;
  bg2!: Node;
  info: Mail | null = null;
  mailInfo: MailRow | undefined;

  refresh(info: Mail): void {
    this.info = info;
    this.mailInfo = templateOf(info);
    // The mail's own title is used as it is, while the template's is a text key and is translated.
    // An empty title also falls back to the template.
    this.lbl_mailTitle.text = info.title || i18nMgr.t(this.mailInfo?.title);
    this.lbl_time.text = formatTimestamp(info.sendTime);
    // A time of 0 means not received yet. Both groups are set on every refresh, as the cell may
    // have shown a mail in the other state.
    const isReceived = info.receiveTime !== 0;
    for (const part of [this.img_mail2, this.bg2]) part.active = isReceived;
    for (const part of [this.img_mail1, this.img_mark, this.bg1]) part.active = !isReceived;
  }

  touchMail(): void {
    const { info } = this;
    if (!info) return;
    // Opening a free mail also claims it, unless that has been done. The popup doesn't wait for
    // the answer, and this row keeps its closed look until it is refreshed.
    if (info.free && !info.receiveTime) void WskMgr.ins.sendEmailReceiveReward([info.id]);
    UIMgr.SubSubUI(GamesUINameEnum.UI_MAILINFO, { data: info });
  }
}

register('mail_item', mail_item);
