import { Component, register, Slider, Sprite } from 'engine';

/** Fills a slider's bar up to its handle. */
export class SliderFill extends Component {
  bar: Sprite | null = null;

  override update(): void {
    const slider = this.node.getComponent(Slider);
    if (slider && this.bar) this.bar.fill = slider.progress;
  }
}

register('SliderFill', SliderFill);
