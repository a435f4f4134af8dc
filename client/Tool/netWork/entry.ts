import { director } from 'engine';
import { isInBattle } from 'client/Script/launch/isInBattle';
import { longestAnswer } from './Deals';
import { WskMgr } from './WskMgr';

/** The way into the game after a login: nothing begins without the player's data. */
class Entry {
  private timer = 0;

  begin(): void {
    void WskMgr.ins.sendIntoGame();
    this.wait(true);
  }

  /** An answer has come. */
  end(): void {
    director.clock.cancel(this.timer);
  }

  /** Without an answer it is asked for once more, then only a new start helps. A battle goes on without it. */
  private wait(canAskAgain: boolean): void {
    const { socket } = WskMgr.ins;
    this.end();
    this.timer = director.clock.after(longestAnswer, () => {
      // Another connection asks for itself, and who has been sent out knows why.
      if (socket?.readyState !== 1) return;
      if (!canAskAgain && !isInBattle()) return WskMgr.ins.netErrorRestartGame();
      void WskMgr.ins.sendIntoGame(true);
      this.wait(false);
    });
  }
}

export const entry = new Entry();
