import AwardExcel from 'client/Script/data/AwardExcel';
import CommonExcel from 'client/Script/data/CommonExcel';
import { AwardType, ItemType } from 'client/Script/data/economy/rows';
import EquipExcel from 'client/Script/data/EquipExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import MissionExcel, { Deed, MissionType } from 'client/Script/data/MissionExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import SignExcel, { Track } from 'client/Script/data/SignExcel';
import { rowsOf } from 'client/Script/data/Table';
import type { Chance } from 'engine';
import { achievementChest } from 'client/Script/formulas/achievementChest';
import { spentOn } from 'server/rules/equipment';
import { Gear, levelRow, pairs, type Piece, starRow } from './gear';

export const gold = 1;
export const diamonds = 2;
const gearKey = 12;

/** What a day of a normal player is made of. */
const habits = {
  /** Hours of idle time in the chest at each visit. */
  visits: [5, 6, 8],
  newLevelsADay: 6,
  newLevelsOnDayOne: 12,
};

/** What the first evening is made of for somebody who plays on, as a real new player did. */
const evening = {
  minutesALevel: 3,
  /** Levels after which the chest is filled by two hours, each time for more diamonds. */
  fastChests: [10, 12, 14, 17],
  /** Gold, and all the gun parts and plates that the shop has. */
  goods: [10303, 10402, 10402, 10403, 10403],
};

/** What it takes to win: how long a boss may last, and how many hits the plane has to stand, at first and later. */
const limits = { bossSeconds: 75, firstHits: 6, hits: 12 };
const bossHp = 1199460;
const enemyAtk = 112500;

interface Upgrade {
  cost: [item: number, count: number][];
  run(): void;
}

/** A player of normal skill who spends what comes in. */
export class Pilot {
  /** The last level passed. */
  level = 0;
  day = 0;
  readonly items = new Map<number, number>();
  /** All that ever came in. */
  readonly income = new Map<number, number>();
  readonly gear = new Gear(10002, 20002);
  private readonly count = { [Deed.upgrade]: 0, [Deed.draw]: 0, [Deed.purchase]: 0 } as Record<Deed, number>;
  private readonly claimed = new Set<number>();

  constructor(private readonly chance: Chance) {}

  has = (item: number): number => this.items.get(item) ?? 0;

  /** Lives through a day, or until a level is passed; false when the campaign is over. */
  liveADay(goal = 100): boolean {
    this.day++;
    const levels = this.day === 1 ? habits.newLevelsOnDayOne : habits.newLevelsADay;
    if (this.level >= 2) this.signIn();
    for (const hours of habits.visits) {
      if (this.level >= 5) this.idle(hours * 3600);
      this.spend();
      for (let i = 0; i < levels / habits.visits.length && this.level < 100 && this.isReady(); i++) {
        this.pass();
        if (this.level === goal) return false;
      }
    }
    if (this.level >= 5) this.idle(CommonExcel.common.mainLevelIdleRewardFast);
    this.errands();
    return this.level < 100;
  }

  /** Plays on through the first evening until a level is passed: no night fills the idle chest. */
  playOn(goal: number): void {
    this.day = 1;
    const { minutesALevel, fastChests } = evening;
    while (this.level < goal) {
      this.pass();
      if (this.level === 2) this.signIn();
      if (this.level >= 5) this.idle(60 * minutesALevel);
      const chest = fastChests.indexOf(this.level);
      const price = Number(CommonExcel.common.mainLevelIdleRewardCost.split(';')[chest]);
      if (chest >= 0 && this.pay([[diamonds, price]])) this.idle(CommonExcel.common.mainLevelIdleRewardFast);
      if (this.level === 10) {
        this.errands();
        for (const id of evening.goods) this.buy(id);
      }
      this.spend();
    }
  }

  private pass(): void {
    this.level++;
    this.grant(101000 + this.level);
    this.story();
    this.spend();
  }

  /** What a day has for everybody, once. */
  private errands(): void {
    if (this.level >= 10) for (let chest = 11001; chest <= 11005; chest++) this.grant(chest);
    if (this.level >= 30) this.achievements();
    this.draw(true);
    this.count[Deed.purchase]!++;
    this.grantItem(diamonds, 20);
    this.shop();
  }

  /** Seconds to bring a boss of a level down. */
  bossSeconds(level = this.level + 1): number {
    const hp = (bossHp * LevelConfigExcel.levelConfig[level]!.bossHpTemp) / 10000;
    return hp / this.gear.damage();
  }

  /** Hits of an enemy of a level that the plane stands. */
  hits(level = this.level + 1): number {
    return this.gear.health() / ((enemyAtk * LevelConfigExcel.levelConfig[level]!.planeAtkTemp) / 10000);
  }

  private isReady(): boolean {
    const fightsBoss = LevelConfigExcel.levelConfig[this.level + 1]!.levelType > 1;
    return (
      this.hits() >= (this.level < 15 ? limits.firstHits : limits.hits) &&
      (!fightsBoss || this.bossSeconds() <= limits.bossSeconds)
    );
  }

  private grantItem(item: number, count: number): void {
    const { type, value } = ItemExcel.item[item]!;
    if (type === ItemType.box) for (let i = 0; i < count; i++) this.grant(Number(value));
    else if (type === ItemType.equipment) this.dismantle(this.gear.tryOn(item));
    else {
      this.items.set(item, this.has(item) + count);
      this.income.set(item, (this.income.get(item) ?? 0) + count);
    }
  }

  /** What was spent on the piece comes back, and isn't income. */
  private dismantle(piece?: Piece): void {
    if (!piece) return;
    for (const [id, num] of pairs(EquipExcel.equip[piece.id]!.repeatToItemList)) this.grantItem(id, num);
    for (const { id, num } of spentOn(piece)) this.items.set(id, this.has(id) + num);
  }

  private grant(award: number, times = 1): void {
    const { type, awards } = AwardExcel.awards[award]!;
    if (type === AwardType.all) for (const [item, count] of pairs(awards)) this.grantItem(item, count);
    const entries = awards.split(';').map((entry) => entry.split('='));
    if (type === AwardType.one) {
      let at = this.chance.next() * entries.reduce((sum, entry) => sum + Number(entry[2]), 0);
      const drawn = entries.find((entry) => (at -= Number(entry[2])) < 0)!;
      this.grantItem(Number(drawn[0]), parseInt(drawn[1]!));
    }
    if (type === AwardType.each)
      for (const [item, range, weight] of entries) {
        const wins = (times * Number(weight)) / 10000;
        const count = Math.floor(wins) + (this.chance.next() < wins % 1 ? 1 : 0);
        if (count) this.grantItem(Number(item), count * parseInt(range!));
      }
  }

  private idle(seconds: number): void {
    this.grant(102000 + this.level, seconds / CommonExcel.common.mainLevelIdleRewardFixedTime);
    this.grant(103000 + this.level, seconds / CommonExcel.common.mainLevelIdleRewardRandomTime);
  }

  private signIn(): void {
    const dayOfMonth = ((this.day - 1) % 30) + 1;
    for (const [, { typeId, signDay, awardsId }] of rowsOf(SignExcel.signReward))
      if (signDay === (typeId === Track.total ? dayOfMonth : ((this.day - 1) % 7) + 1)) this.grant(awardsId);
  }

  /** Claims what a level completes; a chapter's errands are done by its first goal, its chest opens with the last. */
  private story(): void {
    const missions = rowsOf(MissionExcel.mission).filter(([, { type }]) => type === MissionType.story);
    const reached = missions.find(
      ([, { missionTypeId, num }]) => missionTypeId === Deed.level && num === this.level,
    );
    if (!reached) return;
    const chapter = missions.filter(([, { mainId }]) => mainId === reached[1].mainId);
    const goals = chapter.filter(([, { missionTypeId }]) => missionTypeId === Deed.level);
    this.grant(reached[1].awardId);
    if (reached[0] === goals[0]![0])
      for (const [, { missionTypeId, awardId }] of chapter)
        if (missionTypeId !== Deed.level) this.grant(awardId);
    if (reached[0] === goals.at(-1)![0]) this.grant(41000 + reached[1].mainId!);
  }

  private achievements(): void {
    for (const [id, { type, missionTypeId, num, awardId }] of rowsOf(MissionExcel.mission)) {
      if (type !== MissionType.achieve || this.claimed.has(id) || this.count[missionTypeId]! < num) continue;
      this.claimed.add(id);
      this.grant(awardId);
    }
    const { item, points, award } = achievementChest();
    while (this.has(item) >= points) {
      this.items.set(item, this.has(item) - points);
      this.grant(award);
    }
  }

  private draw(free = false): void {
    if (!free) this.items.set(gearKey, this.has(gearKey) - 1);
    this.count[Deed.draw]!++;
    this.grant(this.count[Deed.draw]! % 100 ? 101 : 102);
  }

  /** Diamonds go into modules for the slots that lag behind, and into keys. */
  private shop(): void {
    while (this.has(gearKey) > 0) this.draw();
    for (const [slot, goods] of [
      [3, 30103],
      [4, 30105],
      [5, 30106],
    ] as const) {
      const { item, cost } = ShopExcel.shop[goods]!;
      const [[module, count]] = pairs(item!) as [[number, number]];
      const piece = this.gear.worn(slot);
      const next = piece && starRow(EquipExcel.equip[piece.id]!.starUpTemp!, piece.star + 1);
      if (next && this.has(module) < pairs(next.costList)[1]![1] && this.pay(pairs(cost!))) {
        this.count[Deed.purchase]!++;
        this.grantItem(module, count);
      }
    }
    while (this.has(diamonds) >= 400 && this.pay([[diamonds, 180]])) {
      this.count[Deed.purchase]!++;
      this.items.set(gearKey, 1);
      this.draw();
    }
    this.spend();
  }

  private buy(goods: number): void {
    const { item, cost } = ShopExcel.shop[goods]!;
    if (this.pay(pairs(cost!))) for (const [id, count] of pairs(item!)) this.grantItem(id, count);
  }

  private pay(cost: [item: number, count: number][]): boolean {
    if (cost.some(([item, count]) => this.has(item) < count)) return false;
    for (const [item, count] of cost) this.items.set(item, this.has(item) - count);
    return true;
  }

  private upgrades(): Upgrade[] {
    return [1, 2, 3, 4, 5].flatMap((slot) => {
      const piece = this.gear.worn(slot);
      if (!piece) return [];
      const { lvUpTemp = 0, starUpTemp = 0 } = EquipExcel.equip[piece.id]!;
      const [level, star] = [levelRow(lvUpTemp, piece.lv + 1), starRow(starUpTemp, piece.star + 1)];
      return [
        level && { cost: pairs(level.costList), run: () => piece.lv++ },
        star && {
          cost: pairs(star.costList),
          run: () => {
            const boost = star.successProbability < 8000 && this.pay([[3, 1]]) ? 1.9 : 1;
            if (this.chance.next() * 10000 < star.successProbability * boost) piece.star++;
            else if (!star.starLoss || !this.pay([[4, 1]])) piece.star -= star.starLoss;
          },
        },
      ].filter((upgrade) => !!upgrade);
    });
  }

  /** Buys the cheapest upgrade until nothing is in reach. */
  private spend(): void {
    for (;;) {
      const open = this.upgrades().sort((a, b) => a.cost[0]![1] - b.cost[0]![1]);
      const next = open.find(({ cost }) => this.pay(cost));
      if (!next) return;
      this.count[Deed.upgrade]!++;
      next.run();
    }
  }
}
