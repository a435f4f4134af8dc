import { Align, node, type Node, part } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { BtnTouchSwallow } from 'client/Script/game/util/BtnTouchSwallow';
import { ResUtil } from 'client/Script/game/util/ResUtil';

const topmost = 32767;

/** Lies over all screens and shows where they are touched. */
export function makeTouchLayer(canvas: Node): Node {
  const touched = new BtnTouchSwallow();
  const fill = part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  const layer = node('upTouch', { zIndex: topmost, with: [fill, touched] });
  touched.setCallback((touch) => {
    if (!GameMgr.ins.runing) ResUtil.playEffect('interface_click', layer, true, layer.toLocal(touch));
  });
  return canvas.add(layer);
}
