import { Label, register } from 'engine';
import { FloatingToast } from './FloatingToast';

/** Room in the frame around the text, its shadow included. */
const margin = { x: 140, y: 78 };

/** A line of text that floats over every screen for a moment. */
export class showTips extends FloatingToast {
  override initUI(): void {
    super.initUI();
    const { width, height } = this.lbl_str.getComponent(Label)!.block;
    const { scale } = this.lbl_str;
    this.bg.at('frame').setSize(width * scale + margin.x, height * scale + margin.y);
  }
}

register('showTips', showTips);
