import { director } from 'engine';
import { diamonds } from 'client/Script/data/itemIds';
import { ItemUse } from 'client/Tool/netWork/codes';
import { longestAnswer } from 'client/Tool/netWork/Deals';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { battle, reviveOffer } from 'client/Script/game/war/Battle';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameEventEnum, GamesEnum } from 'client/Script/game/type/Enum';
import { sayTooFewDiamonds } from 'client/Script/game/util/costs';

/** The battle waits for its plane. */
const isDown = (): boolean =>
  battle.gameState === GamesEnum.runing && Boolean(battle.player?.valid && battle.player.isdie);

/** A revive for diamonds: the battle waits for the server, through a lost connection, too. */
class PaidRevive {
  /** Diamonds that are left once the revive is paid. */
  private rest = 0;
  private timer = 0;

  buy(price: number): void {
    this.stopWaiting();
    this.rest = DataMgr.ins.getItem(diamonds) - price;
    GameEvent.once(GameEventEnum.revive, this.answered, this);
    GameEvent.on(GameEvent.EVENT_INTOGAME, this.cameBack, this);
    // An answer that comes later still counts.
    this.timer = director.clock.after(longestAnswer, () => this.choose());
    void WskMgr.ins.sendItemConsume(ItemUse.revive, [{ id: diamonds, num: price }]);
  }

  private answered(isPaid: boolean): void {
    if (!isPaid) sayTooFewDiamonds();
    this.end(isPaid);
  }

  /** The answer is lost with the old connection, but the player's record knows. */
  private cameBack(reply: unknown): void {
    if (reply) this.end(DataMgr.ins.getItem(diamonds) <= this.rest);
  }

  private end(isPaid: boolean): void {
    this.stopWaiting();
    if (!isPaid) return this.choose();
    if (!isDown()) return;
    UIMgr.closeUIByName(reviveOffer);
    battle.reviveGame();
    battle.diamondReviveCount++;
  }

  private choose(): void {
    if (isDown()) battle.offerRevive();
  }

  private stopWaiting(): void {
    director.clock.cancel(this.timer);
    GameEvent.off(GameEventEnum.revive, this.answered, this);
    GameEvent.off(GameEvent.EVENT_INTOGAME, this.cameBack, this);
  }
}

export const paidRevive = new PaidRevive();
