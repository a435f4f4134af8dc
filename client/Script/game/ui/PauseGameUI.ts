import { director, register } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { battle } from 'client/Script/game/war/Battle';
import { TemplateUI } from './TemplateUI';

/** Seconds until everything but this screen stands still. */
const grace = 0.1;

/** Holds the battle where it stands, and leads on or out of it. */
export class PauseGameUI extends TemplateUI {
  /** Not for a screen that was closed before its first frame: nobody could end that pause. */
  override start(): void {
    if (!this.ui_closeing) this.scheduleOnce(this.hold, grace);
  }

  private readonly hold = (): void => director.pause();

  /** The game goes on, whoever closes the screen: nobody could end the pause without it. */
  override beforeCloseUI(): void {
    this.unschedule(this.hold);
    director.resume();
  }

  override touchClose(): void {
    click();
    battle.runing = true;
    this.closeUI();
    // The thumb has to find the plane again.
    director.slow(0.3, 1.2);
  }

  touchSetting(): void {
    click();
    UIMgr.SubUI(GamesUINameEnum.UI_SETTING);
  }

  /** Out of the battle, without its result. */
  touchOut(): void {
    click();
    director.resume();
    GameMgr.ins.outGame();
    GameLanch.ins.openHall();
    this.closeUI();
  }
}

register('PauseGameUI', PauseGameUI);
