/** Takes the answers and pushes of one command. */
export interface IHandler {
  /**
   * `data` is the message inside the envelope. A failure has none, but a text for the player and a status:
   * `RegisterHandlerMgr` takes it to `failed`.
   */
  execute(data: Uint8Array, errorMsg?: string | null, errorCode?: number | null): void;
  /** After a failure. Without this the player reads its text. */
  failed?(text: string, status?: number | null): void;
}
