import {
  BlockInput,
  Component,
  director,
  node,
  type Node,
  type Prefab,
  register,
  screen,
  Skeleton,
  tween,
} from 'engine';
import { getBezierArr } from 'client/Tool/define/geometry';
import { randomNumber } from 'client/Tool/dice';
import { fastStringSplit } from 'client/Tool/define/cells';
import { IdleClaim } from 'client/Tool/netWork/codes';
import { awaitAnswer } from 'client/Tool/netWork/awaitAnswer';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import type { Reward } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { isUnlock } from 'client/Script/game/manager/game/unlocks';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum, GameUnlockEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { ResUtil } from 'client/Script/game/util/ResUtil';

/** The fewest seconds from one claim to the next. */
const shortest = 60;
/** From this stage on, the chest opens with a show. */
const fullStage = 3;
const openTime = 1.5;
/** Above popups, below what covers everything. */
const maskFloor = 15;

const idleTime = (): number =>
  GameLanch.ins.getServerTime() - (playerRecord().mainLevelInfo?.receiveTime ?? 0);

/** The chest of the home page, which fills while the player is away. It is hidden until it unlocks. */
export class IdleChest extends Component {
  /** How far it has filled, from 1 on. */
  BoxProgressNumber = 1;
  treasureBox!: Skeleton;
  /** One of the coins that fly into it, and the layer on which they fly. */
  goldPrefab: Prefab | null = null;
  gold!: Node;

  /** The model plays how the chest opens. */
  private isOpening = false;

  /** Covers the screen while a claim is under way. */
  private mask: Node | null = null;
  private endWait: (() => void) | null = null;

  override onLoad(): void {
    this.treasureBox = this.node.at('treasureBox', Skeleton);
    this.gold = this.node.parent!.at('gold');
  }

  override onDisable(): void {
    this.hideMask();
    this.isOpening = false;
  }

  /** Works out how full it is. */
  checkBoxProgress(show = true): void {
    this.node.active = isUnlock(GameUnlockEnum.MainBox);
    this.BoxProgressNumber = 1;
    if (this.node.active) {
      const { mainLevelIdleRewardMaxTime: longest, mainLevelIdleRewardShow: stages } = CommonExcel.common;
      const share = idleTime() / longest;
      ['0', ...fastStringSplit(stages, ';')].forEach((from, i) => {
        if (share >= Number(from) / 10000) this.BoxProgressNumber = i + 1;
      });
    }
    if (show && !this.isOpening) this.treasureBox.set(0, `play${this.BoxProgressNumber}`, true);
  }

  touchBox(): void {
    click();
    this.showMask();
    if (idleTime() < shortest) this.showBoxEffect();
    else void WskMgr.ins.sendMainLevelNoHookAwards(IdleClaim.chest);
  }

  /** Opens, then shows what it has gathered over so many seconds. */
  showBoxEffect(rewards: readonly Reward[] = [], seconds = 0): void {
    const { treasureBox: chest, BoxProgressNumber: stage } = this;
    const show = () => {
      const { UI_NOHOOKAWARDS } = GamesUINameEnum;
      UIMgr.SubSubUI(UI_NOHOOKAWARDS, { data: rewards, opener: seconds });
      this.hideMask();
      this.isOpening = false;
    };
    this.BoxProgressNumber = 1;
    if (stage < fullStage) {
      show();
      chest.set(0, 'play1', true);
      return;
    }
    this.isOpening = true;
    chest.set(0, `open${stage}`);
    chest.queue(0, 'play1', true);
    this.scheduleOnce(show, openTime);
  }

  /** Keeps touches from everything until the answer is there. */
  showMask(): void {
    if (this.mask) return;
    const { width, height } = screen;
    this.mask = node('mask', { width, height, zIndex: maskFloor, with: [new BlockInput()] });
    director.root?.find('Canvas')?.add(this.mask);
    this.endWait = awaitAnswer(() => this.hideMask());
  }

  hideMask(): void {
    this.endWait?.();
    this.mask?.destroy();
    this.mask = null;
  }

  // --- coins that fly into it ---

  playGoldFly(x: number, y: number): void {
    if (!this.node.active || !playerRecord().mainLevelInfo?.isActive) return;
    for (let left = randomNumber(1, 3); left > 0; left--) this.flyOneGold(x, y);
  }

  flyOneGold(x: number, y: number): void {
    const coin = PoolMgr.get(this.goldPrefab, this.gold);
    if (!coin) return;
    coin.setPosition(x, y);
    const target = this.node.position;
    const bend = randomNumber(0, 1000) - 500;
    const way = getBezierArr({ x, y }, target, bend, 0);
    tween(coin)
      .bezier(randomNumber(5, 10) / 10, ...way)
      .call(() => {
        ResUtil.playEffect('coin_arrives', this.node.parent, true, target);
        this.treasureBox.set(1, 'hit');
        this.treasureBox.queue(0, `play${this.BoxProgressNumber}`, true);
        PoolMgr.put(coin);
      })
      .start();
  }

  /** Coins whose flight the page's closing has cut short. */
  clearGold(): void {
    for (const coin of [...this.gold.children]) PoolMgr.put(coin);
  }
}

register('IdleChest', IdleChest);
