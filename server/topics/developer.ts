/*
 * Runs the text commands by which a developer changes a player: giving items, equipment and mails,
 * delivering a purchase, or turning the player into a prepared account. The handler at the end
 * checks that the world allows this, then tries the patterns in turn and passes the captured
 * numbers to the function beside the first that fits. The giving functions check ids against the
 * tables and refuse unknown ones before anything is added.
 */
import EquipExcel from 'client/Script/data/EquipExcel';
import HighPlayerExcel from 'client/Script/data/HighPlayerExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import { rowsOf } from 'client/Script/data/Table';
import { getEquipMaxLv, getEquipMaxStar, growth } from 'client/Script/formulas/growth';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { on } from '../commands';
import { ensure, Refusal, Status } from '../Refusal';
import { makePiece, skillOf } from '../rules/equipment';
import { countOf, isCounted } from '../rules/items';
import { reachLevel } from '../rules/missions';
import type { Turn } from '../Turn';
import { wholeState } from './login';
import { sendMail } from './mail';
import { deliver } from './orders';

const { engin } = bundle;

/** Pieces, planes and boxes come one by one. */
const mostPieces = 100;

const countedItems = (): number[] =>
  rowsOf(ItemExcel.item)
    .map(([id]) => id)
    .filter(isCounted);

function giveItem({ gains }: Turn, id: number, num: number): void {
  ensure(ItemExcel.item[id], Status.noSuchItem);
  // Counted items may come in any positive amount; the others are limited to 100 at a time.
  ensure(num > 0 && (isCounted(id) || num <= mostPieces), Status.wrongQuantity);
  gains.add([{ id, num }]);
}

function giveEquipment({ gains }: Turn, id: number): void {
  // The id must be in both tables, as a piece is handed out here by way of its item.
  ensure(EquipExcel.equip[id] && ItemExcel.item[id], Status.noSuchEquipment);
  gains.add([{ id, num: 1 }]);
}

/** Mails with a piece, a plane, an item, or nothing. */
const mails: ((turn: Turn, id: number) => void)[] = [
  (turn) => sendMail(turn, {}),
  (turn, id) => {
    ensure(EquipExcel.equip[id], Status.noSuchEquipment);
    sendMail(turn, { equips: [makePiece(turn.state, id, turn.world.chance)] });
  },
  (turn, id) => {
    const row = PlayerPlaneExcel.plane[id];
    ensure(row, Status.noSuchPlane);
    const plane = { planeId: id, isDrive: false, star: 0, quality: row.quality, attrInfos: [] };
    sendMail(turn, { planes: [plane] });
  },
  (turn, id) => {
    ensure(ItemExcel.item[id], Status.noSuchItem);
    sendMail(turn, { reward: [{ id, num: 1 }] });
  },
];

/** Turns the player into one of the prepared accounts; figures of -1 leave things as they are. */
function becomeHighPlayer(turn: Turn, id: number): void {
  const { state, gains, now } = turn;
  const account = HighPlayerExcel.highPlayer[id];
  ensure(account, Status.noSuchPlayer);
  if (account.level >= 0) {
    // Must come before reachLevel, which is given nothing but the state. The level is set even if
    // the player's own was higher.
    state.level = account.level;
    reachLevel(state);
  }
  if (account.equipNum > 0)
    for (const [equipId, { isNoWeaing }] of rowsOf(EquipExcel.equip)) {
      if (isNoWeaing) continue;
      gains.add([{ id: equipId, num: 1 }]);
      // Takes the piece that the line above has just added, relying on it being the last in the
      // list.
      const piece = gains.equips.at(-1)!;
      // Kept between 1 and the piece's own maximum: a figure of 50 with a maximum of 30 gives 30,
      // and -1 gives 1.
      piece.lv = Math.max(1, Math.min(account.equipLv, getEquipMaxLv(equipId)));
      piece.star = Math.max(1, Math.min(account.equipStar, getEquipMaxStar(equipId)));
      // Worked out anew, since level and star were changed after the piece was made.
      piece.skillId = skillOf(piece);
    }
  if (account.planeNum > 0)
    for (const [planeId] of rowsOf(PlayerPlaneExcel.plane)) {
      let own = state.planes.find((plane) => plane.planeId === planeId);
      if (!own) state.planes.push((own = { planeId, star: 0 }));
      // Stars are only ever raised: with 2 of its own, a figure of 5 and a maximum of 4, a plane
      // ends at 4.
      own.star = Math.max(own.star, Math.min(account.planeStar, growth.planeStars[planeId]!.max));
    }
  // The larger number wins, so -1 leaves each count alone.
  for (const item of countedItems()) state.items[item] = Math.max(account.itemNum, countOf(state, item));
  turn.tellsAll = true;
  // Comes after all changes, since level, stars and counts were written straight into the state.
  turn.push(CmdData.IntoGameCmd, engin.IntoGameInfoResp.encode(wholeState(state, now)));
}

const commands: [RegExp, (turn: Turn, a: number, b: number) => void][] = [
  [/^addItemAll_(\d+)$/, (turn, num) => countedItems().forEach((id) => giveItem(turn, id, num))],
  [/^addItem_(\d+)_(\d+)$/, giveItem],
  [/^addEquip_(\d+)$/, giveEquipment],
  [/^addEmail_([0-3])(?::(\d+))?$/, (turn, kind, id) => mails[kind]!(turn, id)],
  [
    /^recharge(\d+)$/,
    (turn, project) => {
      ensure(RechargeExcel.project[project], Status.noSuchGoods);
      deliver(turn, { code: '', project, paid: true });
    },
  ],
  [/^setHighPlayer_(\d+)$/, becomeHighPlayer],
];

export const developer = [
  on(CmdData.TestAddSubCmd, engin.TestReq, engin.TestResp, (turn, { value }) => {
    ensure(turn.world.developer, Status.notAllowed);
    for (const [form, run] of commands) {
      const match = form.exec(value.trim());
      if (!match) continue;
      // A group that is missing becomes NaN. An addEmail_0 needs no id; the other kinds find no
      // row for NaN and are refused.
      run(turn, Number(match[1]), Number(match[2]));
      return { isOk: true, value, result: '' };
    }
    throw new Refusal(Status.notValid);
  }),
];
