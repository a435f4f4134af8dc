import type { Node } from 'engine';
import { type Cell, fastStringSplit } from 'client/Tool/define/cells';
import { mul } from 'client/Tool/define/decimals';
import GunExcel from 'client/Script/data/GunExcel';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { emitterShoot } from './emitterShoot';
import type { Gun, GunSetup } from './Gun';

/** What the guns of an emitter have in common. */
export interface Arming extends Omit<GunSetup, 'gunID' | 'atk'> {
  /** No gun is armed unless each has an id. Other emitters are shared, and those without one stay silent. */
  isExact?: boolean;
  /** The damage of a gun's bullets, from the power in its row; without a row there is none. */
  attack: (power: number | undefined) => number;
}

export const createEmitter = (name: string): Node | null =>
  ResUtil.createNodeThroughAsset(abBundleNameEnum.Prefab, `emitter/${name}`) ?? null;

/** The damage of the player's guns: a share of the attack, in 1/10000, and at least 1. */
export const shareOf =
  (atk: number) =>
  (power = 0): number =>
    Math.floor(mul(atk, power / 10000)) || 1;

/** Guns get their ids in the order in which they stand, and are stepped by their emitter. */
export function armGuns(emitter: Node, guns: readonly Gun[], gunIDs: Cell, arming: Arming): void {
  const { isExact, attack, ...setup } = arming;
  const shooter = emitter.getComponent(emitterShoot) ?? emitter.addComponent(emitterShoot);
  const ids = fastStringSplit(gunIDs, ';');
  const { planeID } = setup.plane;
  if (isExact && ids.length !== guns.length) {
    console.warn(`${emitter.name} has ${guns.length} guns for ${ids.length} ids, planeID = `, planeID);
    return;
  }
  guns.forEach((gun, i) => {
    const gunID = ids[i];
    if (!gunID) return;
    const row = GunExcel.gun[gunID];
    if (!row) console.warn('gun is null ', planeID, 'gunID', gunID);
    gun.setPlane({ ...setup, gunID, atk: attack(row?.power) || 1 });
    shooter.addGun(gun);
  });
}
