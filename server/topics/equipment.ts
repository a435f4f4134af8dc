/*
 * Handles what a player does with equipment: raising level or star, scrapping, putting on and
 * taking off. Each handler looks up its pieces by specialId in the player's state, lets a helper
 * check and change them in place, and replies with the result. Checks come before changes, so a
 * refused request leaves the pieces as they were.
 */
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import type { EquipStarUpRow } from 'client/Script/data/economy/rows';
import { growth, hasLevels, hasStars } from 'client/Script/formulas/growth';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { Wear } from 'client/Tool/netWork/codes';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { on } from '../commands';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Refusal, Status } from '../Refusal';
import { pieceOf, skillOf, slotInfo, spentOn, wornIn } from '../rules/equipment';
import { countOf, itemList, pay, sumUp } from '../rules/items';
import { countDeed, Deed } from '../rules/missions';
import type { Turn } from '../Turn';

const { equip } = bundle;

function upLevel(state: PlayerState, piece: EquipInfo): void {
  const { lvUpTemp } = EquipExcel.equip[piece.id]!;
  ensure(hasLevels(piece.id) && lvUpTemp, Status.noLevels);
  // The row of the level to be reached holds its cost; there is none beyond the highest level.
  const next = growth.equipLevels[lvUpTemp]![piece.lv + 1];
  ensure(next, Status.highestLevel);
  // Paid before the level rises, so that a payment that throws leaves the piece unchanged.
  pay(state, itemList(next.costList));
  piece.lv++;
  countDeed(state, Deed.upgrade);
}

/** Tries for the next star. The booster is spent with the try, the keeper only when it saves stars. */
function upStar({ state, world }: Turn, piece: EquipInfo, helpers: readonly number[]): boolean {
  const { starUpTemp } = EquipExcel.equip[piece.id]!;
  ensure(hasStars(piece.id) && starUpTemp, Status.noStars);
  const next: EquipStarUpRow | undefined = growth.equipStars[starUpTemp]![piece.star + 1];
  ensure(next, Status.highestStar);
  const { costList, successProbability, probItemId: booster, protectItemId: keeper, starLoss } = next;
  // A helper that wasn't sent along is worth 0, which makes the sums below fall back to the plain
  // chance and the full loss.
  const worthOf = (helper: number) => (helpers.includes(helper) ? Number(ItemExcel.item[helper]!.value) : 0);
  for (const helper of helpers) {
    ensure(helper === booster || helper === keeper, Status.notUsable);
    ensure(countOf(state, helper) > 0, Status.notEnoughItems);
  }

  const boost = helpers.includes(booster) ? [{ id: booster, num: 1 }] : [];
  // Costs and booster go in one payment, before the draw, and are gone whatever its outcome.
  pay(state, [...itemList(costList), ...boost]);
  countDeed(state, Deed.upgrade);
  // The booster's value is in ten-thousandths: a probability of 3000 with a booster worth 2000
  // makes 3600, and a draw up to that succeeds.
  const isSuccess = world.chance.randomInt(1, 10000) <= successProbability * (1 + worthOf(booster) / 10000);
  if (isSuccess) piece.star++;
  else if (starLoss) {
    if (helpers.includes(keeper)) pay(state, [{ id: keeper, num: 1 }]);
    // From star 5 with a loss of 2, a keeper worth 1 leaves 4 and none leaves 3. A keeper worth
    // more than the loss adds no stars, and the star never falls below 1.
    piece.star = Math.max(1, piece.star - Math.max(0, starLoss - worthOf(keeper)));
  }
  piece.skillId = skillOf(piece);
  return isSuccess;
}

/** Gives the piece that was pushed out of the slot. */
function putOn(state: PlayerState, piece: EquipInfo): EquipInfo | undefined {
  ensure(!piece.dress, Status.equipmentWorn);
  // Looked up before the new piece is marked as worn, or the search could find that one.
  const replaced = wornIn(state, piece.type);
  if (replaced) replaced.dress = false;
  piece.dress = true;
  countDeed(state, Deed.outfit);
  return replaced;
}

function takeOff(piece: EquipInfo): void {
  ensure(piece.dress, Status.notWorn);
  piece.dress = false;
}

export const equipment = [
  on(CmdData.EquipUpLvSubCmd, equip.EquipUpLvReq, equip.EquipUpLvResp, ({ state }, { specialId }) => {
    const info = pieceOf(state, specialId);
    upLevel(state, info);
    return { specialId, info };
  }),

  on(CmdData.EquipUpStarSubCmd, equip.EquipUpStarReq, equip.EquipUpStarResp, (turn, request) => {
    const { specialId, useItems } = request;
    const info = pieceOf(turn.state, specialId);
    // The same helper sent twice counts once, as one try uses at most one of each.
    const helpers = [...new Set(useItems.map(({ id }) => id))];
    return { specialId, isSuccess: upStar(turn, info, helpers), info };
  }),

  on(CmdData.EquipDecomposeSubCmd, equip.EquipDecomposeReq, equip.EquipDecomposeResp, (turn, request) => {
    const { state, gains } = turn;
    // Repeated ids are dropped, or a piece would be paid out more than once.
    const pieces = [...new Set(request.specialIds)].map((specialId) => pieceOf(state, specialId));
    // Worn pieces are spared and reported as failed; the request is refused only if nothing else
    // is left.
    const scrap = pieces.filter(({ dress }) => !dress);
    ensure(scrap.length, Status.wornIsNoScrap);
    state.equips = state.equips.filter((piece) => !scrap.includes(piece));
    // Gives back the piece's fixed yield and what was spent on it, summed up before it is added.
    const rewards = scrap.flatMap((piece) => [
      ...itemList(EquipExcel.equip[piece.id]!.repeatToItemList),
      ...spentOn(piece),
    ]);
    const ids = (list: EquipInfo[]) => list.map(({ specialId }) => specialId);
    return {
      specialIds: ids(scrap),
      failSpecialIds: ids(pieces.filter(({ dress }) => dress)),
      showReward: gains.add(sumUp(rewards)),
    };
  }),

  on(
    CmdData.EquipDressOrRemoveSubCmd,
    equip.EquipDressOrRemoveReq,
    equip.EquipDressOrRemoveResp,
    ({ state }, { specialId, action }) => {
      const info = pieceOf(state, specialId);
      // Stays 0 when no piece was pushed out; clients look for a piece with this id to mark it as
      // off.
      let replaceId = 0;
      if (action === Wear.putOn) replaceId = putOn(state, info)?.specialId ?? 0;
      else if (action === Wear.takeOff) takeOff(info);
      else throw new Refusal(Status.notValid);
      return { replaceId, action, equipWearIds: slotInfo(state, info.type), info };
    },
  ),
];
