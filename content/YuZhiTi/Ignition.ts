import { Animation, type Clip, Component, register } from 'engine';
import { sizeOf, sizes } from 'content/quality';

/** Width counts for more than in shots: a beam has nothing else to show. */
const widthOf = (size: number) => size ** 2;
const name = (size: number) => `ignite ${size}`;

/** A beam shoots up to its width at once. */
export const ignitions = sizes.map((size): Clip => ({
  name: name(size),
  length: 0.16,
  tracks: [{ path: 'beam', property: 'scaleY', keys: [[0, 0.1, 'backOut'], [0.16, widthOf(size)]] }], // prettier-ignore
}));

/** Lets a beam burn as broad as its weapon is good. */
export class Ignition extends Component {
  /** The beam's name in the bullet table. */
  shown = '';

  override onEnable(): void {
    this.getComponent(Animation)!.defaultClip = name(sizeOf(this.shown));
  }
}

register('Ignition', Ignition);
