/*
 * Writes the heading of a shop section and counts down to its next renewal. setTime settles the
 * end once, and a timer then calls refashTime every second until hideTime or another setTime stops
 * it.
 */
import { Component, type Label, type Node, register } from 'engine';
import { getLastTimeFormat } from 'client/Tool/define/times';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { periodEnds } from 'client/Script/formulas/periodEnds';
import { GameLanch } from 'client/Script/GameLanch';

/** The heading of a section of the shop, with the time until its goods are new again. */
export class shop_menu extends Component {
  lbl!: Label;
  timeLabel!: Label;
  /** What the time stands on. */
  sptime!: Node;

  setTime(rule: number, titleKey: string, refreshTime: number): void {
    this.showTime(true);
    this.lbl.text = titleKey;
    // A given refreshTime goes before the rule. A rule without an entry gives 0, which shows as no
    // time left.
    const end = refreshTime || (periodEnds[rule]?.(GameLanch.ins.getServerTime()) ?? 0);
    this.refashTime(end);
    // Drops the countdown of an earlier call, which would otherwise keep writing its own end into
    // the label.
    this.unscheduleAll();
    this.schedule(() => this.refashTime(end), 1);
  }

  refashTime(end: number): void {
    const left = Math.max(0, end - GameLanch.ins.getServerTime());
    this.timeLabel.text = ` ${i18nMgr.t('shop_menuRef')} ${getLastTimeFormat(left)}`;
  }

  hideTime(): void {
    this.unscheduleAll();
    this.showTime(false);
  }

  private showTime(isShown: boolean): void {
    for (const node of [this.sptime, this.timeLabel.node]) node.active = isShown;
  }
}

register('shop_menu', shop_menu);
