/*
 * Puts pickups on the battlefield and pays out what they hold. Both ways look up the same goods
 * row by id, and a missing row ends them with a warning. Drops keep their count per id in the
 * battle's pickLimitList; payouts go on to the battle's gold, to SkillMgr and to the effect layer.
 */
import type { Point } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import type { GoodsRow } from 'client/Script/data/battle/rows';
import CommonRes from 'client/Script/data/CommonRes';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import { GamesGoodsEnum, UseSkillEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battle } from 'client/Script/game/war/Battle';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import type { goods } from 'client/Script/game/war/goods';
import { showSign } from 'client/Script/game/war/showSign';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';

/** Drops a pickup at a place in the world, unless the battle has had its share of them. */
export function dropItem(id: number | string, place: Point): void {
  const row = PlaneGoodsExcel.goods[id];
  if (!row?.bundle || !row.res) {
    console.warn('no pickup to drop, goods id = ', id);
    return;
  }
  const { pickLimitList } = battle;
  const dropped = pickLimitList[id] ?? 0;
  // A row without a pickLimit drops any number of times. With a pickLimit of 2, the counts 0 and 1
  // pass and the third drop ends here, without a warning.
  if (row.pickLimit && dropped >= row.pickLimit) return;

  const layer = battleScreen()?.goods;
  const node = layer && ResUtil.createNodeThroughAsset(row.bundle, row.res);
  if (!node) {
    console.warn('the pickup cannot be made, goods id = ', id);
    return;
  }
  // Counted only once the node exists, so a drop that could not be made uses up none of the limit.
  pickLimitList[id] = dropped + 1;
  layer.add(node);
  node.setPosition(layer.toLocal(place));
  node.getComponent<goods>('goods')?.initItem(id);
}

/** Gives the player what a pickup holds. */
export function eatItem(id: number | string): void {
  const row = PlaneGoodsExcel.goods[id];
  if (!row) {
    console.warn('no find PlaneGoodsExcel goods id = ', id);
    return;
  }
  AudiosMgr.play(row.pickSound);
  const gold = row[GamesGoodsEnum.gold];
  if (gold) battle.addGold(gold);
  // Shown once for the pickup, however many skills the cell lists between semicolons.
  if (row[GamesGoodsEnum.skill]) showCaught(row);
  for (const skill of fastStringSplit(row[GamesGoodsEnum.skill], ';'))
    SkillMgr.ins.useSkill(skill, UseSkillEnum.eatItem);
}

function showCaught({ bundle, res }: GoodsRow): void {
  const layer = battleScreen()?.effect;
  if (layer) ResUtil.playEffect(CommonRes.res.pickup_caught.path, layer);
  showSign(`${bundle}/${res}`);
}
