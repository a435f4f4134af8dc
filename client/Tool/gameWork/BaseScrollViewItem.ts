import { type Node, type Point, register } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/**
 * The base of list cells. A cell shows an entry in `refresh`, also when it shows it already, and goes back to its
 * pool in `remove`.
 */
export class BaseScrollViewItem extends NodeHelper {
  _allChildPos: Record<string, Required<Point>> | null = {};
  _allChild: Node[] | null = [];

  /** Notes the children and their places, for `_reback`. */
  recordChildren(): void {
    this._allChild = [...this.node.children];
    this._allChildPos = Object.fromEntries(this._allChild.map(({ name, position }) => [name, position]));
  }

  /** Puts the noted children back under the cell. */
  _reback(): void {
    for (const child of this._allChild ?? []) {
      if (!child.valid) continue;
      this.node.add(child);
      child.setPosition(this._allChildPos![child.name]);
    }
  }

  /** For subclasses. */
  _setback(): void {}

  /** For subclasses: the last step of a `refresh`. */
  _setbackAll(): void {}

  remove(): void {
    this._reback();
    PoolMgr.put(this.node);
  }

  override onDestroy(): void {
    if (this.node.valid) this._reback();
    else for (const child of this._allChild ?? []) child.destroy();
    this._allChild = null;
    this._allChildPos = null;
  }
}

register('BaseScrollViewItem', BaseScrollViewItem);
