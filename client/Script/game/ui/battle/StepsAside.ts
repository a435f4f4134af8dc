import { Component, register } from 'engine';
import { battleScreen } from 'client/Script/game/war/battleScreen';

/** Fades while the player's plane is near: enemies and shots must not hide behind a button. */
export class StepsAside extends Component {
  private readonly near = 230;
  private readonly faint = 70;

  override update(dt: number): void {
    const { node } = this;
    const plane = battleScreen()?.player;
    if (!plane) return;
    const place = node.parent!.toLocal(plane.worldPosition);
    const isNear = Math.hypot(place.x - node.x, place.y - node.y) < this.near;
    const way = 1000 * dt;
    node.opacity = isNear ? Math.max(this.faint, node.opacity - way) : Math.min(255, node.opacity + way);
  }
}

register('StepsAside', StepsAside);
