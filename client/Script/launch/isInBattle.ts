import { launcher } from './launcher';

/** From the loading of a battle until the hall is back. */
export function isInBattle(): boolean {
  const { GameUI, LoadingUI } = launcher();
  return Boolean(GameUI ?? LoadingUI?.node.parent);
}
