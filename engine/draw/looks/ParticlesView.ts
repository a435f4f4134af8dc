/*
 * Shows a particle system as a single swarm on one display object. Each sync settles the picture
 * and the blending first, then lets the swarm fit its room, and finally assigns the element anew
 * or just refreshes it.
 */
import { pictures } from '../../bundles/pictures';
import type { Particles } from '../../motion/Particles';
import { Additive } from '../Element';
import { Piece } from '../Piece';
import { Swarm } from '../Swarm';
import type { Device, LookView } from './LookView';

export class ParticlesView implements LookView {
  readonly object = new Piece();
  private readonly swarm: Swarm;
  private picture = '';

  constructor(
    readonly component: Particles,
    private readonly device: Device,
  ) {
    this.swarm = new Swarm(this.object, component);
  }

  sync(): void {
    const { data } = this.component;
    const { object, swarm } = this;
    const picture = data && pictures.find(data.picture);
    if (!picture) {
      if (object.element) object.element = null;
      return;
    }
    if (data.picture !== this.picture) {
      this.picture = data.picture;
      swarm.texture = this.device.pages.texture(picture);
      swarm.aspect = picture.h / picture.w;
    }
    swarm.roundPixels = data.additive || picture.additive ? Additive : 0;
    // fit stands first because it also resizes the swarm; behind a true comparison it would be
    // skipped.
    if (swarm.fit() || object.element !== swarm) object.element = swarm;
    else object.refresh();
  }

  destroy(): void {
    this.object.destroy();
  }
}
