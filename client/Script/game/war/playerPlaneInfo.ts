/** What the player's plane or a wing man is built from. Shares are in 1/10000. */
export class playerPlaneInfo {
  hp = 0;
  atk = 0;
  /** The own weapon's emitter. */
  emitterID: string | number = 0;
  /** Already in `hp`, in `atk`, and for the plane's own skill. */
  hpPercent = 0;
  atkPercent = 0;
  skillPercent = 0;
  /** The plane's row; for a wing man, that of the piece of equipment. */
  planeID = 0;
  /** The own weapon's guns, joined by ";". */
  gunID = '';
}
