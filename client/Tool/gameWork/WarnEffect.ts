import { Component, type Node, register } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';

/** Keeps a gun's warning on the gun until the warning has ended or the gun is gone. */
export class WarnEffect extends Component {
  /** Degrees, on top of the plane's own. */
  defAngle = 0;
  followNode: Node | null = null;
  planeNode: Node | null = null;

  setWarnEffect(followNode: Node | null, defAngle: number, planeNode: Node | null): void {
    this.followNode = followNode;
    this.defAngle = defAngle;
    this.planeNode = planeNode;
    this.followPlane();
    // Once a frame, after all updates, when the plane stands in its new place.
    this.schedule(this.followPlane);
  }

  followPlane(): void {
    const { node, followNode, planeNode } = this;
    if (!node.parent || !followNode?.valid) return;
    node.setPosition(node.parent.toLocal(followNode.worldPosition));
    node.angle = this.defAngle + (planeNode?.angle ?? 0);
  }

  override update(): void {
    if (!this.followNode || this.followNode.valid) return;
    const { node } = this;
    this.destroy();
    PoolMgr.gamePut(node);
  }
}

register('WarnEffect', WarnEffect);
