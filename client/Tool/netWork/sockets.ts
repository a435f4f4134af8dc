/** What the game uses of a WebSocket. */
export interface Socket {
  binaryType: string;
  /** 0 while it opens, 1 when it is open. */
  readonly readyState: number;
  onopen: (() => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onerror: ((event: { type: string }) => void) | null;
  onclose: ((event: { code: number }) => void) | null;
  send(data: Uint8Array): void;
  close(): void;
}

/** Opens the connections to game servers. Where there is no browser, put another maker in. */
export const sockets = {
  open: (address: string): Socket => new WebSocket(address) as unknown as Socket,
};
