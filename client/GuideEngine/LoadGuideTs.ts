import { Component, type Prefab, register } from 'engine';
import type { GuideTaskRecord } from 'client/Script/game/guide/GuideTask';
import { GuideRunnerTs } from './GuideRunnerTs';
import { eachSeries } from './series';

/** Plays its tasks by itself, one after another, as soon as it is in the scene. No prefab carries it yet. */
export class LoadGuideTs extends Component {
  zIndex = 0;
  /** The guide's layer, with its runner. */
  NEW_PREFAB: Prefab | null = null;
  newTasks: GuideTaskRecord[] = [];

  newGuide: GuideRunnerTs | null = null;

  override onLoad(): void {
    this.initGuideNode();
  }

  override start(): void {
    this.runTasks();
  }

  initGuideNode(): void {
    const layer = this.NEW_PREFAB?.create();
    if (!layer) {
      console.warn('The layer of the guide cannot be made');
      return;
    }
    layer.zIndex = this.zIndex;
    (this.node.parent ?? this.node).add(layer);
    this.newGuide = layer.getComponent(GuideRunnerTs);
  }

  runTasks(): void {
    const { newGuide: guide } = this;
    if (!guide) return;
    const play = (task: GuideTaskRecord, next: () => void) => {
      guide.setTask(task);
      guide.run(next);
    };
    eachSeries(this.newTasks, play, () => {});
  }
}

register('LoadGuideTs', LoadGuideTs);
