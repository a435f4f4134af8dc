import { Component, type Node, register, Sprite } from 'engine';

/** A boss's shadow on the ground: without its wings, another one. */
export class BareShadow extends Component {
  wings: (Node | null)[] = [];
  picture = '';

  override update(): void {
    const shadow = this.getComponent(Sprite)!;
    if (shadow.picture !== this.picture && this.wings.every((wing) => wing?.opacity === 0)) {
      shadow.picture = this.picture;
    }
  }
}

register('BareShadow', BareShadow);
