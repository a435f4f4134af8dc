import { Align, node, type Node, part } from 'engine';
import { frameSprite } from 'content/kit';

/** What a chest holds, in a box that grows with its cells. It lies hidden until a chest is tapped. */
export function preview(name: string, y: number): Node {
  const frame = frameSprite('card_gold', 100, 100, 'bg');
  frame.addComponent(part(Align, { left: -36, right: -36, top: -40, bottom: -40 }));
  return node(name, { y, width: 100, height: 84, zIndex: 5, active: false }, [frame]);
}
