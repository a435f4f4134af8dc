import { node, type Node, part, type Props } from 'engine';
import type { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { RedDotNode } from 'client/Script/game/manager/RedDotNode';
import { redDot } from 'content/kit';

/** A red dot that shows by itself while something waits at a place. */
export function waitingDot(name: string, path: RedPathEnum, place: Props = {}): Node {
  const dot = redDot('dot', { active: false });
  return node(name, { ...place, with: [part(RedDotNode, { rdNode: dot, EventTypeName: path })] }, [dot]);
}
