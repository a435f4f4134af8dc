import type { Node, Prefab } from 'engine';
import { NodePool } from './pool/NodePool';

/** What a prefab gives; nothing, where there may be none. */
type Made<P> = P extends Prefab ? Node : null;

/** Keeps nodes for their next use, by the name of their prefab: screens, cells, toasts, effects, battle objects. */
export class PoolMgr {
  private static instance: PoolMgr | null = null;
  static get ins(): PoolMgr {
    return (this.instance ??= new PoolMgr());
  }

  _dictPool = new Map<string, NodePool>();
  /** Keys of the pools that are emptied between battles. */
  gameUsePool: string[] = [];

  /** A node from the pool, or a new one. `name` is the pool's key, which the node doesn't learn. */
  static get<P extends Prefab | null | undefined>(
    prefab: P,
    parent?: Node | null,
    name?: string | null,
    active = true,
  ): Made<P> {
    if (!prefab) return null as Made<P>;
    const node = this.ins.pool(name || prefab.name).take() ?? prefab.create();
    if (parent) attach(node, parent);
    node.active = active;
    return node as Made<P>;
  }

  static getNode<P extends Prefab | null | undefined>(prefab: P, parent?: Node | null): Made<P> {
    return this.get(prefab, parent);
  }

  static put(node: Node | null | undefined, name?: string | null): void {
    if (node?.valid) this.ins.pool(name || node.name).put(node);
  }

  /** As `put`, for what belongs to a battle. */
  static gamePut(node: Node | null | undefined, name?: string | null): void {
    const key = name || node?.name;
    if (!key) return;
    const { gameUsePool } = this.ins;
    if (!gameUsePool.includes(key)) gameUsePool.push(key);
    this.put(node, key);
  }

  static clearGamePool(): void {
    for (const key of this.ins.gameUsePool) this.ins.clearPool(key);
  }

  /** A closed screen, ready to open again. */
  static getUINode(name: string): Node | null {
    const node = this.ins.pool(name).take();
    if (node) node.active = true;
    return node;
  }

  static preloadPool(key: string, prefab: Prefab, count: number): void {
    const pool = this.ins.pool(key);
    for (let i = 0; i < count; i++) pool.put(prefab.create());
  }

  clearPool(key: string): void {
    this._dictPool.get(key)?.clear();
  }

  clearAllPools(): void {
    for (const pool of this._dictPool.values()) pool.clear();
  }

  private pool(key: string): NodePool {
    let pool = this._dictPool.get(key);
    if (!pool) this._dictPool.set(key, (pool = new NodePool()));
    return pool;
  }
}

function attach(node: Node, parent: Node): void {
  if (!parent.valid) {
    console.warn(`${node.name} stays outside the scene: ${parent.name} has been destroyed`);
    return;
  }
  try {
    parent.add(node);
  } catch (error) {
    console.error(`${node.name} can't be put under ${parent.name}`, error);
  }
}
