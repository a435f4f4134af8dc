import type { Node } from 'engine';
import { AlgoMath } from 'client/Script/AlgoMath';
import EquipExcel from 'client/Script/data/EquipExcel';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum, EquipPostEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { detector } from 'client/Script/game/war/detector';
import { SECONDARY_EMITTER_KEY } from 'client/Script/game/war/emitterKeys';
import { Player } from 'client/Script/game/war/Player';
import { playerPlaneInfo } from 'client/Script/game/war/playerPlaneInfo';
import { shield } from 'client/Script/game/war/shield';
import { wingMan } from 'client/Script/game/war/wingMan';
import type { GameUI } from '../GameUI';

// Sends the player into battle with what is worn.

/** The gun of those who wear none. */
const bareGun = 10001;

const prefabOf = (path: string) => ResMgr.ins.getAsset(abBundleNameEnum.Prefab, path, 'prefab');
const worn = (post: EquipPostEnum) => AlgoMath.getPlayerUseEquipInfoForPost(post);

function planeInfo(): playerPlaneInfo {
  const { damage, hp, hpPercent, atkdPercent, skillPercent } = AlgoMath.getFinalDamageAndHP();
  const gun = EquipExcel.equip[worn(EquipPostEnum.Weapon)?.id ?? bareGun];
  return Object.assign(new playerPlaneInfo(), {
    ...{ atk: damage, hp, hpPercent, atkPercent: atkdPercent, skillPercent },
    ...{ planeID: AlgoMath.getDrivePlaneId(), emitterID: gun?.emitterId, gunID: gun?.gunId },
  });
}

export function createPlayer(screen: GameUI, layer: Node): void {
  const prefab = prefabOf('player/Player');
  if (!prefab) {
    console.error('There is no prefab for the player');
    return;
  }
  const node = (screen.playerNode = layer.add(prefab.create()));
  const player = node.getComponent(Player)!;
  player.initPlayer(planeInfo());
  const magnet = node.find('detector')?.getComponent(detector);
  magnet?.insert(magnet.node.parent);

  const wingMan = worn(EquipPostEnum.Wingman);
  if (wingMan) screen.createWingMan(wingMan.id);
  const second = EquipExcel.equip[worn(EquipPostEnum.Missile)?.id ?? 0];
  if (!second) return;
  const { damage } = AlgoMath.getFinalMissileDamage();
  screen.scheduleOnce(() =>
    player.addEmitter(SECONDARY_EMITTER_KEY, 0, second.emitterId, second.gunId, damage),
  );
}

export function createWingMan({ playerNode, wing }: GameUI, equipId: number): void {
  const row = EquipExcel.equip[worn(EquipPostEnum.Wingman)?.id ?? 0];
  const prefab = row?.res ? prefabOf(`wingMan/${row.res}`) : null;
  const player = playerNode?.getComponent(Player);
  if (!row || !prefab || !player) return;
  const { damage, hp, hpPercent, atkdPercent } = AlgoMath.getFinalWinManDamage();
  const node = wing.add(prefab.create());
  player.setWingMan(node);
  const info = Object.assign(new playerPlaneInfo(), {
    ...{ atk: damage, hp, hpPercent, atkPercent: atkdPercent },
    ...{ planeID: equipId, emitterID: row.emitterId, gunID: row.gunId },
  });
  node.getComponent(wingMan)?.initPlayer(info);
  node.setPosition(wing.toLocal(player.node.worldPosition));
}

export function addShield(
  { playerNode }: GameUI,
  liveTime: number,
  parent?: Node | null,
  res?: string,
): void {
  const target = parent ?? playerNode;
  const player = playerNode?.getComponent(Player);
  const node = res && target && player ? ResUtil.playEffect(res, target, false) : undefined;
  const bubble = node?.getComponent(shield);
  // Any other effect would protect the plane for ever.
  if (!node || !bubble) return node?.destroy();
  player!.shield = node;
  bubble.liveTime = liveTime;
  bubble.insert(node.parent);
}
