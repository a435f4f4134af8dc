import { bundles, Component, register } from 'engine';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';

/** Loads a sound and plays it once. */
export class playMusic extends Component {
  playMusic(name: string): void {
    // Hits ask dozens of times in a frame: what is there is played at once.
    if (bundles.get(abBundleNameEnum.Audio)?.get(name, 'sound')) AudiosMgr.play(name);
    else ResMgr.ins.getResForBundle(name, abBundleNameEnum.Audio, 'sound', () => AudiosMgr.play(name));
  }

  playEffect(): void {}
}

register('playMusic', playMusic);
