/*
 * Puts a finger and an optional light over nodes of the screens, as children of one layer. World
 * places are turned into the layer's own. Both signs start hidden, and either may be null without
 * its prefab, so callers must check the finger before show() or drag().
 */
import { type Node, type Point, type Prefab, stopTweens, tween } from 'engine';

/** A finger, and a light where it points. */
export class GuidePointer {
  readonly finger: Node | null;
  private readonly light: Node | null;

  constructor(
    private readonly layer: Node,
    finger: Prefab | null,
    light: Prefab | null,
  ) {
    const make = (prefab: Prefab | null) =>
      prefab && Object.assign(layer.add(prefab.create()), { active: false });
    // Added before the finger, so that the finger is drawn over it.
    this.light = make(light);
    this.finger = make(finger);
  }

  show(node: Node, hasLight: boolean, hasFinger: boolean): void {
    const place = this.placeOf(node);
    const { finger, light, layer } = this;
    finger!.active = hasFinger;
    finger!.setPosition(place);
    if (!light) return;
    // A drag has hung it on the finger.
    if (light.parent !== layer) layer.add(light, layer.children.indexOf(finger!));
    light.active = hasLight;
    light.setPosition(place);
  }

  /** From one node to the other and back, for ever. */
  drag(from: Node, to: Node, hasLight: boolean): void {
    const { light } = this;
    const finger = this.finger!;
    finger.active = true;
    if (light) {
      light.active = hasLight;
      // As the finger's child, the light follows the drag without a tween of its own.
      finger.add(light, 0).setPosition(0, 0);
    }
    const [start, end] = [this.placeOf(from), this.placeOf(to)];
    finger.setPosition(start);
    // One second there and one back. Only rest() stops this; hide() merely switches the signs off.
    tween(finger).to(1, end).to(1, start).forever().start();
  }

  rest(): void {
    if (this.finger) stopTweens(this.finger);
  }

  hide(): void {
    for (const sign of [this.finger, this.light]) if (sign) sign.active = false;
  }

  private placeOf(node: Node): Point {
    const { x, y } = this.layer.toLocal(node.worldPosition);
    return { x, y };
  }
}
