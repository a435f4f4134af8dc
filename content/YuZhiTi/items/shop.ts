/*
 * Builds the cells of the shop and the headings of its sections. goods makes what the cells have
 * in common, namely the card, the price, the cover for sold-out things and the red dot, and fills
 * a shop_item. Each kind hands it children, fields that are ready, and a function that finds
 * further nodes once the tree stands. The paths in these functions follow the names given to the
 * children, so both have to change together.
 */
import { button, Label, layout, type Node, node, part, prefab, type Props, Sprite, sprite } from 'engine';
import { shop_item } from 'client/Script/game/item/shop_item';
import { shop_menu } from 'client/Script/game/item/shop_menu';
import { caption, frameSprite, iconSprite, itemCell, kit, redDot } from 'content/kit';
import { margin } from 'content/kit/names';

/**
 * Card, cover and red dot are all placed by this size.
 */
const cell = { width: 270, height: 324 };
const diamond = 'GamePictures/icon_small_2';

/**
 * With a class, at gives the component on the node; without one, as for node_price, it gives the
 * node.
 */
const spriteOf = (root: Node, path: string) => root.at(path, Sprite);
const labelOf = (root: Node, path: string) => root.at(path, Label);

/** What it costs, on a golden plate: the whole cell is the button. */
function price(y: number): Node {
  // The margin is added on both sides before scaling. Without it the plate is about 231 by 70 (296
  // and 90 times 0.78), which fits a cell 270 wide.
  const plate = (name: string, picture: string) =>
    sprite(name, {
      ...{ picture: kit(picture), kind: 'sliced', scale: 0.78 },
      ...{ width: 296 + 2 * margin, height: 90 + 2 * margin },
    });
  // The face lies over the base, and the row over both. Because the row resizes to its content,
  // the icon and the number stay together in the middle whatever the length of the price.
  return node('price', { y }, [
    plate('base', 'button_gold_base'),
    plate('face', 'button_gold'),
    layout('row', { kind: 'row', resize: true, gapX: 6, height: 50, y: 4 }, [
      sprite('goldicon', { picture: diamond, width: 46, height: 46 }),
      iconSprite('img_Ad', 'video', 40, { active: false }),
      caption('lbl_gold', { look: 'number', color: 0x4a2300, size: 34 }),
    ]),
  ]);
}

/** Lies over what is sold out. */
const soldOut = (): Node =>
  node('node_over', { active: false }, [
    Object.assign(frameSprite('card', cell.width, cell.height, 'shade'), { color: 0x0a1226, opacity: 205 }),
    iconSprite('check', 'check', 96),
  ]);

/** A cell of the shop; `type` says which of its parts it has. */
function goods(
  name: string,
  type: string,
  children: readonly Node[],
  fields: Partial<shop_item>,
  own: (root: Node) => Partial<shop_item>,
): Node {
  // 14 inside the upper right corner: x is 135 - 14 = 121 and y is 162 - 14 = 148.
  const dot = redDot('redDot', { x: cell.width / 2 - 14, y: cell.height / 2 - 14, active: false });
  const over = soldOut();
  // The order decides what covers what: the shade comes after the goods and the price to darken
  // them, and the dot comes last so that it stays bright.
  const made = button(name, { ...cell, press: 'scale', tap: 'touchItem' }, [
    frameSprite('card', cell.width, cell.height),
    ...children,
    price(-112),
    over,
    dot,
  ]);
  // Looked up from the root, so this has to wait until the button holds its children.
  const shared = {
    node_price: made.at('price'),
    lbl_gold: labelOf(made, 'price/row/lbl_gold'),
    goldicon: spriteOf(made, 'price/row/goldicon'),
    img_Ad: spriteOf(made, 'price/row/img_Ad'),
  };
  // Later spreads win: a kind can replace a shared field through fields, and either of them
  // through own. own runs only here, with the whole tree in place. Partial lets a kind leave out
  // the parts it lacks, so the compiler does not point out a forgotten one.
  made.addComponent(
    part(shop_item, { type, redDot: dot, node_over: over, ...shared, ...fields, ...own(made) }),
  );
  return made;
}

/** Diamonds for money. */
const money = prefab('shop_item_102', () =>
  goods(
    'shop_item_102',
    '102',
    [
      sprite('icon', { y: 24 }),
      caption('lbl_num', { look: 'over', size: 36, y: 128 }),
      node('node_double', { active: false }, [
        caption('lbl_double', { look: 'over', size: 32, color: 0x6beba6, anchorX: 0, y: 128 }),
      ]),
    ],
    {},
    (root) => ({
      icon: spriteOf(root, 'icon'),
      lbl_num: labelOf(root, 'lbl_num'),
      node_double: root.find('node_double'),
      lbl_double: labelOf(root, 'node_double/lbl_double'),
    }),
  ),
);

/** Gold for diamonds. */
const gold = prefab('shop_item_103', () =>
  goods(
    'shop_item_103',
    '103',
    [
      sprite('icon', { y: 8 }),
      layout('num', { kind: 'row', resize: true, gapX: 6, height: 50, y: 122 }, [
        sprite('numicon', { width: 42, height: 42 }),
        caption('lbl_num', { look: 'number', size: 36 }),
      ]),
    ],
    {},
    (root) => ({
      icon: spriteOf(root, 'icon'),
      numicon: spriteOf(root, 'num/numicon'),
      lbl_num: labelOf(root, 'num/lbl_num'),
    }),
  ),
);

/** Everything else, of which there are only so many. */
const stock = (name: string) =>
  prefab(name, () => {
    // The glows are 158 * 1.2 = 189.6 wide and share the item's y of 22, so they stand out evenly
    // round it.
    const size = 158;
    const glow = (quality: number) =>
      sprite(`glow${quality}`, {
        picture: `GamePictures/cell/glow_${quality}`,
        ...{ width: size * 1.2, height: size * 1.2, y: 22, active: false },
      });
    // Quality 4 comes first, and effect_item keeps this order, so it is part of what the component
    // relies on.
    const glows = [glow(4), glow(3)];
    // These become the names of the nodes inside the item cell. The count is lbl_count because
    // lbl_num is already the caption above the item.
    const parts = { frame: 'iconbg', icon: 'icon', count: 'lbl_count', shard: 'img_E' };
    // The glows are at hand before the tree is built and go in as fields; the parts of the item
    // cell are found afterwards. They are listed first to lie behind the item.
    return goods(
      name,
      '104',
      [
        ...glows,
        itemCell('cell', { size, parts, y: 22 }),
        caption('lbl_num', { size: 28, y: 132, width: 240 }),
      ],
      { effect_item: glows.map((one) => one.getComponent(Sprite)!) },
      (root) => ({
        icon: spriteOf(root, 'cell/icon'),
        iconbg: spriteOf(root, 'cell/iconbg'),
        img_E: root.find('cell/img_E'),
        lbl_count: labelOf(root, 'cell/lbl_count'),
        lbl_num: labelOf(root, 'lbl_num'),
      }),
    );
  });

/** The heading of a section. */
const heading = prefab('shop_menu', () => {
  const title = caption('lbl', { look: 'title', size: 38, anchorX: 0, x: -384, align: 'left', width: 380 });
  const time = (props: Props) => caption('timeLabel', { size: 28, color: 0xeaf4ff, ...props });
  // Centred on 254, the chip reaches from 68 to 440, inside the heading's half width of 480.
  const width = 372;
  // The clock's centre is 28 from the left end of the chip: 28 - 186 = -158.
  const chip = node('sptime', { x: 254, width, height: 56 }, [
    frameSprite('timer', width, 56),
    iconSprite('clock', 'clock', 36, { x: 28 - width / 2 }),
  ]);
  // 296 wide round 272, so it runs from 124 to 420, past the clock, which ends at 254 - 158 + 18 =
  // 114. It is a sibling of the chip and not its child, so its x counts from the heading.
  const left = time({ x: 272, width: width - 76 });
  return node(
    'shop_menu',
    {
      ...{ width: 960, height: 84 },
      with: [
        part(shop_menu, {
          lbl: title.getComponent(Label)!,
          timeLabel: left.getComponent(Label)!,
          sptime: chip,
        }),
      ],
    },
    [iconSprite('sign', 'gift', 56, { x: -422 }), title, chip, left],
  );
});

/**
 * map also passes an index and the array, which stock ignores since it takes the name alone. All
 * three of these names share the type '104'.
 */
export const shopCells = [
  heading,
  money,
  gold,
  ...['shop_item_104', 'shop_item_201', 'shop_item_301'].map(stock),
];
