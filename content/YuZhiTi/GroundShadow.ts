import { Component, type Node, register, vec } from 'engine';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { toSpace, worldPlace } from 'client/Script/game/war/places';

/** Where the light of the battle throws it. */
const [right, down] = [64, 108];

const place = vec();

/** A plane's shadow far down on the ground. It lies in a layer below all that flies, and follows the plane. */
export class GroundShadow extends Component {
  shadow: Node | null = null;

  override onEnable(): void {
    const layer = liveScreen('GameUI')?.node.find('shadow');
    if (this.shadow?.valid) layer?.add(this.shadow);
    this.update();
  }

  override onDisable(): void {
    if (this.shadow?.valid) this.shadow.detach();
  }

  override onDestroy(): void {
    this.shadow?.destroy();
  }

  override update(): void {
    const { shadow, node } = this;
    if (!shadow?.parent) return;
    worldPlace(node, place);
    place.x += right;
    place.y -= down;
    shadow.setPosition(toSpace(shadow.parent, place));
    shadow.angle = node.angle;
  }
}

register('GroundShadow', GroundShadow);
