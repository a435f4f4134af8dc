/*
 * Builds the window where equipment is taken apart in bulk. Ticks for qualities 1 to 4 stand at
 * the top, the list of pieces in the middle, and what comes back, with the button that does it, at
 * the bottom. Each tick carries its quality as data under one shared tap name, and the list takes
 * its cells through a pool key and `updateItem`.
 */
import { type Node, part, prefab, scrollView, sprite, toggle } from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { DecomposeEquipUI } from 'client/Script/game/ui/DecomposeEquipUI';
import { caption, cellFrame, goldButton, group, iconSprite, popup, well, withHint } from 'content/kit';

/** All fresh pieces of a quality: a cell in its colour, to be ticked. */
const quality = (number: number): Node =>
  toggle(
    `btn_color${number}`,
    { width: 190, height: 110, x: (number - 2.5) * 206, tap: 'touchColor', data: String(number) },
    [
      sprite('off', { picture: cellFrame(number), width: 132, height: 132 }),
      iconSprite('icon', 'gear', 58, { opacity: 150 }),
      sprite('checkmark', { picture: 'GamePictures/cell/chosen', width: 132, height: 132 }, [
        sprite('tick', { picture: 'GamePictures/cell/tick', x: 50, y: 50 }),
      ]),
    ],
  );

/**
 * The number ties a plate to its contents: `returned(2)` makes `img_black_di2` with `sp_res2` and
 * `lbl_res2`. The picture is left open, and the count starts at 0.
 */
const returned = (i: number): Node =>
  well(`img_black_di${i}`, { width: 280, height: 92, y: -452 }, [
    sprite(`sp_res${i}`, { x: -84, width: 76, height: 76 }),
    caption(`lbl_res${i}`, { text: 0, look: 'number', x: 36, width: 150 }),
  ]);

/**
 * Heights count from the window's middle. The list, 800 high at 74, reaches from 474 down to -326,
 * between the ticks, which end at 505, and the caption at -372; a taller list needs both moved.
 */
export const scrapyard = prefab('DecomposeEquipUI', () =>
  popup(
    'DecomposeEquipUI',
    {
      ...{ width: 900, height: 1420, key: 'tips_decomposeEquipTitle' },
      outside: 'touchEnd',
      with: [new DecomposeEquipUI()],
    },
    [
      group('layout', { y: 560 }, [1, 2, 3, 4].map(quality)),
      withHint(
        'tips_equipNone',
        scrollView('sv_equip', {
          ...{ width: 900, height: 800, y: 74 },
          with: [
            part(viewListView, {
              ...{ poolKey: 'delequip_item', spaceX: 16, spaceY: 18 },
              delegate: { operation: 'updateItem' },
            }),
          ],
        }),
      ),
      caption('lbl_obtain', { key: 'tips_decomposeEquipObtain', y: -372, width: 700 }),
      returned(1),
      returned(2),
      goldButton('btn_lvup', {
        ...{ key: 'tips_decomposeEquipDecomposition', tap: 'touchDecompose' },
        ...{ width: 460, height: 120, size: 50, y: -592 },
      }),
    ],
  ),
);
