import type { Skeleton } from 'engine';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';

/** Plays what every victory begins with. */
export function celebrate(victory: Skeleton | null): void {
  victory?.set(0, 'enter');
  victory?.queue(0, 'idle', true);
  AudiosMgr.play('sound_victory');
}
