/*
 * Builds the hangar, where equipment and planes share one screen. One plane figure is made first
 * and handed to both panels, and the equipment panel is handed on to its filters, which stand in
 * another group. Two tabs lead to the panels, and each panel has a clip that pops up its parts in
 * turn. Both groups hang from the screen's top edge and take their heights from `lower`.
 */
import {
  Align,
  Animation,
  button,
  type Clip,
  type Node,
  node,
  part,
  prefab,
  rect,
  Skeleton,
  sprite,
  ToggleGroup,
} from 'engine';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { EquipUI } from 'client/Script/game/ui/EquipUI';
import { toggleImg } from 'client/Script/game/util/toggleImg';
import { group, hangarBackdrop, iconSprite, kit, squareButton, tabs } from 'content/kit';
import { equipPanel, filters, slotNames } from './hangar/equipPanel';
import { lower } from './hangar/layout';
import { planePanel, planeParts } from './hangar/planePanel';
import { waitingDot } from './redDots';
import { skillTip } from './skillTip';

const covers = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** The parts pop up one after the other. */
function entry(name: string, panel: string, parts: readonly string[]): Clip {
  // Part `i` waits `i` * 0.03 seconds and then needs 0.28. With ten parts the last one starts at
  // 0.27 and is done at 0.55, just inside the clip's 0.58.
  const step = 0.03;
  return {
    name,
    length: 0.28 + step * parts.length,
    tracks: parts.flatMap((part, i) => {
      // Paths start at the root, which carries the animation, so the group `top`, the panels and
      // their parts must keep these names. In here `part` is a name, not the engine's function.
      const [path, from] = [`top/${panel}/${part}`, i * step];
      return [
        {
          path,
          property: 'opacity',
          keys: [
            [0, 1],
            [from, 1],
            [from + 0.14, 255],
          ],
        },
        {
          path,
          property: 'scale',
          keys: [
            [0, 0.6],
            [from, 0.6, 'backOut'],
            [from + 0.28, 1],
          ],
        },
      ] as Clip['tracks'];
    }),
  };
}

const clips = [
  entry('equipUI_icon_equip', 'equipPanel', slotNames),
  entry('equipUI_icon_plane', 'planePanel', planeParts),
];

/** The chosen tab can be tapped again: this clears its red dot. */
function panelTabs(): Node {
  // The bar reaches from -456 to 144, so its second half begins at -156. `lock` covers -162 to 138
  // at the same height: whoever moves one has to move the other.
  const made = tabs('tc', { width: 600, x: -156, y: lower + 42 }, [
    {
      ...{ name: 'toggle1', key: 'tips_equip', tap: 'touchTapEqiuip' },
      dot: waitingDot('redDot_equipbtn', RedPathEnum.Root_Equip_equip),
    },
    {
      ...{ name: 'toggle2', key: 'tips_plane', tap: 'touchTapPlane' },
      dot: waitingDot('redDot_planebtn', RedPathEnum.Root_Equip_plane),
    },
  ]);
  // Without this the group would hold on to its chosen tab, and a second tap on it would change
  // nothing.
  made.getComponent(ToggleGroup)!.allowNone = true;
  for (const tab of made.children) tab.addComponent(new toggleImg());
  return made;
}

/** Lies over the planes' tab until they unlock. */
const lock = () =>
  button('btn_stop', { width: 300, height: 88, x: -12, y: lower + 42, press: 'none', tap: 'touchStop' }, [
    iconSprite('lock', 'lock', 54, { x: 108 }),
  ]);

export const hangar = prefab('EquipUI', () => {
  const motion = part(Animation, { clips });
  // Stands between the panel's ground and the contents of both panels in `top`, and has no
  // skeleton data yet.
  const plane = node('PlayPlaneSp', { y: -486, scale: 2.5, with: [new Skeleton()] });
  const explanation = skillTip({ y: -640 });
  const equips = equipPanel(plane);
  // Later children lie above earlier ones: the explanation comes last in `top` to cover the
  // panels, and `lock` follows the tabs that it covers.
  return node('EquipUI', { with: [covers(), motion, part(EquipUI)] }, [
    rect('ground', { color: 0x0b1836, with: [covers()] }),
    hangarBackdrop(),
    group('top', { at: { top: 0, centerX: 0 } }, [
      node('img_yangcheng_di', { width: 960, height: 960, anchorY: 1, y: lower }, [
        sprite('bg', {
          ...{ picture: kit('panel'), kind: 'sliced' },
          at: { left: -40, right: -40, top: -24, bottom: -24 },
        }),
      ]),
      plane,
      equips,
      planePanel(plane, explanation),
      explanation,
    ]),
    group('bottom', { at: { top: 0, centerX: 0 } }, [
      panelTabs(),
      lock(),
      filters(equips),
      squareButton('btn_disassemble', {
        ...{ icon: 'wrench', paint: 'red', x: 400, y: lower + 48, tap: 'touchDelete' },
      }),
    ]),
  ]);
});
