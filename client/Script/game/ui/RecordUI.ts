import { type Node, register } from 'engine';
import { TemplateUI } from './TemplateUI';

/** A notice whose texts stand in its prefab. */
export class RecordUI extends TemplateUI {
  /** A touch beside the window ends here. */
  bg!: Node;

  override onLoad(): void {
    this.bg.on('touchend', this.touchBg, this);
  }

  override onDestroy(): void {
    this.bg.off('touchend', this.touchBg, this);
  }

  touchBg(): void {
    this.closeUI();
  }
}

register('RecordUI', RecordUI);
