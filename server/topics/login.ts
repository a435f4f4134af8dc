/*
 * Finds the player behind a login, writes the login reply and gathers the state that a client gets
 * on entering the game. `identify` goes by the account's `openId` if there is one and by the guest
 * id otherwise, and just the guest's way can create a player. `wholeState` collects what the rules
 * modules tell about goods, missions, planes and equipment into one message, and also serves the
 * handler at the end.
 */
import ServerExcel from 'client/Script/data/ServerExcel';
import { rowsOf } from 'client/Script/data/Table';
import { getPower } from 'client/Script/formulas/power';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { RankType } from 'client/Tool/netWork/codes';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { on } from '../commands';
import { readGuestId } from '../players/guestIds';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';
import { slotInfos } from '../rules/equipment';
import { boxInfos, goodsInfos } from '../rules/goods';
import { missionInfos } from '../rules/missions';
import { planeInfos } from '../rules/planes';
import type { World } from '../World';
import { newSecret } from './accounts';
import { mainLevelInfo } from './levels';

const { engin } = bundle;

type LoginReq = Message<'engin.LoginReq'>;
type LoginResp = Message<'engin.LoginResp'>;

/**
 * An empty id finds nobody. Without that test it would match a player whose `touristId` is empty.
 */
export const findGuest = ({ players }: World, id: string): PlayerState | undefined =>
  id ? players.find(({ touristId }) => touristId === id) : undefined;

/** Finds out who is there. A guest whom nobody knows is a new one; `guestId` is the browser's, for a login without one. */
export function identify(world: World, { openId, touristId }: LoginReq, guestId: string): PlayerState {
  // An id in the request that reads as nothing gives way to the browser's.
  const id = readGuestId(touristId) || guestId;
  // Stands before the steps that create or save a player, so that a refused login leaves nothing
  // behind.
  ensure(!world.players.isElsewhere(openId || id), Status.otherVersion);
  if (openId) {
    // The exact `openId` comes first; the search by name is for when nobody has it. An unknown
    // account is refused here and never created.
    const player = world.players.find((state) => state.openId === openId) ?? findByName(world, openId);
    ensure(player, Status.noAccount);
    return player;
  }
  // Looks at the text of the request, not at `id`: an unreadable one goes on with the browser's
  // id, an empty one is refused.
  ensure(touristId, Status.loginFailed);
  const known = findGuest(world, id);
  if (known) return known;
  // Whoever has played on another folder keeps the id: it leads back to the player there.
  const guest = world.createPlayer({ touristId: id, openId: '' });
  // Without this the next login with the same id would not find the guest and would create
  // another.
  world.players.add(guest);
  return guest;
}

/** Developers may be anybody, by account or by number. */
function findByName(world: World, name: string): PlayerState | undefined {
  // For everybody else the search ends here, and `identify` answers that there is no such account.
  if (!world.developer) return undefined;
  const player = world.players.find(({ id, account }) => account?.number === name || String(id) === name);
  // Nobody found, or a player who has an `openId` already: there is nothing to make up.
  if (!player || player.openId) return player;
  // A player without an `openId` gets one now, since the client is told it in the reply and can
  // log in by it later. The copy is saved before it is returned, so that this next login finds it.
  const known = { ...player, openId: newSecret() };
  world.players.save(known);
  return known;
}

/**
 * Most fields go back as the client sent them; `openId` and `touristId` come from the player.
 * Whoever logged in by account gets an empty guest id, even if the player has one.
 */
export const loginReply = (
  { openId, touristId }: PlayerState,
  { deviceId, gameId, icon, sex, continueGame, openId: byAccount }: LoginReq,
): LoginResp => ({
  jwt: '',
  openId,
  deviceId,
  touristId: byAccount ? '' : touristId,
  gameId,
  icon,
  sex,
  continueGame,
  faceBookOpenId: '',
});

/**
 * Worked out anew from equipment and planes at each call, so there is no stored number to keep up
 * to date.
 */
export function powerOf(state: PlayerState): number {
  const playerEquipInfos = { equipWearIds: slotInfos(state), equipInfo: state.equips };
  return Number(getPower({ playerEquipInfos, planeInfos: planeInfos(state) }));
}

/**
 * Sex, level and icon are the same for all players. A ranking without likes today is told as 0.
 */
const playerInfo = (state: PlayerState): Message<'player.PlayerInfo'> => ({
  id: state.id,
  openId: state.openId,
  touristId: state.touristId,
  name: state.name,
  sex: 1,
  lv: 1,
  icon: 1,
  channelId: 0,
  os: 0,
  battlePower: powerOf(state),
  allGiveRankMap: [RankType.power, RankType.level].map((key) => ({
    key,
    value: state.likes.today[key] ?? 0,
  })),
});

export function wholeState(state: PlayerState, now: number): Message<'engin.IntoGameInfoResp'> {
  // The first row of the table is the server. An empty table would throw here.
  const [serverId, { time }] = rowsOf(ServerExcel.server)[0]!;
  return {
    serverTime: now,
    serverId,
    openServerTome: time,
    commonInfo: { serverTime: now, serverId },
    playerInfo: playerInfo(state),
    mainLevelInfo: mainLevelInfo(state),
    playerEquipInfos: { equipWearIds: slotInfos(state), equipInfo: state.equips },
    itemPackage: {
      items: Object.entries(state.items).map(([id, num]) => ({ id: Number(id), num })),
      equipInfos: [],
      planeInfos: [],
      gemInfos: [],
    },
    skillInfos: [],
    clientData: { data: state.clientData },
    recoveryInfos: [],
    missionSetInfo: { dayActiveGainList: state.dailyChests, missionInfos: missionInfos(state) },
    shopInfos: goodsInfos(state, now),
    boxDrawInfos: boxInfos(state, now),
    chatInfoSets: [],
    emailInfos: state.mails,
    planeInfos: planeInfos(state),
    systemActivityInfo: { totalDaySignInInfo: state.signIn },
  };
}

export const login = [
  on(CmdData.IntoGameCmd, engin.IntoGameInfoReq, engin.IntoGameInfoResp, (turn) => {
    turn.tellsAll = true;
    return wholeState(turn.state, turn.now);
  }),
];
