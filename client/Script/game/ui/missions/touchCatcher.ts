import { Node, part, screen } from 'engine';
import { BtnTouchSwallow } from 'client/Script/game/util/BtnTouchSwallow';

/** A layer that calls back on every touch of the screen, and lets it through. It takes the place of an older one. */
export function catchTouches(holder: Node, older: Node | null, call: () => void): Node {
  older?.destroy();
  const layer = new Node('upTouch');
  layer.setSize(screen.width, screen.height);
  layer.addComponent(part(BtnTouchSwallow, { callback: call }));
  return holder.add(layer);
}
