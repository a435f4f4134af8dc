/** Takes the answers and pushes of one command. */
export interface IHandler {
  /**
   * `data` is the message inside the envelope. After a failure it is empty, `errorMsg` holds the text for the
   * player and `errorCode` the status.
   */
  execute(data: Uint8Array, errorMsg?: string | null, errorCode?: number | null): void;
}
