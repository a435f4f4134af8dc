import { Component, type Node, ProgressBar, register, Sprite } from 'engine';
import { battleScreen } from 'client/Script/game/war/battleScreen';

/** Below which share of its health a plane is in need, and in danger. */
const [half, quarter] = [0.5, 0.25];
/** How strong the edges of the screen glow then, and how fast they breathe. */
const [faint, breath] = [95, 3.6];

/** Warns before the plane falls: its bar turns yellow and then red, and the screen's edges with it. */
export class Danger extends Component {
  private rim: Node | null = null;
  private bar: Sprite | null = null;
  private seconds = 0;

  override start(): void {
    this.rim = battleScreen()?.node.find('rim') ?? null;
    this.bar = this.node.find('bar')?.getComponent(Sprite) ?? null;
  }

  override update(dt: number): void {
    const { progress } = this.getComponent(ProgressBar)!;
    const color = progress <= quarter ? 'red' : progress <= half ? 'orange' : 'green';
    const picture = `YuZhiTi/bar/${color}`;
    if (this.bar && this.bar.picture !== picture) this.bar.picture = picture;
    const isNear = progress <= quarter && progress > 0;
    this.seconds = isNear ? this.seconds + dt : 0;
    // After a victory both fade.
    const shown = this.node.opacity / 255;
    const glow = isNear ? Math.round(faint * shown * (1 - 0.4 * Math.cos(this.seconds * breath))) : 0;
    if (this.rim && this.rim.opacity !== glow) this.rim.opacity = glow;
  }
}

register('Danger', Danger);
