import {
  type Animation,
  type Node,
  type Point,
  register,
  type Skeleton,
  type SkeletonPlay,
  tween,
} from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';
import { fastStringSplit } from 'client/Tool/define/cells';
import type { BossPartRow, BossRow } from 'client/Script/data/battle/rows';
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';
import { addBloodbar } from './Bloodbar';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import { EnemyBossPart } from './EnemyBossPart';
import { followBattle } from './Hostile';
import { showOver } from './impact';
import { setGroundSpeed } from './scrolling';

/** Parts that fight in one stage. */
interface Stage {
  stage: EnemyBossPart[];
}

/** What the model plays all the time, and what it plays when a stage begins or ends. */
const [bodyTrack, stageTrack] = [0, 1];
/** The parts have the tracks above it. */
const lastOwnTrack = 5;
/** A stage with so many armed parts is to end as loud as it has begun: those that are left fire more often. */
const chorus = 7;
/** How many times as often they fire at most: guns that shoot in rings and fans, and those that aim one shot. */
const fastest = { many: 3, one: 5 };
/** Seconds from one stage's place to that of the next, where it flies nose down again. */
const moveTime = 0.5;
/** Seconds to where another flight of the same stage begins. */
const changeTime = 0.4;
const noseDown = 180;

/** A boss made of parts. It fights in stages: each ends with the last of its parts. */
export class EnemyBoss extends CollisionObject {
  // By stage: clips that move the boss, animations of its model, and where it goes when the stage has ended.
  animEnterClips: string[] = [];
  animRepeatClips: string[] = [];
  animOverClips: string[] = [];
  startSkeletonAnim: string[] = [];
  playSpineAnim: string[] = [];
  endSpineAnim: string[] = [];
  stagePositions: Point[] = [];
  sishowArray = true;
  spine: Skeleton | null = null;

  planeID = 0;
  planeCheckId = 0;
  bossInfo: BossRow | null = null;
  /** Holds the boss in the layer of enemies. */
  animationParntNode: Node | null = null;
  bloodNode: Node | null = null;
  animtion: Animation | null = null;
  /** Sent by another boss: the level's end doesn't wait for it. */
  isRandomBirth = false;
  partInfo = new Map<string, BossPartRow>();
  /** The present stage, counted from 1. */
  stageID = 0;
  boosMoveSpeedList: string[] | null = null;
  stageList: Stage[] = [];
  invincibleStageList: Stage[] = [];
  totalPartNumber = 0;
  MaxHP = 0;
  curHP = 0;
  healthBarNum = 1;
  isdie = false;
  ispause = false;

  private parts: EnemyBossPart[] = [];
  /** What could be hurt before the boss went out of reach. */
  private spared: EnemyBossPart[] = [];
  /** Waits for the end of the present clip. */
  private next: (() => void) | null = null;

  // --- set-up ---

  /** Its parts can be touched, not the boss itself. */
  override onLoad(): void {}

  /** Each stage decides by itself who can be hurt, not the row that sends the boss. */
  initBoss(
    id: number,
    holder: Node,
    bar: Node | null,
    _invincibleType: number,
    _invincibleTime: number,
    animation: Animation,
    isRandomBirth = false,
  ): void {
    const row = (this.bossInfo = BossExcel.boss[id] ?? null);
    if (!row) return;
    this.planeID = id;
    this.animationParntNode = holder;
    this.bloodNode = bar;
    this.animtion = animation;
    this.isRandomBirth = isRandomBirth;
    for (const part of fastStringSplit(row.part, ';')) {
      const info = BossPartExcel.bossPart[part];
      if (info) this.partInfo.set(info.id, info);
    }
    this.planeCheckId = EnemyBirthMgr.getcheckId();
    this.stageID = 0;
    this.boosMoveSpeedList = row.bgSpeed === undefined ? null : fastStringSplit(row.bgSpeed, ';');
    this.node.on('finished', this.onClipEnd, this);
    this.scheduleOnce(() => {
      this.initParts();
      this.playStage();
    });
  }

  initParts(): void {
    this.parts = this.node.getComponentsInChildren(EnemyBossPart);
    this.totalPartNumber = this.parts.length;
    let track = lastOwnTrack;
    for (const part of this.parts) {
      track++;
      const row = this.partInfo.get(part.node.name);
      if (row) this.addPart(part, row, track);
      else {
        console.error('part info not found', part.node.name, this.planeID);
        part.node.active = false;
      }
    }
    this.curHP = this.MaxHP;
    this.healthBarNum = this.bossInfo!.bossHealthBarNum;
    this.showHealth();
  }

  private addPart(part: EnemyBossPart, row: BossPartRow, track: number): void {
    const i = row.stage - 1;
    const counted = (this.stageList[i] ??= { stage: [] });
    const untouched = (this.invincibleStageList[i] ??= { stage: [] });
    (row.untouched ? untouched : counted).stage.push(part);
    part.setPartInfo(row, track);
    const bar = row.hideBloodBar ? null : addBloodbar(part.node, battleScreen()?.blood);
    part.initEnemyBossPart(this, bar, 1, 1);
    this.MaxHP += part.hp;
  }

  getTotalPartNumber(): number {
    return this.totalPartNumber;
  }

  // --- stages ---

  /** Ends with the stage what it has sent. */
  get wavesKey(): string {
    return `${this.planeCheckId}_${this.stageID}`;
  }

  playStage(): void {
    const i = this.stageID++;
    if (this.boosMoveSpeedList) setGroundSpeed(Number(this.boosMoveSpeedList[i] || 0));
    const music = fastStringSplit(this.bossInfo?.bgmProminence, ';')[i];
    if (music && music !== '0') {
      AudiosMgr.pauseMusic();
      AudiosMgr.playMusic(music);
    }
    const parts = this.stageList[i]?.stage;
    if (!parts) return this.death();
    // All parts of this stage were shot off in earlier ones: none is left whose loss would end it.
    if (!parts.length && this.parts.some((one) => one.isdie && one.stage === this.stageID))
      return this.endStage();
    if (this.playSpineAnim[i]) this.spine?.set(bodyTrack, this.playSpineAnim[i], true);
    if (this.startSkeletonAnim[i]) this.spine?.set(stageTrack, this.startSkeletonAnim[i]);
    this.playClip(this.animEnterClips[i], () => this.fight(i));
    EnemyBirthMgr.startWaves(this.planeID, this.stageID, this.wavesKey);
  }

  private fight(i: number): void {
    this.play(this.animRepeatClips[i]);
    for (const part of this.stageList[i].stage) part.startFire();
  }

  /** Goes on when the clip has ended; at once, if there is none. */
  private playClip(name: string | undefined, next: () => void): void {
    this.next = next;
    if (!this.play(name)) this.onClipEnd();
  }

  /** A clip that begins while the battle rests waits with it. */
  play(name: string | undefined): boolean {
    const isThere = Boolean(name && this.animtion?.play(name));
    if (this.ispause) this.animtion?.pause();
    return isThere;
  }

  private onClipEnd(): void {
    const { next } = this;
    this.next = null;
    next?.();
  }

  bossPartDie(part: EnemyBossPart): void {
    const i = part.stage - 1;
    const stage = this.stageList[i];
    if (!stage?.stage.includes(part)) return;
    stage.stage = stage.stage.filter((one) => one !== part);
    // A part of a later stage can be shot off already. That doesn't end the present one.
    if (part.stage !== this.stageID) return;
    // Half of them are gone: the others fight all the harder.
    const all = this.parts.filter((one) => one.stage === this.stageID).length;
    if (stage.stage.length === all >> 1) for (const one of stage.stage) one.changeAttack();
    this.fillIn(stage.stage);
    if (stage.stage.length) return;
    this.cleanAllPart(i);
    this.endStage();
  }

  private fillIn(left: readonly EnemyBossPart[]): void {
    const all = this.parts.filter(({ stage, bossPartInfo }) => stage === this.stageID && bossPartInfo?.gun);
    if (all.length < chorus) return;
    const armed = left.filter(({ bossPartInfo }) => bossPartInfo?.gun);
    // Nobody fires faster for the first third that is lost: once half are gone, the others shoot harder anyway.
    const share = Math.max(1, all.length / 1.5 / armed.length);
    for (const gun of armed.flatMap(({ guns }) => guns)) {
      const most = gun.gunInfo?.bulletNum === 1 ? fastest.one : fastest.many;
      // A beam burns for as long as before.
      if (!gun.isShootLaser) gun.tempo = Math.min(most, share);
    }
  }

  cleanAllPart(i: number): void {
    for (const part of this.stageList[i]?.stage.splice(0) ?? []) part.death();
  }

  endStage(): void {
    const i = this.stageID - 1;
    this.animtion?.stop();
    if (this.endSpineAnim[i]) this.spine?.set(stageTrack, this.endSpineAnim[i]);
    if (!this.stageList[i + 1]) {
      if (this.bossInfo?.die_effect) showOver(this.bossInfo.die_effect, this.node);
      battleScreen()?.clearShots();
      this.spine?.clear(bodyTrack);
    }
    this.playClip(this.animOverClips[i], () => {
      EnemyBirthMgr.removeStageEnemy(this.wavesKey);
      battleScreen()?.killAllEnemy();
      if (this.node.valid) this.moveToNextStage();
    });
  }

  moveToNextStage(): void {
    const place = this.stagePositions[this.stageID - 1];
    if (place) this.flyTo(place, moveTime, () => this.playStage());
    else this.playStage();
  }

  private flyTo({ x, y }: Point, seconds: number, next: () => void): void {
    tween(this.node).to(seconds, { x, y, angle: noseDown }, 'sineInOut').call(next).start();
  }

  /** Fights on with another clip, which begins at a place. */
  changeFlight(place: Point, clip: string): void {
    const stage = this.stageList[this.stageID - 1];
    this.animtion?.stop();
    this.flyTo(place, changeTime, () => {
      // The stage may be lost by then: the clip of its end plays.
      if (stage.stage.length) this.play(clip);
    });
  }

  // --- the model ---

  setSpine(name: string, track: number): SkeletonPlay | null {
    return this.spine?.set(track, name) ?? null;
  }

  addSpine(name: string, track: number): SkeletonPlay | null {
    return this.spine?.queue(track, name) ?? null;
  }

  override update(): void {
    followBattle(this);
  }

  // --- health and death ---

  /** Out of reach, nothing hurts it. */
  setReach(isInReach: boolean): void {
    if (isInReach === !this.spared.length) return;
    const parts = isInReach ? this.spared : this.parts.filter(({ isOpen }) => isOpen);
    for (const part of parts) part.setOpen(isInReach);
    this.spared = isInReach ? [] : parts;
  }

  reduceHealth(amount: number): void {
    this.curHP = Math.max(0, this.curHP - amount);
    this.showHealth();
  }

  private showHealth(): void {
    battleScreen()?.moreBlood(this.MaxHP, this.curHP, this.healthBarNum);
  }

  /** Called after the last stage, or with the boss that has sent this one. */
  death(_showEffect = true): void {
    if (!this.node?.valid) return;
    battle.kills++;
    // Parts that were never shot off have health left; the bar goes all the same.
    if (this.curHP > 0 && !this.isRandomBirth) this.reduceHealth(this.curHP);
    EnemyBirthMgr.removeStageEnemy(this.wavesKey);
    for (const part of this.parts) if (!part.isdie) part.cleanNode();
    PoolMgr.gamePut(this.bloodNode);
    this.node.destroy();
    this.animationParntNode?.destroy();
    const next = this.bossInfo?.bossNext;
    if (next) battleScreen()?.createNextBoss(next);
    else if (!this.isRandomBirth) {
      battle.checkGame();
      EnemyBirthMgr.callOff();
    }
  }

  /** Parts that were shot off hang in no tree any more. */
  override onDestroy(): void {
    super.onDestroy();
    for (const { node } of this.parts) if (node?.valid) node.destroy();
  }
}

register('EnemyBoss', EnemyBoss);
