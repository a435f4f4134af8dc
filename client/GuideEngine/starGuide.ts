import { Component, director, type Node, type Prefab, register } from 'engine';
import type { Continuation, GuideTaskRecord } from 'client/Script/game/guide/GuideTask';
import { GuideRunnerTs } from './GuideRunnerTs';

const topmost = 32767;

/** The door to the beginner guide: makes its layer when a task first needs it. */
export class starGuide extends Component {
  /** The guide's layer, with its runner. */
  PREFAB: Prefab | null = null;
  /** Where the layer is put; the canvas by default. */
  parent: Node | null = null;
  /** Below 0: over everything. */
  zIndex = 0;

  guideNode: Node | null = null;
  private _guideRunner: GuideRunnerTs | null = null;

  runTask(task: GuideTaskRecord, _name?: string, callback?: Continuation): void {
    if (!this._guideRunner?.valid) this.initGuideNode();
    if (!this._guideRunner) {
      console.warn('The guide has no runner');
      callback?.();
      return;
    }
    this._guideRunner.setMaskOpacity(1);
    this.runTaskDirect(task, _name, callback);
  }

  startTask(task: GuideTaskRecord | null, name = 'any', callback?: Continuation): void {
    if (task) this.runTask(task, name, callback);
  }

  /** As `runTask`, on the layer that is there. */
  runTaskDirect(task: GuideTaskRecord, _name?: string, callback?: Continuation): void {
    this._guideRunner?.setTask(task);
    this._guideRunner?.run(callback);
  }

  initGuideNode(): void {
    this._guideRunner = null;
    const parent = this.parent ?? director.root?.find('Canvas');
    const node = this.PREFAB?.create();
    if (!parent || !node) {
      console.warn('The layer of the guide cannot be made');
      return;
    }
    node.zIndex = this.zIndex < 0 ? topmost : this.zIndex;
    this.guideNode = parent.add(node);
    this._guideRunner = node.getComponent(GuideRunnerTs);
  }

  /** Shows the desk of whoever writes guides, or puts it away. */
  openDesk(): void {
    if (!this._guideRunner?.valid) this.initGuideNode();
    this._guideRunner?.toggleDesk();
  }

  /** Ends the guide, whatever it is doing. */
  removeGuide(): void {
    this.guideNode?.destroy();
    this.guideNode = null;
  }
}

register('starGuide', starGuide);
