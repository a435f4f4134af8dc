/*
 * Chooses a view by the component's class. The checks run from top to bottom and the first match
 * wins; a component that matches none gives null, so callers must expect it. Shapes need neither
 * texture pages nor density, so their view gets no device.
 */
import { Particles } from '../../motion/Particles';
import type { Component } from '../../scene/Component';
import { Graphics } from '../../widgets/Graphics';
import { Sprite } from '../../widgets/Sprite';
import { TextLook } from '../../widgets/TextLook';
import { GraphicsView } from './GraphicsView';
import type { Device, LookView } from './LookView';
import { ParticlesView } from './ParticlesView';
import { SpriteView } from './SpriteView';
import { TextView } from './TextView';

/** The view of a component, if it shows anything. */
export function viewOf(component: Component, device: Device): LookView | null {
  if (component instanceof Sprite) return new SpriteView(component, device);
  if (component instanceof TextLook) return new TextView(component, device);
  if (component instanceof Particles) return new ParticlesView(component, device);
  if (component instanceof Graphics) return new GraphicsView(component);
  return null;
}
