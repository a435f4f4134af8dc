import { Component, Node, type Point, register } from 'engine';
import { launcher } from 'client/Script/launch/launcher';
import type { GameFinger } from 'client/Script/game/guide/GameFinger';
import { GameEventEnum, GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { GameEvent } from './GameEvent';
import { PoolMgr } from './PoolMgr';

/** The hints outside the beginner guide. */
export enum FingerGuideEnum {
  guide_btn = 'guide_btn',
  guide_task_daily = 'guide_task_daily',
  guide_game_useSkill = 'guide_game_useSkill',
}

const prefabName = 'GameFinger';

/** Shows fingers that point at buttons: one for each hint. */
export class FingerMgr extends Component {
  static ins: FingerMgr;

  /** Holds the fingers that have no parent of their own. */
  fingerNode: Node | null = null;
  allFingerList: { name: string; node: Node }[] = [];

  override onLoad(): void {
    if (FingerMgr.ins?.valid) this.destroy();
    else FingerMgr.ins = this;
  }

  override start(): void {
    GameEvent.on(GameEventEnum.fingerClose, this.closeAllFinger, this);
  }

  override onDestroy(): void {
    if (FingerMgr.ins !== this) return;
    FingerMgr.ins = null as unknown as FingerMgr;
    GameEvent.remove(GameEventEnum.fingerClose);
  }

  /** Shows the finger of a hint, or moves it. The position is the parent's; without a parent, the world's. */
  addFinger(name: string, position?: Point | null, parent?: Node | null): Node | null {
    const layer = this.fingerNode?.valid ? this.fingerNode : (this.fingerNode = makeLayer());
    this.forgetDead();
    let node = this.find(name)?.node;
    if (!node) {
      const prefab = prefabOf(prefabName);
      if (!prefab) return null;
      node = PoolMgr.get(prefab, parent ?? layer);
      this.allFingerList.push({ name, node });
    } else if (parent && node.parent !== parent) {
      parent.add(node);
    }
    if (position) node.setPosition(parent ? position : node.parent!.toLocal(position));
    return node;
  }

  removeFinger(name: string): void {
    const finger = this.find(name);
    if (!finger) return;
    this.allFingerList.splice(this.allFingerList.indexOf(finger), 1);
    recycle(finger.node);
  }

  hideFinger(name: string): void {
    const finger = this.find(name);
    if (finger) finger.node.active = false;
  }

  /** Whether the hint has no finger. */
  checkIsAddFinish(name: string): boolean {
    this.forgetDead();
    return !this.find(name);
  }

  closeAllFinger(): void {
    for (const { node } of this.allFingerList.splice(0)) recycle(node);
  }

  private find(name: string) {
    return this.allFingerList.find((finger) => finger.name === name);
  }

  /** A finger dies with the button that carries it. */
  private forgetDead(): void {
    this.allFingerList = this.allFingerList.filter(({ node }) => node.valid);
  }
}

function makeLayer(): Node {
  const layer = new Node('fingerNode');
  layer.zIndex = GamesUIFloorEnum.UIFLOOR_FOUR;
  return launcher().node.add(layer);
}

function recycle(node: Node): void {
  if (node.valid) node.getComponent<GameFinger>(prefabName)?.recycleFinger();
}

register('FingerMgr', FingerMgr);
