/** Whether nobody on the way can read what is sent there: it is enciphered, or stays on this machine. */
export function isPrivate(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  const isHere = hostname === 'localhost' || hostname === '[::1]' || /^127(\.\d+){3}$/.test(hostname);
  return isHere || protocol === 'https:' || protocol === 'wss:';
}
