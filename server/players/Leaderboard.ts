import CommonExcel from 'client/Script/data/CommonExcel';
import { RankType } from 'client/Tool/netWork/codes';
import { powerOf } from '../topics/login';
import type { PlayerState } from './PlayerState';

interface Pilot {
  playerId: number;
  name: string;
  value: number;
}

const callSigns = ['Falcon', 'Comet', 'Raven', 'Ember', 'Drifter', 'Lynx', 'Nomad', 'Sable', 'Vega', 'Wren'];

/** Pilots of the server's own: without them a player would be alone here. Players have higher ids. */
const ownPilots = (valueOf: (place: number) => number): Pilot[] =>
  Array.from({ length: CommonExcel.common.rankAiNum }, (_, i) => ({
    playerId: i + 1,
    name: `${callSigns[(i * 7) % callSigns.length]} ${100 + ((i * 37) % 900)}`,
    value: valueOf(i),
  }));

/** Who leads by one measure, and who is liked there: kept up to date, for to ask everybody takes too long. */
export class Leaderboard {
  private readonly pilots: Pilot[];
  private readonly places = new Map<number, Pilot>();
  private readonly likes = new Map<number, number>();
  private isSorted = false;

  constructor(
    private readonly rankType: number,
    readonly valueOf: (state: PlayerState) => number,
    ownValue: (place: number) => number,
  ) {
    this.pilots = ownPilots(ownValue);
  }

  /** A player has changed, come or gone. */
  follow(before?: PlayerState, after?: PlayerState): void {
    this.countLikes(before, -1);
    this.countLikes(after, 1);
    if (after) this.put(after);
    else if (before) this.remove(before.id);
  }

  /** The best of all, best first. */
  get best(): Pilot[] {
    if (!this.isSorted) this.pilots.sort((a, b) => b.value - a.value || b.playerId - a.playerId);
    this.isSorted = true;
    return this.pilots.slice(0, CommonExcel.common.rankAiNum);
  }

  likesOf(playerId: number): number {
    return this.likes.get(playerId) ?? 0;
  }

  private countLikes(from: PlayerState | undefined, sign: number): void {
    for (const [id, count] of Object.entries(from?.likes.given[this.rankType] ?? {}))
      this.likes.set(Number(id), this.likesOf(Number(id)) + sign * count);
  }

  private put(state: PlayerState): void {
    const { id: playerId, name } = state;
    const value = this.valueOf(state);
    const pilot = this.places.get(playerId);
    this.isSorted &&= pilot?.value === value;
    if (pilot) return void Object.assign(pilot, { name, value });
    const newcomer = { playerId, name, value };
    this.places.set(playerId, newcomer);
    this.pilots.push(newcomer);
  }

  private remove(playerId: number): void {
    this.pilots.splice(this.pilots.indexOf(this.places.get(playerId)!), 1);
    this.places.delete(playerId);
  }
}

export function makeLeaderboards(): ReadonlyMap<number, Leaderboard> {
  const { rankAiPower, rankAiMainLevel } = CommonExcel.common;
  // The server's own pilots: from beginners to some who are close to the end of the campaign.
  const ownPower = (place: number) => Math.round(rankAiPower * 1.05 ** place);
  const ownLevel = (place: number) => rankAiMainLevel + Math.floor(0.9 * place);
  return new Map([
    [RankType.power, new Leaderboard(RankType.power, powerOf, ownPower)],
    [RankType.level, new Leaderboard(RankType.level, ({ level }) => level, ownLevel)],
  ]);
}
