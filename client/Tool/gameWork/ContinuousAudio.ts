import { Component, register } from 'engine';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';

/** Plays a sound effect again and again while its node is in the scene. */
export class ContinuousAudio extends Component {
  /** Seconds until it plays again. */
  remainTime = 0;
  audioName = '';

  startLoopAudio(name: string): void {
    this.audioName = name;
    this.playAudioOnce();
  }

  onAudioElapsed(): void {
    this.playAudioOnce();
  }

  playAudioOnce(): void {
    AudiosMgr.play(this.audioName);
    this.remainTime = AudiosMgr.ins.getAudioTime(this.audioName);
  }

  override update(dt: number): void {
    this.remainTime -= dt;
    if (this.remainTime <= 0) this.onAudioElapsed();
  }

  /** Ends the sound, and the component with it. */
  clear(): void {
    AudiosMgr.ins.stopEffect(this.audioName);
    this.destroy();
  }
}

register('ContinuousAudio', ContinuousAudio);
