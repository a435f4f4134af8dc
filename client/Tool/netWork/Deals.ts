import type { Command } from './CmdData';

/** What the player spends or claims, while the server has yet to answer. */
export class Deals {
  private open: { command: Command; data: string }[] = [];

  /** False when the same one is open already. */
  begin(command: Command, bytes: Uint8Array): boolean {
    const data = String(bytes);
    if (this.open.some((deal) => isSame(deal.command, command) && deal.data === data)) return false;
    this.open.push({ command, data });
    return true;
  }

  /** An answer doesn't say which request it belongs to: they come in order. */
  end(command: Command): void {
    const at = this.open.findIndex((deal) => isSame(deal.command, command));
    if (at >= 0) this.open.splice(at, 1);
  }

  clear(): void {
    this.open = [];
  }
}

const isSame = (a: Command, b: Command) => a.Cmd === b.Cmd && a.SubCmd === b.SubCmd;
