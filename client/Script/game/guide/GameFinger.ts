import { Component, register } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';

/** A finger that points at a button. Its animation does the rest. */
export class GameFinger extends Component {
  recycleFinger(): void {
    const { node } = this;
    // Who used it may have mirrored, turned or hidden it.
    node.scale = 1;
    node.angle = 0;
    node.opacity = 255;
    node.detach();
    PoolMgr.put(node);
  }
}

register('GameFinger', GameFinger);
