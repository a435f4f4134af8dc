import { BlockInput, director, node, screen, tween } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { gameDefine } from 'client/Tool/gameDefine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import { GameLanch } from 'client/Script/GameLanch';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { AudioEnum, GamesUIFloorEnum, GamesUINameEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import type { HomeUI } from '../HomeUI';
import type { Reward } from '../RewardBaseUI';

// The chest of the home page, which fills while the player is away.

/** Seconds that a claim must be apart from the last one. */
const shortest = 60;
const claimFromChest = 1;
/** From this stage on, the chest opens with a show. */
const fullStage = 3;
const openTime = 1.5;
/** Above popups, below what covers everything. */
const maskFloor = 15;
/** Milliseconds that the mask waits for an answer: a claim may be lost or refused. */
const patience = 10_000;

const idleTime = (): number =>
  GameLanch.ins.getServerTime() - (GameMgr.ins.gameInfo.mainLevelInfo?.receiveTime ?? 0);

/** Works out how full the chest is. */
export function checkBoxProgress(home: HomeUI, show: boolean): void {
  home.BoxProgressNumber = 1;
  if (home.hasChest) {
    const { mainLevelIdleRewardMaxTime: longest, mainLevelIdleRewardShow: stages } = CommonExcel.common;
    const share = idleTime() / longest;
    ['0', ...fastStringSplit(stages, ';')].forEach((from, i) => {
      if (share >= Number(from) / 10000) home.BoxProgressNumber = i + 1;
    });
  }
  if (show) home.treasureBox?.set(0, `play${home.BoxProgressNumber}`, true);
}

export function touchBox(home: HomeUI): void {
  AudiosMgr.play(AudioEnum.sound_touch);
  home.showMask();
  if (idleTime() < shortest) home.showBoxEffect();
  else void WskMgr.ins.sendMainLevelNoHookAwards(claimFromChest);
}

/** Opens the chest, then the screen that shows what was in it. */
export function showBoxEffect(home: HomeUI, rewards: readonly Reward[], seconds: number): void {
  const { treasureBox: chest, BoxProgressNumber: stage } = home;
  const show = () => {
    const { UI_NOHOOKAWARDS } = GamesUINameEnum;
    UIMgr.SubSubUI(UI_NOHOOKAWARDS, null, null, rewards, seconds, GamesUIFloorEnum.UIFLOOR_THREE);
    home.hideMask();
  };
  home.BoxProgressNumber = 1;
  if (stage < fullStage) {
    show();
    chest?.set(0, 'play1', true);
    return;
  }
  chest?.set(0, `open${stage}`);
  chest?.queue(0, 'play1', true);
  home.scheduleOnce(show, openTime);
}

/** Keeps touches from everything until the answer is there. */
export function showMask(home: HomeUI): void {
  if (home.mask) return;
  const { width, height } = screen;
  home.mask = node('mask', { width, height, zIndex: maskFloor, with: [new BlockInput()] });
  director.root?.find('Canvas')?.add(home.mask);
  home.maskTimer = director.clock.after(patience, () => home.hideMask());
}

export function hideMask(home: HomeUI): void {
  if (home.maskTimer !== null) director.clock.cancel(home.maskTimer);
  home.mask?.destroy();
  home.mask = home.maskTimer = null;
}

// --- coins that fly into the chest ---

export function playGoldFly(home: HomeUI, x: number, y: number): void {
  if (!home.hasChest || !GameMgr.ins.gameInfo.mainLevelInfo?.isActive) return;
  for (let left = gameDefine.randomNumber(1, 3); left > 0; left--) home.flyOneGold(x, y);
}

export function flyOneGold(home: HomeUI, x: number, y: number): void {
  const { gold, box, treasureBox: chest } = home;
  const coin = box && PoolMgr.get(home.goldPrefab, gold);
  if (!coin) return;
  coin.setPosition(x, y);
  const target = box.position;
  const bend = gameDefine.randomNumber(0, 1000) - 500;
  const way = gameDefine.getBezierArr({ x, y }, target, bend, 0);
  tween(coin)
    .bezier(gameDefine.randomNumber(5, 10) / 10, ...way)
    .call(() => {
      ResUtil.playEffect('coin_arrives', home.bottom, true, target);
      chest?.set(1, 'hit');
      chest?.queue(0, `play${home.BoxProgressNumber}`, true);
      PoolMgr.put(coin);
    })
    .start();
}
