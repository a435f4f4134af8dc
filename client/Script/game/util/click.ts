import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { AudioEnum } from 'client/Script/game/type/Enum';

/** The sound of a tap that is taken. */
export function click(): void {
  AudiosMgr.play(AudioEnum.sound_touch);
}
