import { Component, degrees, pictures, register, Sprite } from 'engine';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { hasPlainForm } from 'content/equipmentShots';
import { qualityOf, sizes } from 'content/quality';

const nowhere = { x: 0, y: 0 };

/** The player's shot as a stream of links: it hangs between the first one and the muzzle until it is whole. */
export class Tracer extends Component {
  /** The bullet's name in its table. */
  shot = '';
  /** How long the stream may be. */
  reach = 0;

  private sprite: Sprite | null = null;
  /** Of the weapon for which it is dressed. */
  private quality = -1;
  /** The way that it has flown when all of it shows. */
  private length = 0;
  private isSingle = false;
  private isWhole = false;
  private isFresh = false;
  private readonly muzzle = { x: 0, y: 0 };

  override onEnable(): void {
    const quality = qualityOf(this.shot);
    if (quality !== this.quality) this.dress(quality);
    this.isWhole = this.isSingle;
    this.isFresh = true;
    this.node.angle = -90;
    this.node.scaleX = sizes[quality];
    this.sprite!.fill = Number(this.isWhole);
  }

  private dress(quality: number): void {
    const { node, shot } = this;
    const isPlain = quality > 0 && quality < 3 && hasPlainForm(shot);
    const picture = `YuZhiTi/bullet/${shot}${isPlain ? '_plain' : ''}`;
    const sprite = (this.sprite ??= this.getComponent(Sprite)!);
    sprite.picture = picture;
    sprite.fillFrom = 'top';
    const link = pictures.find(picture)?.height ?? 1;
    const links = Math.max(1, Math.round(this.reach / link));
    node.height = link * links;
    node.anchorY = 1 - 0.5 / links;
    this.length = link * (links - 0.5);
    this.isSingle = links === 1;
    this.quality = quality;
  }

  override update(): void {
    if (this.isWhole) return;
    const { node, muzzle, length } = this;
    const bullet = node.parent!;
    const plane = battleScreen()?.player ?? nowhere;
    if (this.isFresh) {
      muzzle.x = bullet.x - plane.x;
      muzzle.y = bullet.y - plane.y;
      this.isFresh = false;
      return;
    }
    const x = bullet.x - muzzle.x - plane.x;
    const y = bullet.y - muzzle.y - plane.y;
    const way = Math.sqrt(x * x + y * y);
    // The battle stands still: what has not set out yet has no direction, either.
    if (!way) return;
    this.isWhole = way >= length;
    this.sprite!.fill = (way + node.height - length) / node.height;
    node.angle = degrees(Math.atan2(y, x)) - bullet.angle - 90;
  }
}

register('Tracer', Tracer);
