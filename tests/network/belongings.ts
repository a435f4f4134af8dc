/*
 * Turns the client's game record and the server's saved player into the same plain shape, so that
 * a test can compare the two with one toEqual. Lists such as items, goods and planes become
 * objects keyed by id, which takes their order out of the comparison. Records with nothing in them
 * are dropped on both sides, because one side may list what the other leaves out.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { GameInfo, PlaneInfo } from 'client/Script/data/GameInfo';
import type { PlayerState, Purchases } from 'server/players/PlayerState';

// All that a player has, in one form for the client's record and the server's file.

const byKey = <T, V>(list: readonly T[], key: keyof T, value: (entry: T) => V): Record<number, V> =>
  Object.fromEntries(list.map((entry) => [entry[key], value(entry)]));

/**
 * Looks into objects and arrays, where every gives true for an empty one: 0, null, {} and {
 * bought: 0, free: 0, videos: 0 } are all nothing.
 */
const isNothing = (value: unknown): boolean =>
  typeof value === 'object' && value ? Object.values(value).every(isNothing) : !value;

/** The server keeps no record of what has never been touched. */
const touched = (records: Record<number, unknown>) =>
  Object.fromEntries(Object.entries(records).filter(([, value]) => !isNothing(value)));

/**
 * Picks just these three fields, so that anything else in a box's record stays out of the
 * comparison.
 */
const purchases = ({ bought, free, videos }: Purchases) => ({ bought, free, videos });
const shownPurchases = (goods: { boughNum: number; freeNum: number; adNum: number }) =>
  purchases({ bought: goods.boughNum, free: goods.freeNum, videos: goods.adNum });

/** What the client shows. */
export function shown(info: GameInfo) {
  const { playerInfo, missionSetInfo: missions, playerEquipInfos: equipment } = info;
  const { level, receiveTime, receiveNum } = info.mainLevelInfo!;
  // The hangar lists missing planes too.
  const planes = info.planeInfos!.filter((plane: PlaneInfo & { isNotGet?: boolean }) => !plane.isNotGet);
  return {
    name: playerInfo.name,
    level,
    idle: { since: receiveTime, quickClaims: receiveNum },
    items: touched(byKey(info.itemPackage!.items, 'id', ({ num }) => num)),
    equipment: byKey(equipment.equipInfo, 'specialId', (piece) => ({ ...piece })),
    worn: byKey(equipment.equipWearIds, 'post', ({ specialId }) => specialId),
    planes: byKey(planes, 'planeId', ({ star }) => star),
    flown: planes.filter(({ isDrive }) => isDrive).map(({ planeId }) => planeId),
    goods: touched(byKey(info.shopInfos!, 'goodsId', shownPurchases)),
    boxes: touched(byKey(info.boxDrawInfos!, 'boxId', shownPurchases)),
    missions: touched(
      byKey(missions.missionInfos, 'missionId', ({ state, progress }) => ({
        state,
        progress: Number(progress),
      })),
    ),
    dailyChests: missions.dayActiveGainList,
    signIn: { ...info.systemActivityInfo!.totalDaySignInInfo },
    mails: structuredClone(info.emailInfos!),
    likes: touched(byKey(playerInfo.allGiveRankMap, 'key', ({ value }) => value)),
    clientData: info.clientData!.data,
  };
}

/** What the server keeps. */
export function kept(state: PlayerState): ReturnType<typeof shown> {
  // The return type ties this to shown: a field that is added there has to be added here too, or
  // it does not compile.
  const { since, quickClaims } = state.idle;
  // An empty post gives 0. The worn pieces do not pass through touched, so all five posts stay in
  // the result, empty ones included.
  const wornIn = (post: number) =>
    state.equips.find(({ type, dress }) => dress && type === post)?.specialId ?? 0;
  const boxes = Object.entries(state.boxes).map(([id, box]) => [id, purchases(box)]);
  return {
    name: state.name,
    level: state.level,
    idle: { since, quickClaims },
    items: touched(state.items),
    equipment: byKey(state.equips, 'specialId', (piece) => piece),
    worn: Object.fromEntries([1, 2, 3, 4, 5].map((post) => [post, wornIn(post)])),
    planes: byKey(state.planes, 'planeId', ({ star }) => star),
    flown: [state.flownPlane],
    goods: touched(state.goods),
    boxes: touched(Object.fromEntries(boxes)),
    missions: touched(state.missions),
    dailyChests: state.dailyChests,
    signIn: state.signIn,
    mails: state.mails,
    likes: touched(state.likes.today),
    clientData: state.clientData,
  };
}

/** Reads the file of the server's only player. */
export function readPlayer(dataDir: string): PlayerState {
  const folder = join(dataDir, 'players');
  // Takes the first .json file, so the folder has to hold a single player. With none, file is
  // undefined and join throws.
  const [file] = readdirSync(folder).filter((name) => name.endsWith('.json'));
  return JSON.parse(readFileSync(join(folder, file), 'utf8')) as PlayerState;
}
