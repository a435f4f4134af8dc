import { Align, director, node, type Node, part, type Touch } from 'engine';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { BtnTouchSwallow } from 'client/Script/game/util/BtnTouchSwallow';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battle } from 'client/Script/game/war/Battle';

const topmost = 32767;
/** Taps so near to each other, in milliseconds and in space, are one double tap. */
const doubleTap = { time: 350, reach: 80 };

/** Finds the taps that are left over from a double tap: the first one has changed the screens below them. */
function findLeftovers(): (touch: Touch) => boolean {
  let first = { x: 0, y: 0, time: 0, changes: 0 };
  return ({ x, y }) => {
    const time = director.clock.now();
    const changes = UIMgr.ins.opened + UIMgr.ins.closed;
    const isNear = Math.hypot(x - first.x, y - first.y) < doubleTap.reach;
    if (!isNear || Math.abs(time - first.time) > doubleTap.time) first = { x, y, time, changes };
    return changes !== first.changes;
  };
}

/** Lies over all screens, shows where they are touched, and keeps the leftovers of double taps from them. */
export function makeTouchLayer(canvas: Node): Node {
  const touched = new BtnTouchSwallow();
  const fill = part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  const layer = node('upTouch', { zIndex: topmost, unpaused: true, with: [fill, touched] });
  const isLeftover = findLeftovers();
  const openedBefore = new WeakMap<Touch, number>();
  touched.setCallback((touch) => {
    if (battle.runing) return;
    if (isLeftover(touch)) touch.passes = false;
    openedBefore.set(touch, UIMgr.ins.opened);
    ResUtil.playEffect('interface_click', layer, true, layer.toLocal(touch));
  });
  // Two fingers on two buttons would open two screens at once: the first finger counts.
  layer.on('touchend', (touch: Touch) => {
    const { opened } = UIMgr.ins;
    if ((openedBefore.get(touch) ?? opened) !== opened) touch.claim(layer);
  });
  return canvas.add(layer);
}
