import { Component, Label, type Node, register, screen, tween } from 'engine';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import CommonRes from 'client/Script/data/CommonRes';
import { passedLevel } from 'client/Script/game/manager/record';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import type { bgMove } from 'client/Script/game/war/bgMove';
import { Bullet, BulletDieEnum } from 'client/Script/game/war/Bullet';
import { Bullet_Skill } from 'client/Script/game/war/bullet_skill';
import type { goods } from 'client/Script/game/war/goods';
import { Gun } from 'client/Script/game/war/Gun';
import { battle } from 'client/Script/game/war/Battle';
import { setGroundSpeed } from 'client/Script/game/war/scrolling';

/** Seconds from the fall of the last enemy until the plane sets out, and how long it climbs. */
export const takeOff = 1;
export const climb = 2.5;
/** Seconds in which the shots of enemies go out, from the plane to the farthest corner. */
const calming = 0.5;
const everywhere = 2400;
/** Seconds in which the player's own shots fade: nothing is left for them to hit. */
const ceasing = 0.45;
const halfRoll = 0.4;
/** How near the wing men come, as a share of their distance. */
const close = 0.7;
/** The ground's speed in the end. */
const fast = 3200;

const fade = (node: Node | undefined, seconds: number, delay = 0) =>
  node && tween(node).delay(delay).to(seconds, { opacity: 0 }).start();

/** What a won battle ends with, around the plane that flies out. */
export class FlyOut extends Component {
  /** Up to which distance from the plane the shots of enemies have gone out. */
  calm = 0;
  private speed = 0;

  get groundSpeed(): number {
    return this.speed;
  }
  set groundSpeed(speed: number) {
    this.speed = speed;
    setGroundSpeed(speed);
  }

  override start(): void {
    this.speed = battleScreen()!.gameBG?.getComponentInChildren<bgMove>('bgMove')?.speed ?? 0;
    this.clearSky();
    this.sayCleared();
    this.closeIn();
    tween<FlyOut>(this)
      .to(calming, { calm: everywhere })
      .delay(takeOff - calming)
      .call(() => this.roll())
      .to(climb, { groundSpeed: fast }, 'quadIn')
      .start();
  }

  /** Clouds and instruments fade; the gold shows until all of it is there. */
  private clearSky(): void {
    const stage = battleScreen()!;
    const { bg, gameBG, player, pb_HP } = stage;
    const { clear_sky, fly_out } = CommonRes.res;
    ResUtil.playEffect(clear_sky.path, bg, true, { x: player.x, y: screen.height / 2 });
    ResUtil.playEffect(fly_out.path, player);
    fade(gameBG?.getComponentInChildren('bgMoveDown')?.node, 2);
    fade(pb_HP.node, 0.4);
    fade(stage.at('skills'), 0.4);
    fade(stage.at('top'), 0.5, takeOff);
  }

  /** A level that is flown again brings no victory screen after this. */
  private sayCleared(): void {
    const { mode, level } = battle;
    if (mode !== FightModeEnum.MAIN || level > passedLevel()) return;
    const words = battleScreen()!.at('cleared');
    const text = i18nMgr.t('tips_victoryCleared');
    words.at('plate/lbl', Label).text = extractAndReplaceContent(text, level);
    Object.assign(words, { active: true, opacity: 0, scale: 0.6 });
    tween(words).delay(0.3).to(0.3, { opacity: 255, scale: 1 }, 'backOut').start();
  }

  private closeIn(): void {
    for (const one of this.wingMen)
      tween(one)
        .to(takeOff, { x: one.x * close }, 'sineInOut')
        .start();
  }

  /** All roll once about their long axis, and come nearer as they climb. */
  private roll(): void {
    const plane = battle.player;
    if (!plane?.valid) return;
    plane.skeleton?.set(1, 'roll');
    for (const one of this.wingMen)
      tween(one)
        .delay(0.1)
        .to(halfRoll, { scaleX: -1 }, 'sineInOut')
        .to(halfRoll, { scaleX: 1 }, 'sineInOut')
        .start();
    for (const node of [plane.node, plane.wingMan?.node])
      if (node) tween(node).to(climb, { scale: 1.4 }, 'quadIn').start();
  }

  private get wingMen(): readonly Node[] {
    const { wingMan } = battle.player ?? {};
    return wingMan?.valid ? wingMan.node.children.filter(({ x }) => x !== 0) : [];
  }

  override update(dt: number): void {
    const stage = battleScreen();
    const plane = battle.player;
    if (!stage || !plane?.valid) return;
    stage.clearShots(this.calm);
    for (const shot of stage.bullet.children.slice()) fadeShot(shot, (255 * dt) / ceasing);
    for (const one of stage.goods.getComponentsInChildren<goods>('goods')) one.flyTo(plane.worldPosition);
    for (const layer of [stage.player, stage.wing, stage.bullet])
      layer.getComponentsInChildren(Gun).forEach(rest);
  }
}

/** Shots of enemies go out by themselves. */
function fadeShot(node: Node, step: number): void {
  const shot = node.getComponent(Bullet);
  const missile = shot ? null : node.getComponent(Bullet_Skill);
  if (shot?.isEnemys || !(shot || missile)) return;
  const left = node.opacity - step;
  // It goes back to its pool as bright as it was.
  node.opacity = left > 0 ? left : 255;
  if (left > 0) return;
  shot?.death(BulletDieEnum.outSide);
  if (missile) Bullet_Skill.put(missile);
}

/** Nothing is left to shoot at. */
function rest(gun: Gun): void {
  gun.onfire = false;
  for (const beam of [...gun.laserBullet]) beam.getComponent(Bullet)?.death(BulletDieEnum.outSide);
}

register('FlyOut', FlyOut);
