/*
 * Turns `at` into an `Align` placed before the components of `with`; other props pass through.
 */
import { Align, node, type Node, part, type Props } from 'engine';

/** A node that holds others. */
export function group(
  name: string,
  { at, with: more = [], ...props }: Props,
  children: readonly (Node | null)[] = [],
): Node {
  return node(name, { ...props, with: at ? [part(Align, at), ...more] : more }, children);
}
