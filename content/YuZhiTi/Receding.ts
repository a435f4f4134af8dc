import { Component, type Node, register } from 'engine';
import { battleScreen } from 'client/Script/game/war/battleScreen';

/** Heights between which the player's fire grows from faint and thin to what it is. */
const [low, high] = [-60, 320];
const thin = 0.85;
/** What is left of its light far down: of most shots, and of those that come in walls. */
export const faint = { most: 0.78, walls: 0.42 };
/** Heights between which it fades over a boss, and over the planes that one aims at; and what is left of it there. */
const boss = { from: 100, to: 260 };
const planes = { from: 360, to: 640 };
const [overBoss, overPlanes] = [0.5, 0.75];
/** What is left of a beam's light over a boss: with less, gold turns olive. */
const beamOverBoss = 0.75;
/** Numbers of the player's shots between which they all fade: every weapon at once would hide the planes. */
const crowd = { from: 90, to: 210 };
const inCrowd = 0.4;

/** Shots change their look in steps: most frames leave it as it is. */
const steps = 8;
const unknown = 99;

const between = (y: number, from: number, to: number) =>
  Math.round(steps * Math.max(0, Math.min(1, (y - from) / (to - from))));

/** The end of a boss: while one shows, the player's fire doesn't cover it. */
export class Spectacle extends Component {
  static shown = 0;

  override onEnable(): void {
    Spectacle.shown++;
  }
  override onDisable(): void {
    Spectacle.shown--;
  }
}
register('Spectacle', Spectacle);

let bossBar: Node | null = null;

/** Asked by every shot in every frame: the bar is looked for once a battle. */
function isBossThere(): boolean {
  if (!bossBar?.valid) bossBar = battleScreen()?.pb_Boss?.node ?? null;
  return bossBar?.active || Spectacle.shown > 0;
}

/**
 * How much of itself a shot of the player shows, in steps. In the lower half of the screen enemy shots have the say: it
 * rises from 0 to all steps there. It goes on to twice as many over planes, and below 0 over a boss: there the target
 * is to be seen.
 */
function presence({ y }: Node): number {
  if (isBossThere()) return 0 - between(y, boss.from, boss.to);
  return between(y, low, high) + between(y, planes.from, planes.to);
}

function lightOf(share: number, least: number): number {
  if (share < 0) return least * (1 + (1 - overBoss) * share);
  if (share <= 1) return least + (1 - least) * share;
  return 1 + (least * overPlanes - 1) * (share - 1);
}

/** A shot of the player, which gives way to what one has to see. It comes after what sets the shot's width. */
export class Receding extends Component {
  /** What is left of its light far down. */
  faint = faint.most;

  /** How many there are. */
  private static count = 0;

  private width = 1;
  private presence = unknown;
  private crowd = 0;

  override onEnable(): void {
    Receding.count++;
    this.width = this.node.scaleX;
    this.presence = unknown;
  }

  override onDisable(): void {
    Receding.count--;
  }

  override update(): void {
    const now = presence(this.node.parent!);
    const among = between(Receding.count, crowd.from, crowd.to);
    if (now !== this.presence || among !== this.crowd) this.show(now, among);
  }

  private show(presence: number, among: number): void {
    this.presence = presence;
    this.crowd = among;
    const share = presence / steps;
    const left = 1 - ((1 - inCrowd) * among) / steps;
    this.node.opacity = Math.round(255 * left * lightOf(share, this.faint));
    this.node.scaleX = this.width * (thin + (1 - thin) * Math.max(0, Math.min(1, share)));
  }
}

register('Receding', Receding);

/** A beam of the player, which reaches through the whole sky: a boss shows through it. */
export class Translucent extends Component {
  override update(): void {
    this.node.opacity = isBossThere() ? Math.round(255 * beamOverBoss) : 255;
  }
}
register('Translucent', Translucent);

/** How far from the plane a missile begins to show, and where all of it does. */
const launch = { from: 50, to: 190 };

/** A missile shows as it leaves the plane: several at once would hide what one flies. */
export class Launching extends Component {
  override onEnable(): void {
    this.node.opacity = 0;
  }

  override update(): void {
    const stage = battleScreen();
    // After a victory they fade instead.
    if (!stage || stage.isLeaving) return;
    const { x, y } = this.node;
    const away = Math.hypot(x - stage.player.x, y - stage.player.y);
    this.node.opacity = (255 * between(away, launch.from, launch.to)) / steps;
  }
}
register('Launching', Launching);
