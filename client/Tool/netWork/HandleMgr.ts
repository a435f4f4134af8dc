import type { IHandler } from './IHandler';

/** Finds the handler of a command. */
export class HandleMgr {
  private static readonly handlers = new Map<number, Map<number, IHandler>>();

  /** Takes the place of an earlier handler. */
  static addHandler(cmd: number, subCmd: number, handler: IHandler): void {
    const group = this.handlers.get(cmd) ?? new Map<number, IHandler>();
    this.handlers.set(cmd, group.set(subCmd, handler));
  }

  static getHandler(cmd: number, subCmd: number): IHandler | null {
    return this.handlers.get(cmd)?.get(subCmd) ?? null;
  }

  /** A command without a handler is dropped. */
  static dispatch(
    cmd: number,
    subCmd: number,
    data: Uint8Array,
    errorMsg: string | null = null,
    errorCode: number | null = null,
  ): void {
    this.getHandler(cmd, subCmd)?.execute(data, errorMsg, errorCode);
  }
}
