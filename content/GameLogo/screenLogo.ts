import { Component, register, sound, type SoundClip, tween } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { LocalManager } from 'client/Tool/LocalManager';

const volumeKey = 'MusicBgvolume';

/** The splash before the game. Its clip calls these. */
export class screenLogo extends Component {
  auido_logo: SoundClip | null = null;
  auido_lightShine: SoundClip | null = null;

  playLogoAudio(name: 'logo' | 'lightShine'): void {
    const clip = this[`auido_${name}`];
    if (clip) sound.play(clip, { volume: Number(LocalManager.read(volumeKey, 0.5)) });
  }

  /** Fades away, and lets the game go on. */
  logoEnd(): void {
    tween(this.node)
      .to(0.4, { opacity: 0 })
      .call(() => {
        GameLanch.ins.loadingOKCB();
        this.node.destroy();
      })
      .start();
  }
}

register('screenLogo', screenLogo);
