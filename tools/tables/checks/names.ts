import type { Node, Prefab, Tap } from 'engine';
import { resPkg, resPkg_screenLogo } from 'client/Script/data/GameConfig';
import { bundle as early } from 'content/resources';
import { bundle as later } from 'content/YuZhiTi';

/** Screens that the game never loads: they can't be opened. */
export function screens(): string[] {
  const loaded = [resPkg, resPkg_screenLogo].flatMap(({ YuZhiTi }) => YuZhiTi.urls);
  return later.list!('UI', 'prefab')
    .filter((path) => !loaded.includes(path))
    .map((path) => `${path} is in no package of GameConfig`);
}

const withAllBelow = (node: Node): Node[] => [node, ...node.children.flatMap(withAllBelow)];
const isTap = (value: unknown): value is Tap => typeof (value as Tap | null)?.operation === 'string';

/** Whether a component from the node upwards has the operation. */
function isHeard({ operation }: Tap, from: Node): boolean {
  for (let at: Node | null = from; at; at = at.parent) {
    if (at.components.some((one) => typeof Reflect.get(one, operation) === 'function')) return true;
  }
  return false;
}

/** Taps on screens and cells that call nothing. */
export function taps(): string[] {
  const findings: string[] = [];
  for (const bundle of [early, later]) {
    for (const path of [...bundle.list!('UI', 'prefab'), ...bundle.list!('item', 'prefab')]) {
      for (const node of withAllBelow((bundle.get(path, 'prefab') as Prefab).create())) {
        const records = node.components.flatMap((one) => Object.values(one).flat()).filter(isTap);
        for (const tap of records) {
          if (!isHeard(tap, tap.node ?? node)) findings.push(`${path}: ${node.name} calls ${tap.operation}`);
        }
      }
    }
  }
  return findings;
}
