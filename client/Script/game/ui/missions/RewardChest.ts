import { Component, type Node, register, restartAll, type Skeleton } from 'engine';

export type ChestState = 'due' | 'closed' | 'opened';

/** What the model plays in each state, followed by the number of its kind. */
const clips: Record<ChestState, string> = { due: 'play', closed: 'stand', opened: 'open' };

/** A chest that waits for the player's points or days, with light round it while it can be opened. */
export class RewardChest extends Component {
  kind = 1;
  model!: Skeleton;
  light!: Node;

  show(state: ChestState): void {
    const isDue = state === 'due';
    const clip = `${clips[state]}${this.kind}`;
    if (this.model.playing(0)?.name !== clip) this.model.set(0, clip, isDue);
    if (this.light.active === isDue) return;
    this.light.active = isDue;
    if (isDue) restartAll(this.light);
  }
}

register('RewardChest', RewardChest);
