/*
 * Builds the full state of a fresh player from the caller's identity fields, zeroed counters and
 * the default plane and pieces. The state has to exist before the pieces are made, because
 * makePiece takes their serial numbers from it.
 */
import EquipExcel from 'client/Script/data/EquipExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { rowsOf } from 'client/Script/data/Table';
import type { Chances } from '../chance';
import { makePiece } from '../rules/equipment';
import type { PlayerState } from './PlayerState';

/** Money, points and keys: the client shows their counts from the start. */
const shownItems = [1, 2, 10, 11, 12, 13];

type Identity = Pick<PlayerState, 'id' | 'touristId' | 'openId' | 'account'>;

/** A player on the first day: the missions see the login when the day is refreshed. */
export function newPlayer(identity: Identity, now: number, chance: Chances): PlayerState {
  // The first row marked as default becomes both the owned and the flown plane; without such a row
  // this throws and no player is made.
  const [starter] = rowsOf(PlayerPlaneExcel.plane).find(([, { defaultPlane }]) => defaultPlane)!;
  const state: PlayerState = {
    version: 1,
    ...identity,
    name: `Pilot ${String(identity.id).slice(-5)}`,
    clientData: '',
    refreshTime: 0,
    level: 0,
    battle: { level: 0, time: 0 },
    idle: { since: now, quickClaims: 0, untilDraw: 0 },
    items: Object.fromEntries(shownItems.map((id) => [id, 0])),
    equips: [],
    lastSpecialId: 0,
    planes: [{ planeId: starter, star: 0 }],
    flownPlane: starter,
    missions: {},
    dailyChests: [],
    goods: {},
    doubled: [],
    boxes: {},
    orders: [],
    signIn: { receiveState: 0, totalDays: 0, consecutiveDays: 0, receiveDays: [] },
    mails: [],
    lastMailId: 0,
    likes: { today: {}, given: {} },
  };
  // makePiece raises lastSpecialId on this state, so the pieces get 1, 2, 3 and so on. It makes
  // them undressed, hence the override.
  for (const [id, { defaultEquip }] of rowsOf(EquipExcel.equip))
    if (defaultEquip) state.equips.push({ ...makePiece(state, id, chance), dress: true });
  return state;
}
