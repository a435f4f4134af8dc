/*
 * Builds the frame of the main menu: a bar of five tabs at the bottom and a button for the endless
 * mode above it. Each tab carries its menuEnum value as a string, and three of them a red dot.
 * Locked tabs are handled by separate buttons laid over the bar, which catch the tap and pass on
 * the tab's number.
 */
import { Align, button, node, type Node, part, plain, prefab, sprite, ToggleGroup } from 'engine';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { MainUI, menuEnum } from 'client/Script/game/ui/MainUI';
import { bottomBar, iconSprite, roundButton } from 'content/kit';
import { waitingDot } from './redDots';

/** Keeps touches from a tab that is locked, and says when it opens. */
const cover = (tab: number): Node =>
  button(
    `btn_stop${tab}`,
    {
      ...{ width: 192, height: 168, x: (tab - 3) * 192, y: -1 },
      ...{ press: 'none', tap: 'touchStop', data: String(tab) },
    },
    [
      sprite('shade', { picture: plain, color: 0x071024, opacity: 130, width: 192, height: 168 }),
      iconSprite('lock', 'lock', 64),
    ],
  );

function tabs(): Node {
  // Toggle names count from 1, while the data comes from menuEnum; don't take one for the other
  // when reordering tabs.
  const bar = bottomBar('bottom', { tap: 'touchBtn', chosen: 2 }, [
    {
      name: 'toggle1',
      icon: 'shop',
      key: 'JumpExcel_jump_name_3',
      data: String(menuEnum.Shop),
      dot: waitingDot('redDot_shopbtn', RedPathEnum.Root_Shop),
    },
    {
      name: 'toggle2',
      icon: 'hangar',
      key: 'JumpExcel_jump_name_2',
      data: String(menuEnum.Equip),
      dot: waitingDot('redDot_equipbtn', RedPathEnum.Root_Equip),
    },
    { name: 'toggle3', icon: 'home', key: 'JumpExcel_jump_name_1', data: String(menuEnum.Home) },
    {
      name: 'toggle4',
      icon: 'bag',
      key: 'JumpExcel_jump_name_4',
      data: String(menuEnum.Bag),
      dot: waitingDot('redDot_backbtn', RedPathEnum.Root_Backpack),
    },
    { name: 'toggle5', icon: 'friends', key: 'mainUI_friends', data: String(menuEnum.Friend) },
  ]);
  // The chosen tab answers taps too.
  bar.at('toggle_menu', ToggleGroup).allowNone = true;
  // Covers are added after the bar is built, so they lie over the toggles and get the touch first.
  // The middle tab, home, has none. At 192 a tab, cover 1 is centred at x -384, cover 2 at -192,
  // cover 4 at 192 and cover 5 at 384. A cover that stays active blocks its tab, so opening a tab
  // means hiding its btn_stop node.
  for (const tab of [1, 2, 4, 5]) bar.add(cover(tab));
  return bar;
}

export const hall = prefab('MainUI', () =>
  node('MainUI', { with: [part(Align, { left: 0, right: 0, top: 0, bottom: 0 }), new MainUI()] }, [
    roundButton('btn_endless', {
      ...{ icon: 'infinity', paint: 'violet', size: 126, key: 'mainUI_endless', tap: 'touchEndless' },
      at: { left: 44, bottom: 440 },
    }),
    tabs(),
  ]),
);
