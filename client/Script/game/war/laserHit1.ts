import { Component, register } from 'engine';

/** Keeps its node at the far end of the beam that it is a child of: a beam is as wide as it reaches. */
export class laserHit1 extends Component {
  override update(): void {
    const { node } = this;
    if (node.parent && node.x !== node.parent.width) node.x = node.parent.width;
  }
}

register('laserHit1', laserHit1);
