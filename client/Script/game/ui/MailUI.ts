/*
 * Lists the player's mails and offers to claim or delete them in bulk. The mails come from the
 * player record: a sorted copy without the expired ones becomes nowEmailList, and the list view
 * then asks updateMail for its cells by index. The bulk buttons take their ids from the record
 * itself, and only send requests.
 */
import { Button, Label, type Node, register } from 'engine';
import { deepClone } from 'client/Tool/define/values';
import { showList } from 'client/Tool/GridList/showList';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import { GameLanch } from 'client/Script/GameLanch';
import type { Mail, mail_item } from 'client/Script/game/item/mail_item';
import { playerRecord } from 'client/Script/game/manager/record';
import { click } from 'client/Script/game/util/click';
import { TemplateUI } from './TemplateUI';

/** The player's mails, the latest first. */
export class MailUI extends TemplateUI {
  static ins: MailUI;

  override shows = ['emailInfos'] as const;

  nowEmailList: Mail[] = [];
  lbl_old!: Label;
  viewListView!: viewListView;

  override onLoad(): void {
    this.lbl_old = this.at('all/lbl_old', Label);
    this.viewListView = this.at('all/sv', viewListView);
  }

  override initUI(): void {
    this.initSv();
  }

  initSv(): void {
    // Array sort works in place, so it gets a copy; the record keeps its own order.
    const mails = deepClone(this.all);
    this.showMailList(mails.sort((a, b) => b.sendTime - a.sendTime));
  }

  /** Leaves out those that have expired. */
  showMailList(mails: readonly Mail[] = []): void {
    const now = GameLanch.ins.getServerTime();
    // A mail whose endTime equals the server's time is already left out.
    this.nowEmailList = mails.filter(({ endTime }) => endTime > now);
    const { length } = this.nowEmailList;
    this.lbl_old.text = `${i18nMgr.t('tips_mailUpperlimit')}  ${length}/${CommonExcel.common.mailLimit}`;
    // The list learns only a length, and updateMail reads the mails from nowEmailList. That array
    // must therefore be replaced first.
    showList(this.viewListView, length);
    this.offer('btn_ok', false);
    this.offer('btn_del', true);
  }

  /** A button for all mails of a kind is grey while there are none. */
  private offer(name: string, isReceived: boolean): void {
    this.at(`all/${name}`, Button).interactable = this.idsOf(isReceived).length > 0;
  }

  /** The list's delegate. */
  updateMail(_list: viewListView, index: number, cell: Node): void {
    const mail = this.nowEmailList[index];
    if (mail) cell.getComponent<mail_item>('mail_item')?.refresh(mail);
  }

  private get all(): Mail[] {
    return playerRecord().emailInfos ?? [];
  }

  private idsOf(isReceived: boolean): number[] {
    // The > binds tighter than the ===. With receiveTime 0 and isReceived false, this compares
    // false with false, and the mail is taken.
    return this.all.filter(({ receiveTime }) => receiveTime > 0 === isReceived).map(({ id }) => id);
  }

  touchAllOKEnd(): void {
    click();
    // Collected anew at the touch, since the record may have changed after the button was last
    // set. An empty batch is not sent.
    const ids = this.idsOf(false);
    if (ids.length) void WskMgr.ins.sendEmailReceiveReward(ids);
  }

  touchAllDeleteEnd(): void {
    click();
    const ids = this.idsOf(true);
    if (ids.length) void WskMgr.ins.sendEmailDelete(ids);
  }

  touchEnd(): void {
    this.touchClose();
  }
}

register('MailUI', MailUI);
