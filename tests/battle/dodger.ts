import { type Node, radians } from 'engine';
import { Bullet } from 'client/Script/game/war/Bullet';
import { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';
import { isInvincible } from 'client/Script/game/war/targets';
import type { GameUI } from 'client/Script/game/ui/GameUI';
import { collisionGroups } from 'client/Script/data/CollisionGroups';

/** Where the plane should go now. */
export type Pilot = (screen: GameUI) => { x: number; y: number };

const enemyShot = collisionGroups.indexOf('e_bullet');
/** Seconds that it looks ahead, and how close anything may come. */
const moments = [0.1, 0.25, 0.4, 0.6];
const clearance = 110;

interface Threat {
  x: number;
  y: number;
  vx: number;
  vy: number;
}

/** Where planes were when it last looked, and how many seconds ago that was. */
let before = new Map<Node, { x: number; y: number }>();
const glance = 4 / 60;

/** Planes as a player sees them: with the way that they take. */
function flying(planes: readonly Node[]): Threat[] {
  const now = new Map(planes.map((plane) => [plane, { ...plane.worldPosition }]));
  const seen = [...now].map(([plane, { x, y }]) => {
    const last = before.get(plane) ?? { x, y };
    return { x, y, vx: (x - last.x) / glance, vy: (y - last.y) / glance };
  });
  before = now;
  return seen;
}

/** A beam, or the line that warns of one, as a row of things that stand still. */
function lane(node: Node): Threat[] {
  const { x, y } = node.worldPosition;
  const [dx, dy] = [Math.cos(radians(node.angle)), Math.sin(radians(node.angle))];
  return Array.from({ length: 20 }, (_, i) => ({ x: x + i * 100 * dx, y: y + i * 100 * dy, vx: 0, vy: 0 }));
}

/** Nothing stops a rocket, and its touch is the end. */
const isRocket = ({ name }: Node) => name.includes('prefab_enemy_106');

/** From its tail down, the lane that it takes. */
const rocketLane = ({ worldPosition: { x, y } }: Node): Threat[] =>
  Array.from({ length: 150 }, (_, i) => ({ x, y: y + 130 - i * 14, vx: 0, vy: 0 }));

const planesOf = ({ enemy }: GameUI) => enemy.children.flatMap((holder) => holder.children);

const shotsOf = ({ bullet }: GameUI) => bullet.children.filter((node) => node.group === enemyShot);
const isBeam = (node: Node) => node.getComponent(Bullet)!.isLaser;

function threats(screen: GameUI, planes: readonly Node[]): Threat[] {
  return [
    ...screen.warn.children.flatMap(lane),
    ...shotsOf(screen).map((node) => {
      const { velocity } = node.getComponent(Bullet)!;
      return { x: node.x, y: node.y, vx: velocity.x, vy: velocity.y };
    }),
    ...flying(planes),
  ];
}

function danger(x: number, y: number, around: readonly Threat[]): number {
  let sum = 0;
  for (const threat of around) {
    for (const time of moments) {
      const dx = threat.x + threat.vx * time - x;
      const dy = threat.y + threat.vy * time - y;
      const square = dx * dx + dy * dy;
      if (square < clearance * clearance) sum += (clearance - Math.sqrt(square)) / (1 + 4 * time);
    }
  }
  return sum;
}

const lowest = (planes: readonly Node[]) =>
  planes
    .map((holder) => holder.children[0]?.worldPosition)
    .filter((place) => place && Math.abs(place.x) < 480 && place.y > -300 && place.y < 900)
    .sort((a, b) => a.y - b.y)[0];

/** The nearest part of a boss that can be hurt. */
function openPart({ enemy, player }: GameUI): number | undefined {
  const parts = enemy.getComponentsInChildren(EnemyBossPart).filter((part) => !isInvincible(part));
  const places = parts.map(({ node }) => node.worldPosition.x);
  return places.sort((a, b) => Math.abs(a - player.x) - Math.abs(b - player.x))[0];
}

/** Keeps out of the way of shots, and below the next enemy. */
export const dodger: Pilot = (screen) => {
  const planes = planesOf(screen);
  /** Nobody flies through these, however good it is behind them. */
  const walls = [
    ...planes.filter(isRocket).flatMap(rocketLane),
    ...shotsOf(screen).filter(isBeam).flatMap(lane),
  ];
  const around = [...threats(screen, planes), ...walls];
  const aim = openPart(screen) ?? lowest(screen.enemy.children)?.x ?? 0;
  const { x, y } = screen.player;
  let best = { x, y, cost: Infinity };
  for (const stepX of [-240, -140, -70, -30, 0, 30, 70, 140, 240]) {
    for (const stepY of [-90, 0, 90]) {
      const place = {
        x: Math.max(-420, Math.min(420, x + stepX)),
        y: Math.max(-700, Math.min(-250, y + stepY)),
      };
      const wish = Math.abs(place.x - aim) * 0.05 + Math.abs(place.y + 500) * 0.03;
      const onTheWay = danger((x + place.x) / 2, (y + place.y) / 2, walls);
      const cost = 3 * (danger(place.x, place.y, around) + onTheWay) + wish;
      if (cost < best.cost) best = { ...place, cost };
    }
  }
  return best;
};
