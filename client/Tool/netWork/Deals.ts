import { director } from 'engine';
import { CmdData, type Command } from './CmdData';

/** Milliseconds that an answer may take: after that, nobody is kept waiting for it. */
export const longestAnswer = 10_000;

interface Deal {
  command: Command;
  data: string;
  timer: number;
  /** The player's state has been asked for since. */
  isLate: boolean;
}

/**
 * What the player spends, claims or chooses, while the server has yet to answer. Answers come in order: what is still
 * open when the state comes, which is asked for when an answer is late, will never be answered.
 */
export class Deals {
  private open: Deal[] = [];
  private hasLost = false;

  constructor(private readonly askForState: () => void) {}

  /** False when the same one is open already. */
  begin(command: Command, bytes: Uint8Array, isChoice = false): boolean {
    const data = String(bytes);
    const rivals = this.open.filter((deal) => isSame(deal.command, command));
    if ((isChoice ? rivals.slice(-1) : rivals).some((deal) => deal.data === data)) return false;
    const deal = { command, data, timer: 0, isLate: false };
    deal.timer = director.clock.every(longestAnswer, () => {
      deal.isLate = true;
      this.askForState();
    });
    this.open.push(deal);
    return true;
  }

  /** An answer has come. It doesn't say which request it belongs to: it's the oldest one. */
  end(command: Command): void {
    if (isSame(command, CmdData.IntoGameCmd)) this.lose(this.open.filter(({ isLate }) => isLate));
    else this.forget(this.open.filter((deal) => isSame(deal.command, command)).slice(0, 1));
  }

  clear(): void {
    this.lose(this.open);
  }

  /** Whether answers have been lost since this was last asked. */
  takeLost(): boolean {
    const { hasLost } = this;
    this.hasLost = false;
    return hasLost;
  }

  private lose(deals: readonly Deal[]): void {
    this.hasLost ||= deals.length > 0;
    this.forget(deals);
  }

  private forget(deals: readonly Deal[]): void {
    for (const { timer } of deals) director.clock.cancel(timer);
    this.open = this.open.filter((deal) => !deals.includes(deal));
  }
}

const isSame = (a: Command, b: Command) => a.Cmd === b.Cmd && a.SubCmd === b.SubCmd;
