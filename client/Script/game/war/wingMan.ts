/*
 * Builds a companion from a playerPlaneInfo: its numbers are copied, an emitter is hung on its
 * node, and the guns found there are armed. initPlayer has to come before start, because start
 * takes the emitter and gun IDs from the plane held at that moment.
 */
import { Component, type Point, register } from 'engine';
import { armGuns, createEmitter, shareOf } from './armGuns';
import { Gun } from './Gun';
import { playerPlaneInfo } from './playerPlaneInfo';
import { battle } from './Battle';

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
    // An attack of 0 or none counts as 1, so shareOf never gets a 0 from here.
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
    if (!gunID) return console.warn('A wing man has no guns, planeID = ', this.planeID);
    if (!emitterID) return console.warn('[initEmitter]:on find emitter res planeID = ', this.planeID);
    const emitter = createEmitter(String(emitterID));
    if (!emitter) return console.warn('[initEmitter]: node fail ', emitterID);
    this.node.add(emitter);
    // The search covers this node's children, so the emitter must have been added first or its
    // guns would be missed.
    this.guns = this.node.getComponentsInChildren(Gun);
    armGuns(emitter, this.guns, gunID, {
      // They are the player's guns: so are their shots.
      plane: battle.player!,
      attack: shareOf(this.atk),
    });
  }

  /** Goes at once to a place of the world. */
  walk_to(place: Point): void {
    const { parent } = this.node;
    if (!parent) return;
    this.walking = true;
    // The position is relative to the parent, so the world place is converted first. Without a
    // parent nothing changes, not even walking.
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
