/** Merges a command and its sub-command into the one number that travels, and splits it again. */
export class CmdMgr {
  static getMergeCmd(cmd: number, subCmd: number): number {
    return ((cmd << 16) + subCmd) | 0;
  }

  static getCmd(merged: number): number {
    return merged >> 16;
  }

  static getSubCmd(merged: number): number {
    return merged & 0xffff;
  }
}
