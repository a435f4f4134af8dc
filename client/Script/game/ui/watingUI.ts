import { type Node, register } from 'engine';
import { TemplateUI } from './TemplateUI';

/** Covers the screen while an answer is on its way, and says so when that takes long. */
export class watingUI extends TemplateUI {
  contentNode!: Node;
  /** Seconds until the content shows. */
  delayTime = 1;

  override onLoad(): void {
    this.contentNode = this.at('content');
  }

  showPanel(): void {
    this.contentNode.active = false;
    this.scheduleOnce(() => (this.contentNode.active = true), this.delayTime);
  }
}

register('watingUI', watingUI);
