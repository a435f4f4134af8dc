/*
 * Builds the cells around the shop's boxes: the two cards to draw from, the heading of a rarity
 * and a thing that a box can give. Each prefab first makes its nodes, then hands the labels,
 * sprites and nodes that change to a game component, whose fields they fill. The names and paths
 * of nodes therefore have to agree with the lookups below them.
 */
import {
  button,
  Label,
  layout,
  type Node,
  node,
  part,
  prefab,
  richText,
  RichText,
  Sprite,
  sprite,
} from 'engine';
import { draw_menu } from 'client/Script/game/item/draw_menu';
import { shopDrawShow_item } from 'client/Script/game/item/shopDrawShow_item';
import { shopdraw_item } from 'client/Script/game/item/shopdraw_item';
import {
  caption,
  cyanButton,
  frameSprite,
  goldButton,
  hover,
  iconSprite,
  itemCell,
  squareButton,
} from 'content/kit';

const card = { width: 439, height: 500 };
/**
 * Two of these stand side by side at x -104 and 104: they reach from -205 to -3 and from 3 to 205,
 * which leaves a gap of 6 and keeps both inside the card's 439.
 */
const drawButton = { width: 202, height: 110, y: -176 };

/**
 * It has no picture of its own here: shopdraw_item gets these sprites as costIcons.
 */
const keyIcon = () => sprite('cost', { width: 40, height: 40 });

/** A count of keys with their picture. */
const cost = (name: string, place: object = {}): Node =>
  layout('keys', { kind: 'row', resize: true, gapX: 4, height: 40, ...place }, [
    keyIcon(),
    richText(name, { size: 30, outline: { color: 0x2a1400, width: 3 } }),
  ]);

/** A box to draw from, with what it looks like in the shop. */
const drawBox = (name: string, chest: string, pad: 'cyan' | 'gold') =>
  prefab(name, () => {
    // The x of -100 is undone by the 'words' node, which stands at 100, so the caption ends up in
    // the middle of its button.
    const one = caption('lbl_btnOne', { font: 'title', size: 32, x: -100 });
    // Hidden at first; shopdraw_item holds the node as node_ad and can show it.
    const video = iconSprite('node_ad', 'video', 40, { x: -152, y: -18, active: false });
    const ten = caption('lbl_btnTen', { key: 'shop_drawTen', font: 'title', size: 32, y: 24, width: 180 });
    const costOne = cost('lbl_costOne', { y: -18 });
    const costTen = cost('lbl_goldTen', { y: -18 });
    const made = node(name, card, [
      frameSprite(pad === 'gold' ? 'card_gold' : 'card', card.width, card.height),
      sprite('pad', { picture: `GamePictures/fx/pad_${pad}`, y: 76, scale: 0.95 }),
      sprite('chest', { picture: `GamePictures/chest/${chest}_closed`, with: [hover(76, 8)], scale: 0.8 }),
      caption('lbl_name', { look: 'heading', size: 36, y: 212, width: 264 }),
      squareButton('btn_preview', { icon: 'eye', size: 60, x: 180, y: 208, tap: 'touchPreview' }),
      richText('lbl_msg', { size: 26, color: 0xc3d5f0, wrap: 340, align: 'center', y: -76 }),
      cyanButton('btn_one', { ...drawButton, x: -104, tap: 'touchOne' }, [
        node('words', { x: 100, y: 24 }, [one, video]),
        costOne,
      ]),
      goldButton('btn_ten', { ...drawButton, x: 104, tap: 'touchTen' }, [ten, costTen]),
    ]);
    // Both rows name their icon 'cost', so each is looked up from its own row; the order is one
    // draw, then ten.
    const icons = [costOne, costTen].map((row) => row.at('cost', Sprite));
    const label = (path: string) => made.at(path, Label);
    const rich = (at: Node, path: string) => at.at(path, RichText);
    // Added last, because label() and rich() search the finished tree by path.
    made.addComponent(
      part(shopdraw_item, {
        lbl_name: label('lbl_name'),
        lbl_msg: rich(made, 'lbl_msg'),
        lbl_costOne: rich(costOne, 'lbl_costOne'),
        lbl_goldTen: rich(costTen, 'lbl_goldTen'),
        lbl_btnOne: one.getComponent(Label)!,
        node_ad: video,
        costIcons: icons,
        oneList: [costOne],
      }),
    );
    return made;
  });

/** The heading of a rarity among what a box can give. */
const rarity = prefab('draw_menu', () => {
  // Listed by rarity from 0 to 3. The plate starts with the first, and draw_menu gets the whole
  // list to choose from.
  const rarityFrames = [0, 1, 2, 3].map((i) => `GamePictures/rarity_${i}`);
  const plate = sprite('lbl', { picture: rarityFrames[0], x: -290 });
  // Anchored at its right edge, 30 from the end of the 800 wide row, so longer numbers grow to the
  // left.
  const chance = caption('probLabel', { look: 'number', size: 36, anchorX: 1, x: 370, align: 'right' });
  const parts = { lbl: plate.getComponent(Sprite)!, probLabel: chance.getComponent(Label)!, rarityFrames };
  return node('draw_menu', { width: 800, height: 84, with: [part(draw_menu, parts)] }, [
    frameSprite('well', 800, 72),
    plate,
    chance,
  ]);
});

/** One of the things that a box can give. */
const content = prefab('shopDrawShow_item', () => {
  const size = 140;
  const cell = itemCell('shopDrawShow_item', { size, parts: { frame: 'bg', icon: 'icon' } });
  // Added after the cell's own parts and as large as the cell, so a tap anywhere on it counts.
  cell.add(button('touch', { width: size, height: size, press: 'none', tap: 'touchItem' }));
  const picture = (name: string) => cell.at(name, Sprite);
  cell.addComponent(part(shopDrawShow_item, { icon: picture('icon'), bg: picture('bg') }));
  return cell;
});

export const boxCells = [
  drawBox('shop_item_101_1', 'steel', 'cyan'),
  drawBox('shop_item_101_2', 'blue', 'gold'),
  rarity,
  content,
];
