import { GameEvent } from '../GameEvent';
import { RedDotLogic } from '../RedDotLogic';
import { RedDotMgr } from '../RedDotMgr';

type Checks = Record<string, (() => unknown) | undefined>;

/** A place for a red dot. A leaf counts 1 while its check passes, any other node what lies below it. */
export class RedDotTreeNode {
  dotNum = 0;
  /** The node's key in the tree. */
  path = '';
  parentArr: RedDotTreeNode[] = [];
  childArr: RedDotTreeNode[] = [];
  /** The event that tells a new count. */
  name = '';
  /** The operation of `RedDotLogic` that decides a leaf. */
  dotLogicName = '';

  constructor(path: string, parentPath?: string | null, dotLogicName?: string | null) {
    this.path = this.name = path;
    this.dotLogicName = dotLogicName || path;
    const parent = parentPath ? RedDotMgr.ins.GetNode(parentPath) : null;
    parent?.addChild(this);
    this.addParent(parent);
  }

  addParent(node?: RedDotTreeNode | null): void {
    if (node) this.parentArr.push(node);
  }
  addChild(node?: RedDotTreeNode | null): void {
    if (node) this.childArr.push(node);
  }
  getParentArr = (): RedDotTreeNode[] => this.parentArr;
  getLastParent = (): RedDotTreeNode | null => this.parentArr.at(-1) ?? null;
  getChildArr = (): RedDotTreeNode[] => this.childArr;
  isLastNode = (): boolean => !this.childArr.length;

  /** Counts anew, from the leaves up to here, and tells each count. */
  reFashRedDot(): void {
    this.cleanDot();
    if (!this.isLastNode()) for (const child of this.childArr) child.reFashRedDot();
    else if ((RedDotLogic as unknown as Checks)[this.dotLogicName]?.call(RedDotLogic)) this.addDotNum();
    GameEvent.emit(this.name, this.dotNum);
  }

  /** One more here, and in all that lies above. */
  addDotNum(): void {
    this.dotNum++;
    for (const parent of this.parentArr) parent.addDotNum();
  }

  reduceDotNum(count: number): void {
    this.dotNum = Math.max(0, this.dotNum - count);
    for (const parent of this.parentArr) parent.reduceDotNum(count);
  }

  cleanDot(): void {
    this.dotNum = 0;
  }
  resetDot(): void {
    this.cleanDot();
  }
  cleanAllDot(): void {
    this.cleanDot();
    for (const child of this.childArr) child.cleanAllDot();
  }

  getDotNum = (): number => this.dotNum;
  hasDot = (): boolean => this.dotNum > 0;
}
