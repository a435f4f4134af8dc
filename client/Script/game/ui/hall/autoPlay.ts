import { type Node, register, type Skeleton, type SkeletonData, tween } from 'engine';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

const home = () => liveScreen('HomeUI');

/** The scene above the idle chest: the player's plane meets an enemy. The clip on its node calls the operations. */
export class autoPlay extends NodeHelper {
  /** The enemy's model, and those that it takes in turn. */
  spine!: Skeleton;
  splist: SkeletonData[] = [];
  spIndex = 0;

  private enemy!: Node;

  override start(): void {
    this.enemy = this.at('enemy/plane1');
  }

  /** Another enemy; the first of the list is the one that the scene begins with. */
  playSpine(): void {
    const { spine, splist } = this;
    if (this.spIndex >= splist.length - 1) this.spIndex = 0;
    const next = splist[++this.spIndex];
    if (next) spine.data = next;
    spine.set(0, 'idle', true);
  }

  /** Coins fly into the chest, by default from the enemy. */
  flyGold(x = this.enemy.x, y = this.enemy.y): void {
    home()?.chest.playGoldFly(x, y);
  }

  /** How fast the sea below passes. */
  get pace(): number {
    return Math.abs(home()?.bgmove?.velocity.y ?? 0);
  }
  set pace(speed: number) {
    home()?.bgmove?.setSpeed(speed);
  }

  changeBgSpeed(duration: number, speed: number): void {
    if (home()?.bgmove) tween<autoPlay>(this).to(duration, { pace: speed }).start();
  }
}

register('autoPlay', autoPlay);
