import { label, Layout, Mask, type Node, node, part, scrollView, Sprite } from 'engine';
import { section, type Section } from './section';

const cell = { width: 180, height: 214 };
const faint = 0x9db4dd;

/** Makes a thing by its name, no larger than a square of this side. */
export type Make = (name: string, side: number) => Node;

/** A page of things by name: all of them side by side, or the chosen one by itself. */
export const shelf = (title: string, names: readonly string[], make: Make): Section =>
  section(title, (name) => (name ? alone(name, make) : together(names, make)), names);

const alone = (name: string, make: Make): Node =>
  node('alone', {}, [
    make(name, 1800),
    label('name', { text: name, y: 760, width: 900, height: 60, fit: 'shrink' }),
  ]);

function together(names: readonly string[], make: Make): Node {
  const caption = {
    size: 18,
    y: -92,
    width: cell.width - 8,
    height: 24,
    color: faint,
    fit: 'shrink',
  } as const;
  const cells = names.map((name) => {
    const thing = make(name, 150);
    thing.y += 17;
    return node('cell', cell, [thing, label('name', { text: name, ...caption })]);
  });
  const grid = part(Layout, { kind: 'grid', gapX: 6, gapY: 6, resize: true });
  return scrollView('list', { width: 940, height: 1660, content: { with: [grid] } }, cells);
}

/** Half the height of the tallest screen. */
const farthest = 1043;

/** Puts a thing into a holder, small enough for a square. What goes on for many screens is cut. */
export function fitted(thing: Node, side: number): Node {
  const far = reach(thing);
  const scale = Math.min(1, side / 2 / (Math.min(far, farthest) || 1));
  const frame = { width: 960, height: 2 * farthest, with: [part(Mask)] };
  return node('fitted', { scale, ...(far > farthest && frame) }, [thing]);
}

/** How far a thing's pictures reach from its middle. */
function reach(thing: Node): number {
  let most = Math.max(thing.width, thing.height) / 2;
  for (const { node } of thing.getComponentsInChildren(Sprite)) {
    const { x, y, width, height } = node.worldBox;
    most = Math.max(most, -x, -y, x + width, y + height);
  }
  return most;
}
