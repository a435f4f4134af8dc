import type { Skeleton } from 'engine';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';

/** Brings in the sign that says how a battle has ended. */
export function showResult(sign: Skeleton, sound: string): void {
  sign.set(0, 'enter');
  sign.queue(0, 'idle', true);
  AudiosMgr.play(sound);
}
