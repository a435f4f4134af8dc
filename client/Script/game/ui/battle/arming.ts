/*
 * Looks up the rows of the worn equipment, packs them with computed strengths into plane infos,
 * and hands those to the player and the wingman. The plane has to come first, since the second
 * weapon and the wingman are both attached to the Player that addPlane returns. A missing row or
 * prefab ends a step early; only a missing plane is reported to the console.
 */
import type { Node } from 'engine';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { EquipRow } from 'client/Script/data/economy/rows';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { SupportStrength } from 'client/Script/formulas/combat';
import { bareGun } from 'client/Script/formulas/equipment';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { detector } from 'client/Script/game/war/detector';
import { SECONDARY_EMITTER_KEY } from 'client/Script/game/war/emitterKeys';
import { Player } from 'client/Script/game/war/Player';
import { playerPlaneInfo } from 'client/Script/game/war/playerPlaneInfo';
import { wingMan } from 'client/Script/game/war/wingMan';

// Sends the player into battle with what is worn.

export const worn = (post: EquipPostEnum) => AlgoMath.getPlayerUseEquipInfoForPost(post);

/** With the weapon of a piece of equipment. */
function infoOf(
  planeID: number,
  { emitterId: emitterID, gunId: gunID }: Partial<EquipRow> = {},
  { damage: atk, atkdPercent: atkPercent, ...strength }: SupportStrength,
): playerPlaneInfo {
  // Without a row, emitterID and gunID are written as undefined. The spread comes last, so a field
  // of strength would win over one of the same name before it.
  return Object.assign(new playerPlaneInfo(), { planeID, emitterID, gunID, atk, atkPercent, ...strength });
}

/** The plane with its first weapon, and the magnet that pulls pickups. */
export function addPlane(layer: Node): Player | null {
  const node = prefabOf('player/Player')?.create();
  if (!node) {
    console.error('There is no prefab for the player');
    return null;
  }
  layer.add(node);
  const player = node.getComponent(Player)!;
  const gun = EquipExcel.equip[worn(EquipPostEnum.Weapon)?.id ?? bareGun];
  player.initPlayer(infoOf(AlgoMath.getDrivePlaneId(), gun, AlgoMath.getFinalDamageAndHP()));
  const magnet = node.find('detector')?.getComponent(detector);
  magnet?.insert(magnet.node.parent);
  return player;
}

export function addSecondWeapon(player: Player): void {
  // With nothing worn in this post, key 0 is looked up; where that has no row, no emitter is
  // added.
  const row = EquipExcel.equip[worn(EquipPostEnum.Missile)?.id ?? 0];
  if (!row) return;
  const { damage } = AlgoMath.getFinalMissileDamage();
  player.addEmitter(SECONDARY_EMITTER_KEY, 0, row.emitterId, row.gunId, damage);
}

export function addWingMan(player: Player, layer: Node, equipId: number): void {
  const row = EquipExcel.equip[equipId];
  const node = row?.res ? prefabOf(`wingMan/${row.res}`)?.create() : null;
  if (!row || !node) return;
  layer.add(node);
  player.setWingMan(node);
  node.getComponent(wingMan)?.initPlayer(infoOf(equipId, row, AlgoMath.getFinalWinManDamage()));
  // Goes through world coordinates, because the player's node may have another parent than this
  // layer.
  node.setPosition(layer.toLocal(player.node.worldPosition));
}
