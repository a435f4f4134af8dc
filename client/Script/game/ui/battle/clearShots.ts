/*
 * Goes through the bullets under the bullet layer and replaces those of enemies with an effect in
 * effectTop, leaving other bullets alone.
 */
import { vec } from 'engine';
import CommonRes from 'client/Script/data/CommonRes';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { Bullet, BulletDieEnum } from 'client/Script/game/war/Bullet';
import { placeIn } from 'client/Script/game/war/places';
import type { GameUI } from '../GameUI';

const place = vec();

/** The shots of enemies go out where they are. */
export function clearShots({ bullet, effectTop }: GameUI): void {
  for (const shot of bullet.getComponentsInChildren(Bullet)) {
    if (!shot.isEnemys) continue;
    // Comes before death, while the shot's node can still tell its place.
    ResUtil.playEffect(CommonRes.res.shot_out.path, effectTop, true, placeIn(effectTop, shot.node, place));
    shot.death(BulletDieEnum.outSide);
  }
}
