import { Sprite } from 'engine';
import CommonRes from 'client/Script/data/CommonRes';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';

/** Over the plane rises the picture of what it has used or caught, below all that comes at it. */
export function showSign(picture: string): void {
  const layer = battleScreen()?.bullet;
  const sign = layer && ResUtil.playEffect(CommonRes.res.skill_sign.path, layer)?.find('sign');
  if (sign) sign.getComponent(Sprite)!.picture = picture;
}
