import { RedPathEnum } from './RedDotLogic';
import { RedDotTreeNode } from './redDot/RedDotTreeNode';
import { leavesBelow, tree } from './redDot/tree';

/** Counts the red dots. Each new count travels on the event bus under the name of its path. */
export class RedDotMgr {
  static _instance: RedDotMgr | null = null;
  static get ins(): RedDotMgr {
    return (this._instance ??= new RedDotMgr());
  }

  /** By event name. There is none before the player has come into the game. */
  allPointMap: Map<string, RedDotTreeNode> | null = null;
  Root: RedDotTreeNode | null = null;
  allLastPointList: RedDotTreeNode[] = [];

  /** The name of a path's event, and its key in the tree. */
  static getRDName(path: RedPathEnum): string {
    return `rd_${path}`;
  }

  /** Builds the tree if need be, and counts everything. */
  initRedDotMgr(): void {
    if (this.allPointMap) return this.reFashAllRedDot();
    const name = RedDotMgr.getRDName(RedPathEnum.Root);
    this.allPointMap = new Map();
    this.Root = new RedDotTreeNode(name);
    this.allPointMap.set(name, this.Root);
    this.initNodeTree();
  }

  initNodeTree(): void {
    for (const [path, above] of tree) this.addTree(path, above, RedPathEnum[path]);
    this.initLastNodeTree();
  }

  initLastNodeTree(): void {
    for (const path of leavesBelow(RedPathEnum.Root)) this.addLastNodeTree(path);
    this.reFashAllRedDot();
  }

  addTree(path: RedPathEnum, above: RedPathEnum, dotLogicName?: string): void {
    const name = RedDotMgr.getRDName(path);
    this.allPointMap?.set(name, new RedDotTreeNode(name, RedDotMgr.getRDName(above), dotLogicName));
  }

  addLastNodeTree(path: RedPathEnum): void {
    const node = this.GetNode(RedDotMgr.getRDName(path));
    if (node) this.allLastPointList.push(node);
  }

  GetNode(name: string): RedDotTreeNode | null {
    if (!name) return null;
    const node = this.allPointMap?.get(name);
    if (!node) console.warn('There is no place for a red dot called', name);
    return node ?? null;
  }

  reFashAllRedDot(): void {
    this.Root?.reFashRedDot();
  }

  getAllRedNum(): number | undefined {
    return this.Root?.getDotNum();
  }

  /** Counts what lies below a path anew; the counts above it follow in silence. */
  reFashPathRedDot(path: RedPathEnum): number | undefined {
    const node = this.allPointMap?.get(RedDotMgr.getRDName(path));
    node?.reduceDotNum(node.getDotNum());
    node?.reFashRedDot();
    return node?.getDotNum();
  }

  /** As `reFashPathRedDot`; whether the path shows a dot now. */
  reFashPathRedDotIsShow(path: RedPathEnum): boolean | undefined {
    const count = this.reFashPathRedDot(path);
    return count === undefined ? undefined : count > 0;
  }

  isShow(name: string): boolean {
    return this.getRedNum(name) > 0;
  }

  getRedNum(name: string): number {
    return this.allPointMap?.get(name)?.getDotNum() ?? 0;
  }
}
