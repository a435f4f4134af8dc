/*
 * Draws an item of a mail like any other, and warns about an id that the item table lacks, for
 * which the base class leaves the cell's former look.
 */
import { register } from 'engine';
import ItemExcel from 'client/Script/data/ItemExcel';
import { item_item, type ItemEntry } from './item_item';

/** What a mail has brought. */
export class mail_item2 extends item_item {
  override refresh(data: ItemEntry): void {
    super.refresh(data);
    if (!ItemExcel.item[data.id]) console.warn('There is no item', data.id);
  }
}

register('mail_item2', mail_item2);
