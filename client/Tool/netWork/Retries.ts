import { isInBattle } from 'client/Script/launch/isInBattle';
import { launcher } from 'client/Script/launch/launcher';

/** What to do without a connection. */
export type Remedy = 'connect' | 'ask' | 'give up' | 'wait';

/**
 * When to connect again, and when to give up: twice without a word, then each time that the player touches the button.
 * When the second of these attempts fails too, only a new start helps.
 */
export class Retries {
  /** Since the connection was lost: failures, and touches of the button. */
  count = 0;
  /** From this count on the player is asked. */
  readonly askFrom = 3;
  readonly last = 6;

  /** Milliseconds from a failure to what follows. Nobody waits for the first attempt. */
  get pause(): number {
    return this.count ? 1000 : 0;
  }

  /**
   * Counts on. A battle needs no connection: the player hears of it afterwards. One that nobody looks at waits for the
   * player, who may have gone on elsewhere: the last one to log in plays.
   */
  next(): Remedy {
    if (isInBattle() && launcher().gameHideTime) return 'wait';
    this.count = isInBattle() ? Math.min(this.count + 1, this.askFrom - 1) : this.count + 1;
    if (this.count < this.askFrom) return 'connect';
    return this.count > this.last ? 'give up' : 'ask';
  }
}
