import { Component, type Point, register } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { mul } from 'client/Tool/define/decimals';
import GunExcel from 'client/Script/data/GunExcel';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { emitterShoot } from './emitterShoot';
import { Gun } from './Gun';
import { Player } from './Player';
import { playerPlaneInfo } from './playerPlaneInfo';

/** Flies with the player's plane and shoots with it. Nothing can hit it. */
export class wingMan extends Component {
  plane = new playerPlaneInfo();
  hp = 0;
  MaxHP = 0;
  atk = 0;
  planeID = 0;
  guns: Gun[] = [];
  isdie = false;
  walking = false;

  initPlayer(info: playerPlaneInfo): void {
    this.plane = info;
    this.MaxHP = this.hp = info.hp;
    this.atk = info.atk || 1;
    this.planeID = info.planeID;
  }

  override start(): void {
    this.initEmitter();
  }

  initEmitter(
    emitterID: string | number = this.plane.emitterID,
    gunID: string | number = this.plane.gunID,
  ): void {
    const name = String(emitterID || '');
    const ids = fastStringSplit(gunID, ';');
    if (!ids.length) return console.warn('A wing man has no guns, planeID = ', this.planeID);
    if (!name) return console.warn('[initEmitter]:on find emitter res planeID = ', this.planeID);
    const emitter = ResUtil.createNodeThroughAsset(abBundleNameEnum.Prefab, `emitter/${name}`);
    if (!emitter) return console.warn('[initEmitter]: node fail ', name);
    this.node.add(emitter);
    const shooter = emitter.getComponent(emitterShoot) ?? emitter.addComponent(emitterShoot);
    this.guns = this.node.getComponentsInChildren(Gun);
    // Either list may be the longer one.
    this.guns.slice(0, ids.length).forEach((gun, i) => this.arm(gun, ids[i], shooter));
  }

  private arm(gun: Gun, gunID: string, shooter: emitterShoot): void {
    const power = GunExcel.gun[gunID]?.power ?? 0;
    gun.setPlane({
      // They are the player's guns: so are their shots.
      plane: Player.inst!,
      gunID,
      atk: Math.floor(mul(this.atk, power / 10000)) || 1,
      isBossGun: false,
      laserbulletParent: this.node,
      nextFireAtk: this.atk,
    });
    shooter.addGun(gun);
  }

  /** Goes at once to a place of the world. */
  walk_to(place: Point): void {
    const { parent } = this.node;
    if (!parent) return;
    this.walking = true;
    this.node.setPosition(parent.toLocal(place));
  }

  stop_walk(): void {
    this.walking = false;
  }

  removeMySelf(): void {
    this.node.detach();
    this.node.destroy();
  }
}

register('wingMan', wingMan);
