import { director, register } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { AudioEnum, GamesUINameEnum } from 'client/Script/game/type/Enum';
import { TemplateUI } from './TemplateUI';

/** Seconds until everything but this screen stands still. */
const grace = 0.1;

/** Holds the battle where it stands, and leads on or out of it. */
export class PauseGameUI extends TemplateUI {
  override isPlayAnimation = true;

  override start(): void {
    this.scheduleOnce(this.hold, grace);
  }

  private readonly hold = (): void => director.pause();

  /** The game goes on, whoever closes the screen: nobody could end the pause without it. */
  override beforeCloseUI(): void {
    this.unschedule(this.hold);
    director.resume();
  }

  touchClose(): void {
    if (this.ui_closeing) return;
    AudiosMgr.play(AudioEnum.sound_touch);
    GameMgr.ins.runing = true;
    this.closeUI();
  }

  touchSetting(): void {
    AudiosMgr.play(AudioEnum.sound_touch);
    UIMgr.SubUI(GamesUINameEnum.UI_SETTING);
  }

  /** Out of the battle, without its result. */
  touchOut(): void {
    if (this.ui_closeing) return;
    AudiosMgr.play(AudioEnum.sound_touch);
    director.resume();
    GameMgr.ins.outGame();
    GameLanch.ins.openHall();
    this.closeUI();
  }
}

register('PauseGameUI', PauseGameUI);
