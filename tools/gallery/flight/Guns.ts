import { Component, type Node, part, Sprite, sprite } from 'engine';
import { Bullet } from './Bullet';

/** Fires from the node that it lies on. Bullets that have done their work are used again. */
export class Guns extends Component {
  /** Where the bullets fly: as large as the sky, and below the planes. */
  shots!: Node;
  picture = 'YuZhiTi/bullet/bullet_normal_2_1';
  /** Seconds between two volleys. */
  interval = 0.05;
  /** Where the muzzles are, from the middle of the plane. */
  muzzles = [-60, -30, 0, 30, 60];

  private readonly spare: Node[] = [];

  override start(): void {
    this.schedule(this.fire, this.interval);
  }

  private fire(): void {
    const { node, shots, spare } = this;
    for (const x of this.muzzles) {
      const bullet = spare.pop() ?? this.make();
      bullet.getComponent(Sprite)!.picture = this.picture;
      bullet.setPosition(node.x + x, node.y + 70);
      shots.add(bullet);
    }
  }

  private make(): Node {
    const bullet = part(Bullet, { spent: () => this.takeBack(bullet.node) });
    return sprite('bullet', { with: [bullet] });
  }

  private takeBack(bullet: Node): void {
    bullet.detach(false);
    this.spare.push(bullet);
  }
}
