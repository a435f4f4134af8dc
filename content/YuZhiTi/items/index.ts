import { listed } from 'content/families';
import { itemCells } from './item_item';
import { levelNode, link } from './item_level';
import { jumpCell } from './jump_item';

/** The cells of lists and grids. */
export const cells = listed(itemCells, levelNode, link, jumpCell);
