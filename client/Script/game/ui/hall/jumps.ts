import JumpExcel from 'client/Script/data/JumpExcel';
import { isUnlock, showUnlockTips } from 'client/Script/game/manager/game/unlocks';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { MainUI } from '../MainUI';
import type { TaskUI } from '../TaskUI';
import { menuEnum, pages } from './pages';

/** The rows of the jump table behind the buttons to home page and shop. */
export const homeJump = 1;
export const shopJump = 3;

interface Target {
  tab: keyof typeof pages;
  /** What follows on the page. */
  then?(hall: MainUI): void;
}

const home: Target = { tab: menuEnum.Home };
const hangar: Target = { tab: menuEnum.Equip };

/** The missions screen opens; its other tabs can be chosen a frame later. */
const missions = (choose?: (screen: TaskUI) => void) => (hall: MainUI) => {
  hall.HomeUI?.touchRw();
  if (!choose) return;
  hall.scheduleOnce(() => {
    const screen = liveScreen('TaskUI');
    if (screen) choose(screen);
  });
};

/** By the `num` of a jump. */
const targets: Record<number, Target> = {
  1: home,
  2: { ...hangar, then: (hall) => hall.EquipUI?.touchTapEqiuip() },
  3: { tab: menuEnum.Shop },
  4: { tab: menuEnum.Bag },
  5: { ...hangar, then: (hall) => hall.EquipUI?.touchTapPlane() },
  101: { ...home, then: (hall) => hall.HomeUI?.touchFight() },
  102: { ...home, then: (hall) => hall.HomeUI?.chest.touchBox() },
  201: { ...home, then: missions() },
  202: { ...home, then: missions((screen) => screen.touchTapStory()) },
  203: { ...home, then: missions((screen) => screen.touchTapAchieve()) },
};

/** Takes the player to a place outside battle, by a row of the jump table. */
export function jumpTo(hall: MainUI, jumpId: number | string): void {
  const row = JumpExcel.jump[jumpId];
  const target = targets[row?.num ?? 0];
  if (!row || !target) return;
  const { FunctionUnlockId: feature } = row;
  if (feature && !isUnlock(feature)) return showUnlockTips(feature);
  UIMgr.ins.closeOtherUI();
  hall.wake();
  hall.touchBtn(hall.toggleOf(target.tab), target.tab);
  target.then?.(hall);
  hall.checkOtherToggle();
}
