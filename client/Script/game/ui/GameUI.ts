import { director, Label, Node, ProgressBar, register, screen, Sprite, type Touch, tween } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonRes from 'client/Script/data/CommonRes';
import { levelRow } from 'client/Script/data/LevelConfigExcel';
import { GameLanch } from 'client/Script/GameLanch';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import {
  ClickRecordEnum,
  EquipPostEnum,
  GameEventEnum,
  GameNoticeEnum,
  GamesEnum,
} from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { battle } from 'client/Script/game/war/Battle';
import { Bullet, BulletDieEnum } from 'client/Script/game/war/Bullet';
import type { Enemy } from 'client/Script/game/war/Enemy';
import type { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import type { enemyLand } from 'client/Script/game/war/enemyLand';
import { Player } from 'client/Script/game/war/Player';
import { setGroundSpeed } from 'client/Script/game/war/scrolling';
import { shield } from 'client/Script/game/war/shield';
import { addPlane, addSecondWeapon, addWingMan, worn } from './battle/arming';
import { bossBar } from './battle/bossBar';
import { climb, FlyOut, takeOff } from './battle/FlyOut';
import { SkillButton } from './battle/SkillButton';
import { SkillNames } from './battle/SkillNames';
import { createBoss, createEnemyPlane } from './battle/spawning';

/** The layers whose nodes are called like their fields. */
const layers = ['bg', 'player', 'goods', 'bullet', 'effect', 'enemy', 'enemyLand', 'blood', 'wing'] as const;
const pauseUI = 'PauseGameUI';
const startY = -400;
/** Where the plane is out of sight. */
const exitY = 2200;
/** How far to each side the beginner has to fly. */
const guideReach = 50;
const guideWidth = 250;
const highestWarning = 1070;
/** The share of health at which the bar of the first battle stops. */
const beginnersHealth = 0.2;

/** The screen on which a battle is played: its layers, the player's plane under the finger, and what shows how it goes. */
export class GameUI extends SkillNames {
  static ins: GameUI | null = null;

  // --- layers, which share one origin ---
  bg!: Node;
  player!: Node;
  goods!: Node;
  bullet!: Node;
  effect!: Node;
  effectTop!: Node;
  warn!: Node;
  enemy!: Node;
  enemyLand!: Node;
  blood!: Node;
  wing!: Node;

  // --- how the battle goes ---
  pb_HP!: ProgressBar;
  pb_Boss!: ProgressBar;
  /** The fill of the boss's bar, and the layer below it. */
  bar!: Node;
  barBg!: Node;
  lbl_Boss!: Label;
  lbl_gameProgress!: Label;
  lbl_star!: Label;
  /** For developers: shows the level and the battle's clock, where a prefab has it. */
  lbl_testtime: Label | null = null;
  /** The way that the level has gone. */
  pb_progress!: ProgressBar;
  btn_puse!: Node;
  /** Colours of the layers of a boss's bar. */
  bossBarFrames: string[] = [];
  lessnum = 0;

  playerNode: Node | null = null;
  /** The ground that scrolls by. */
  gameBG: Node | null = null;
  /** The plane flies out. */
  isLeaving = false;
  /** How far the plane may go from the middle. */
  w_width = 480;
  w_hight = screen.height / 2;
  /** Which moves the beginner has made. */
  guideMove = { left: false, right: false };
  isFirstClickRecord = false;

  override onLoad(): void {
    if (GameUI.ins) return this.destroy();
    GameUI.ins = this;
    // Buttons can be touched before the first frame.
    this.bindLayers();
    this.bindDisplay();
  }

  override onDestroy(): void {
    if (GameUI.ins !== this) return;
    GameEvent.off(GameNoticeEnum.GAMEUI, this.noticeEvent, this);
    director.events.off('hide', this.touchPuse, this);
    GameUI.ins = null;
  }

  // --- the start ---

  override start(): void {
    if (battle.row?.bgmIn) AudiosMgr.playMusic(battle.row.bgmIn);
    this.initGame();
  }

  initGame(): void {
    this.btn_puse.active = !battle.isLesson;
    this.addTouch();
    for (const skill of [this.skill1, this.skill2]) skill.setUp();
    this.startGame();
    GameEvent.on(GameNoticeEnum.GAMEUI, this.noticeEvent, this);
    // The battle waits for a player who turns away.
    if (this.btn_puse.active) director.events.on('hide', this.touchPuse, this);
  }

  private bindLayers(): void {
    for (const name of layers) this[name] = this.at(name);
    this.warn = this.at('effectCenter');
    this.effectTop = this.at('effectUp');
    this.goods.height = Math.min(screen.height, 2400);
  }

  private bindDisplay(): void {
    this.pb_HP = this.at('player/pb_HP', ProgressBar);
    this.pb_Boss = this.at('top/pb_Boss', ProgressBar);
    this.barBg = this.at('top/pb_Boss/barBg');
    this.bar = this.at('top/pb_Boss/bar');
    this.lbl_Boss = this.at('top/pb_Boss/lbl_Boss', Label);
    this.lbl_gameProgress = this.at('top/lbl_gameProgress', Label);
    this.lbl_star = this.at('top/gold/lbl_star', Label);
    this.pb_progress = this.at('top/pb_progress', ProgressBar);
    this.btn_puse = this.at('top/btn_puse');
    this.pb_Boss.node.active = false;
    this.skill1 = this.at('skills/skill1', SkillButton);
    this.skill2 = this.at('skills/skill2', SkillButton);
  }

  startGame(): void {
    this.createBackground(battle.level);
    this.createPlayer(this.player);
    const speed = Number(battle.row?.bgSpeed);
    if (speed) setGroundSpeed(speed);
    this.player.setPosition(0, startY);
  }

  createBackground(level: number): void {
    const name = levelRow(level, battle.mode)?.bg;
    const prefab = prefabOf(`bg/${name}`);
    if (!prefab) {
      console.error('There is no background', name);
      return;
    }
    this.gameBG = this.bg.add(prefab.create());
    this.gameBG.setPosition(0, 0);
  }

  // --- the player's plane ---

  createPlayer(layer: Node): void {
    const player = addPlane(layer);
    if (!player) return;
    this.playerNode = player.node;
    const wingMan = worn(EquipPostEnum.Wingman);
    if (wingMan) this.createWingMan(wingMan.id);
    this.scheduleOnce(() => addSecondWeapon(player));
  }

  createWingMan(equipId: number): void {
    const player = this.playerNode?.getComponent(Player);
    if (player) addWingMan(player, this.wing, equipId);
  }

  /** Puts a shield around the plane, or around another node. */
  addShield(liveTime: number, parent?: Node | null, res?: string): void {
    const player = this.playerNode?.getComponent(Player);
    const node = res && player ? ResUtil.playEffect(res, parent ?? player.node, false) : undefined;
    const bubble = node?.getComponent(shield);
    // Any other effect would protect the plane for ever.
    if (!node || !bubble) return node?.destroy();
    player!.shield = node;
    bubble.liveTime = liveTime;
    bubble.insert(node.parent);
  }

  // --- enemies ---

  createEnemyPlane = createEnemyPlane;
  createBoss = createBoss;

  createNextBoss(enemyID: number): void {
    this.createBoss({ level: 0, showtime: 0, enemyID }, this.enemy, this.blood);
  }

  /** Ends all that bosses have sent, their shots first. */
  killAllEnemy(): void {
    this.clearShots();
    const all = [
      ...this.enemy.getComponentsInChildren<Enemy>('Enemy'),
      ...this.enemyLand.getComponentsInChildren<enemyLand>('enemyLand'),
      ...this.enemy.getComponentsInChildren<EnemyBoss>('EnemyBoss'),
    ];
    for (const one of all) if (one.valid && !one.isdie && one.isRandomBirth) one.death(true);
  }

  /** The shots of enemies that are no farther than this from the plane go out where they are. */
  clearShots(reach = Infinity): void {
    const { bullet, effectTop, player } = this;
    for (const shot of bullet.getComponentsInChildren(Bullet)) {
      if (!shot.isEnemys || Math.hypot(shot.node.x - player.x, shot.node.y - player.y) > reach) continue;
      ResUtil.playEffectOver(CommonRes.res.shot_out.path, effectTop, shot.node);
      shot.death(BulletDieEnum.outSide);
    }
  }

  // --- the finger ---

  addTouch(): void {
    this.node.on('touchmove', this.onTouchMove, this);
  }

  /** The plane moves as the finger does, wherever on the screen that moves. */
  onTouchMove(touch: Touch): void {
    const { runing, gameState } = battle;
    if (this.isLeaving || !runing || gameState !== GamesEnum.runing || !this.player) return;
    const x = this.player.x + touch.x - touch.lastX;
    const y = this.player.y + touch.y - touch.lastY;
    if (battle.isLesson) this.followGuide(x);
    const { w_width, w_hight } = this;
    this.player.setPosition(
      Math.max(-w_width, Math.min(x, w_width)),
      Math.max(-w_hight, Math.min(y, w_hight)),
    );
  }

  /** The battle waits until a beginner has flown to both sides. */
  private followGuide(x: number): void {
    const { guideMove } = this;
    if (x < -guideReach && !guideMove.left) {
      guideMove.left = true;
      void WskMgr.ins.sendPlayerClickRecord(ClickRecordEnum.game_guide_move, 'moved the plane');
    }
    if (x > guideReach) guideMove.right = true;
    if (!guideMove.left || !guideMove.right) return;
    if (!this.isFirstClickRecord) {
      this.isFirstClickRecord = true;
      void WskMgr.ins.sendPlayerClickRecord(ClickRecordEnum.game_guide_finish, 'flew to both sides');
    }
    battle.goGuide = false;
    director.events.emit(GameEventEnum.guideHand_ok);
  }

  startBattleGuide(): void {
    [-guideWidth, guideWidth].forEach((x, i) => {
      const anchor = new Node(`guide${i + 1}`);
      anchor.setPosition(x, startY);
      this.node.add(anchor);
    });
    this.scheduleOnce(() => GameLanch.ins.startGuide(), 0.03);
  }

  touchPuse(): void {
    if (battle.gameState !== GamesEnum.runing || this.isLeaving || !battle.runing) return;
    battle.runing = false;
    UIMgr.createUI(pauseUI);
  }

  /** The plane flies out at the top. */
  playerLeave(cb?: () => void): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.node.addComponent(new FlyOut());
    const rise = exitY - this.player.y;
    tween(this.player)
      .delay(takeOff)
      .call(() => AudiosMgr.play('sound_fight_exit'))
      .by(climb, { y: rise }, 'cubicIn')
      .call(() => {
        cb?.();
        this.isLeaving = false;
      })
      .start();
  }

  // --- skills ---

  touchSkill1(): void {
    this.skill1.touch();
  }

  touchSkill2(): void {
    this.skill2.touch();
  }

  // --- what shows how the battle goes ---

  noticeEvent(type: GameNoticeEnum, first?: number, second?: number, third?: boolean): void {
    if (type === GameNoticeEnum.blood) this.changeBlood(first!, second!, third);
    else if (type === GameNoticeEnum.gameProgress) this.changeProgress(first!, second!);
    else if (type === GameNoticeEnum.gold) this.changeGold();
    else if (type === GameNoticeEnum.bossWarning) this.warnOfBoss();
    else if (type === GameNoticeEnum.rocketWarning) this.warnOfRocket(first!);
  }

  /** A beginner can't be shot down: the bar never looks as if that were near. */
  changeBlood(hp: number, maxHp: number, showEffect = true): void {
    const least = battle.isLesson ? beginnersHealth : 0;
    tween(this.pb_HP)
      .to(0.1, { progress: Math.max(hp / maxHp, least) })
      .start();
    if (showEffect) ResUtil.playEffect(CommonRes.res.redScreen.path, this.node);
  }

  changeProgress(done: number, total: number): void {
    this.lbl_gameProgress.text = `${Math.floor((done / total) * 100)}%`;
    tween(this.pb_progress)
      .to(0.3, { progress: done / total })
      .start();
  }

  changeGold(): void {
    this.lbl_star.text = String(battle.goldNum);
  }

  private warnOfBoss(): void {
    ResUtil.playEffect(CommonRes.res.warning.path, this.node);
    AudiosMgr.play(CommonRes.res.sound_fight_caution_boss.path);
  }

  private warnOfRocket(x: number): void {
    const y = Math.min(screen.height / 2, highestWarning);
    ResUtil.playEffect(CommonRes.res.rocketWarning.path, this.effectTop, true, { x, y });
    AudiosMgr.play(CommonRes.res.sound_fight_caution_missile.path);
  }

  /** A boss's health, as a bar of many layers. */
  moreBlood(maxHp: number, hp: number, bars: number): void {
    const { bossBarFrames } = this;
    const { left, share, color, below } = bossBar(maxHp, hp, bars, bossBarFrames.length);
    this.lessnum = below;
    this.barBg.active = below >= 0;
    if (below >= 0) this.barBg.getComponent(Sprite)!.picture = bossBarFrames[below];
    this.bar.getComponent(Sprite)!.picture = bossBarFrames[color];
    this.pb_Boss.progress = share;
    this.lbl_Boss.text = left > 0 ? `X${left}` : '';
    this.pb_Boss.node.active = hp > 0;
  }
}

register('GameUI', GameUI);
