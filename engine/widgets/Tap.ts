import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** Says what to call when a widget is used. The operation gets what the widget hands over, then `text`. */
export interface Tap {
  /** Without it: the nearest node up from the widget that has the component and the operation. */
  node?: Node | null;
  /** Registered name; without it, any component that has the operation. */
  component?: string;
  operation: string;
  text?: string;
}

type Operation = (...args: unknown[]) => unknown;

function findOn(node: Node, tap: Tap): [Component, Operation] | null {
  const candidates = tap.component ? [node.getComponent(tap.component)] : node.components;
  for (const component of candidates) {
    const operation = (component as unknown as Record<string, unknown> | null)?.[tap.operation];
    if (typeof operation === 'function') return [component!, operation as Operation];
  }
  return null;
}

/** Calls a record's operation. A missing node, component or operation does nothing. */
export function runTap(tap: Tap, from: Node | null, ...args: unknown[]): void {
  if (tap.node && !tap.node.valid) return;
  for (let at = tap.node ?? from; at; at = tap.node ? null : at.parent) {
    const found = findOn(at, tap);
    if (found) return void found[1].call(found[0], ...args, tap.text ?? '');
  }
}

export function runTaps(taps: readonly Tap[], from: Node | null, ...args: unknown[]): void {
  for (const tap of [...taps]) runTap(tap, from, ...args);
}
