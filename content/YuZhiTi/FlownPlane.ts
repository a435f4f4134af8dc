import { Component, node, type Node, type Props, register, Skeleton } from 'engine';
import { AlgoMath } from 'client/Script/AlgoMath';
import { showPlane } from 'client/Script/game/util/showAsset';

/** Shows the plane that the player flies now. */
export class FlownPlane extends Component {
  override onEnable(): void {
    showPlane(this.getComponent(Skeleton)!, AlgoMath.getDrivePlaneId());
  }
}

register('FlownPlane', FlownPlane);

/** Drawn for battle, in fine detail: some 150 wide at scale 1. */
export const flownPlane = (name: string, { with: more = [], ...props }: Props = {}): Node =>
  node(name, { ...props, with: [new Skeleton(), new FlownPlane(), ...more] });
