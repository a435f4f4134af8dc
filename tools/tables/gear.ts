import { amountsOf } from 'client/Tool/define/cells';
import EquipExcel from 'client/Script/data/EquipExcel';
import GunExcel from 'client/Script/data/GunExcel';
import { hasLevels, hasStars } from 'client/Script/formulas/growth';

export const pairs = (list: string): [item: number, count: number][] =>
  amountsOf(list).map(({ id, num }) => [id, num]);

export interface Piece {
  id: number;
  lv: number;
  star: number;
  /** Rolled on top of the base. */
  extra: number;
}

/** Share of the shots that hit, by slot. */
const aim: Record<number, number> = { 1: 0.7, 3: 0.55, 4: 0.55 };

/** How many a shot hits that passes through more than one. */
const targetsOf = (penetrateType = 1) => (penetrateType < 0 ? 1.5 : penetrateType < 10 ? penetrateType : 1);

/** Hits that guns land a second if they don't miss. */
function shotsASecond(guns: string | number = ''): number {
  let shots = 0;
  for (const id of String(guns).split(';').filter(Boolean)) {
    const gun = GunExcel.gun[id]!;
    const bullets = gun.shootIntervalAngel || gun.shootScopeAngel ? gun.bulletNum! : 1;
    const burst = gun.BurstNum ? parseInt(gun.BurstNum) : 1;
    const beamHits = gun.continuousDamageInterval && (gun.lifeTime! * 1000) / gun.continuousDamageInterval;
    shots += (bullets * burst * (beamHits || targetsOf(gun.penetrateType)) * 1000) / gun.cycleTime!;
  }
  return shots || 1;
}

/** What a piece can do before anything is spent on it. */
function promise(id: number): number {
  const { hp, atk, gunId } = EquipExcel.equip[id]!;
  return hp ?? atk! * shotsASecond(gunId);
}

/** What a new piece has on top of its base when luck is neither good nor bad. */
function usualRoll(id: number): number {
  const { atk, hp, rangeAtk, rangeHp } = EquipExcel.equip[id]!;
  const [, min, max] = (rangeAtk ?? rangeHp)!.split(/[=_;]/).map(Number);
  return Math.floor(((atk ?? hp)! * (min! + max!)) / 20000);
}

export const levelRow = (template: number, lv: number) => EquipExcel.equipLvUp[template * 1000 + lv];
export const starRow = (template: number, star: number) => EquipExcel.equipStarUp[template * 100 + star];

function health({ id, lv, extra }: Piece): number {
  const { hp, lvUpTemp } = EquipExcel.equip[id]!;
  return (hp! * levelRow(lvUpTemp!, lv)!.hp!) / 10000 + extra;
}

function damage({ id, lv, star, extra }: Piece): number {
  const { atk, type, gunId, lvUpTemp, starUpTemp } = EquipExcel.equip[id]!;
  const share =
    (hasLevels(id) ? levelRow(lvUpTemp!, lv)!.power! : 0) +
    (hasStars(id) ? starRow(starUpTemp!, star)!.power : 0);
  return ((atk! * share) / 10000 + extra) * shotsASecond(gunId) * (aim[type] ?? 1);
}

/** What a player wears, slot by slot. */
export class Gear {
  private readonly pieces = new Map<number, Piece>();
  /** All that has been worn. */
  readonly tried = new Set<number>();

  constructor(...ids: number[]) {
    for (const id of ids) this.tryOn(id);
  }

  /** Wears a piece that is better than the present one, or as good and new to the player; gives the one that is left over. */
  tryOn(id: number): Piece | undefined {
    const slot = Math.floor(id / 10000);
    const [piece, own] = [{ id, lv: 1, star: 1, extra: usualRoll(id) }, this.worn(slot)];
    if (own && !this.isWorthTrying(id, own.id)) return piece;
    this.pieces.set(slot, piece);
    this.tried.add(id);
    return own;
  }

  private isWorthTrying(id: number, own: number): boolean {
    const [next, now] = [EquipExcel.equip[id]!.quality, EquipExcel.equip[own]!.quality];
    const gain = promise(id) / promise(own);
    return next > now || gain > 1.1 || (next === now && gain > 0.7 && !this.tried.has(id));
  }

  worn = (slot: number): Piece | undefined => this.pieces.get(slot);

  health = (): number => health(this.worn(2)!);

  /** What main gun, wing man and missile do together in a second. */
  damage(): number {
    return [1, 3, 4].reduce((sum, slot) => sum + (this.worn(slot) ? damage(this.worn(slot)!) : 0), 0);
  }

  /** How far a slot has come: "L12+3 q2". */
  describe(slot: number): string {
    const piece = this.worn(slot);
    if (!piece) return '–';
    const { quality } = EquipExcel.equip[piece.id]!;
    return `${hasLevels(piece.id) ? `L${piece.lv}` : ''}${hasStars(piece.id) ? `+${piece.star}` : ''} q${quality}`;
  }

  /** Gold for the next level of main gun and armour together. */
  nextLevels(): number {
    return [1, 2].reduce((sum, slot) => {
      const piece = this.worn(slot)!;
      const next = levelRow(EquipExcel.equip[piece.id]!.lvUpTemp!, piece.lv + 1);
      return sum + (next ? pairs(next.costList)[0]![1] : 0);
    }, 0);
  }
}
