import { register, type Tween, tween, vec } from 'engine';
import { getDirection } from 'client/Tool/define/geometry';
import { oneIn, randomNumber } from 'client/Tool/dice';
import { CollisionObject } from 'client/Tool/collision/Object';
import type { GoodsRow } from 'client/Script/data/battle/rows';
import GameExcel from 'client/Script/data/GameExcel';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import { eatItem } from 'client/Script/game/manager/game/pickups';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { battle } from './Battle';
import { toSpace } from './places';

const { goldAbsorbSpeed } = GameExcel.main;
/** Near enough to the plane to be eaten. */
const reach = 30;
const defaultLife = 20;
const blinksPerSecond = 6;

/** A pickup: drifts about its layer, flies to the plane once that is near, blinks and goes at last. */
export class goods extends CollisionObject {
  goodsID: number | string | null = null;
  row: GoodsRow | null = null;
  speed = 0;
  /** The first direction, in degrees; 0 before one is chosen. */
  runAngle = 0;
  /** Half the size of the layer, within which it stays. */
  pw = 0;
  ph = 0;
  /** Where the plane pulls it to in this frame, in the layer. */
  nodePos: Required<{ x: number; y: number; z: number }> | null = null;
  lifeTime = 0;
  /** When it starts to blink; empty once it does. */
  blinkTime: number[] = [];
  tw: Tween | null = null;
  isdie = false;

  private age = 0;
  private readonly pull = vec();

  initItem(id: number | string): void {
    const row = PlaneGoodsExcel.goods[id];
    this.goodsID = id;
    this.row = row ?? null;
    this.isdie = false;
    this.nodePos = null;
    this.runAngle = 0;
    this.speed = row?.speed ?? 0;
    this.chooseDirection();
    this.pw = (this.node.parent?.width ?? 0) / 2;
    this.ph = (this.node.parent?.height ?? 0) / 2;
    this.age = 0;
    const [blink = 0, life = defaultLife] = String(row?.duration ?? '')
      .split(';')
      .map(Number);
    this.blinkTime = [blink];
    this.lifeTime = life;
  }

  /** At first any way; from an edge of the layer, mostly back into it. */
  private chooseDirection(): void {
    if (this.runAngle === 0) {
      this.runAngle = eitherWay(randomNumber(0, 180));
      this.velocity = getDirection(this.runAngle, this.speed);
      return;
    }
    const { pw, ph } = this;
    const { x, y } = this.node;
    const across = () => randomNumber(0, 2 * pw);
    const along = () => randomNumber(0, 2 * ph);
    let aimX = pw;
    let aimY = ph;
    if (x >= pw - 1 || x <= 1 - pw) {
      aimX = x >= pw - 1 ? -across() - pw : across() - pw;
      aimY = eitherWay(along() - ph);
    }
    if (y >= ph - 1 || y <= 1 - ph) {
      aimY = y >= ph - 1 ? -along() - ph : along() - ph;
      aimX = eitherWay(across() - pw);
    }
    this.head(aimX, aimY, this.speed);
  }

  private head(x: number, y: number, speed: number): void {
    const length = Math.hypot(x, y);
    this.velocity.x = length && (x / length) * speed;
    this.velocity.y = length && (y / length) * speed;
  }

  /** Pulls it towards a place of the world, for one frame. */
  flyTo(place: Readonly<Required<{ x: number; y: number; z: number }>>): void {
    if (!this.node.parent) return;
    Object.assign(this.pull, place);
    this.nodePos = toSpace(this.node.parent, this.pull);
  }

  override update(dt: number): void {
    if (!battle.runing || this.isdie) return;
    if (this.lifeTime > 0 && (this.lifeTime -= dt) <= 0) {
      this.death();
      return;
    }
    this.updateBlink(dt);
    if (this.nodePos) this.followPull(this.nodePos, dt);
    else this.drift(dt);
  }

  private updateBlink(dt: number): void {
    if (!this.blinkTime.length) return;
    this.age += dt;
    const [start] = this.blinkTime;
    if (start === 0 || this.age < start) return;
    this.tw?.stop();
    this.tw = tween(this.node).blink(1, blinksPerSecond).forever().start();
    this.blinkTime = [];
  }

  private followPull({ x, y }: { x: number; y: number }, dt: number): void {
    const dx = x - this.node.x;
    const dy = y - this.node.y;
    this.head(dx, dy, goldAbsorbSpeed);
    // In a long frame it would fly past the plane, or arrive where the plane no longer is.
    if (Math.hypot(dx, dy) <= Math.max(reach, goldAbsorbSpeed * dt)) {
      if (this.goodsID !== null) eatItem(this.goodsID);
      this.death();
      return;
    }
    this.flyOn(dt);
    this.nodePos = null;
  }

  private drift(dt: number): void {
    this.flyOn(dt);
    const { x, y } = this.node;
    const { pw, ph } = this;
    if (Math.abs(x) <= pw && Math.abs(y) <= ph) return;
    this.setPosition({ x: Math.max(-pw, Math.min(x, pw)), y: Math.max(-ph, Math.min(y, ph)) });
    this.chooseDirection();
  }

  death(_showEffect = true): void {
    if (this.isdie) return;
    this.tw?.stop();
    this.tw = null;
    this.isdie = true;
    this.goodsID = this.row = null;
    this.remove(false);
    PoolMgr.gamePut(this.node);
  }
}

const eitherWay = (value: number): number => (oneIn(2) ? -value : value);

register('goods', goods);
