import { director, Node } from 'engine';
import type { GuideStepRecord } from 'client/Script/game/guide/GuideTask';
import { LocatorTs } from './locatorTs';

/** Shows where the screen is touched, and so hears every tap first. */
const touchLayer = 'upTouch';

/** Writes down the player's taps as steps of a guide, whatever screens they are made on. */
export class GuideRecorder {
  steps: GuideStepRecord[] = [];
  /** How nodes tell of events, while this one listens in. */
  private emit: Node['emit'] | null = null;
  private lastTap = 0;

  /** Taps on some nodes are left out. */
  constructor(private readonly isLeftOut: (node: Node) => boolean) {}

  get isOn(): boolean {
    return this.emit !== null;
  }

  start(): void {
    if (this.emit) return;
    const emit = (this.emit = Node.prototype.emit);
    const note = (node: Node) => this.note(node);
    this.steps = [];
    this.lastTap = director.clock.now();
    Node.prototype.emit = function (this: Node, event, ...args) {
      emit.call(this, event, ...args);
      if (event === 'touchend') note(this);
    };
  }

  stop(): void {
    if (this.emit) Node.prototype.emit = this.emit;
    this.emit = null;
  }

  private note(node: Node): void {
    if (node.name === touchLayer || this.isLeftOut(node)) return;
    const now = director.clock.now();
    const args = LocatorTs.getNodeFullPath(node);
    this.steps.push({
      desc: `点击${args}`,
      command: { cmd: 'finger', args },
      delayTime: (now - this.lastTap) / 1000,
    });
    this.lastTap = now;
  }
}
