/*
 * Builds the row of a mail with the nodes of both its states in the same places: two backgrounds
 * and two envelopes. The component holds each of them as a field, so it can switch the look
 * without building anything anew.
 */
import { Button, Label, part, prefab, sprite } from 'engine';
import { mail_item } from 'client/Script/game/item/mail_item';
import { caption, frameSprite, group, iconSprite, kit } from 'content/kit';

const [width, height] = [856, 136];

/** A mail in the list: closed on a bright row, or open on a dark one. */
export const mailCell = prefab('mail_item', () => {
  // Both frames have the full size of the row, so changing one for the other moves nothing.
  const bg1 = frameSprite('row', width, height, 'bg1');
  const bg2 = frameSprite('row_off', width, height, 'bg2');
  const closed = iconSprite('img_mail1', 'mail', 104, { x: -348 });
  const open = iconSprite('img_mail2', 'mail_open', 104, { x: -348, opacity: 170 });
  const mark = sprite('img_mark', { picture: kit('dot'), x: -300, y: 40 });
  // The texts run from -262 to 298, clear of the arrow, which begins at 376 - 24 = 352. The const
  // assertion keeps 'left' a literal type.
  const text = { anchorX: 0, align: 'left', x: -262, width: 560 } as const;
  const title = caption('lbl_mailTitle', { ...text, look: 'heading', size: 34, y: 24 });
  const time = caption('lbl_time', { ...text, size: 28, y: -28 });
  const cell = part(mail_item, {
    lbl_mailTitle: title.getComponent(Label)!,
    lbl_time: time.getComponent(Label)!,
    img_mail1: closed,
    img_mark: mark,
    img_mail2: open,
    bg1,
    bg2,
  });
  // The method is named by a string, so renaming touchMail in the component means changing it here
  // too.
  const touch = part(Button, { press: 'scale', taps: [{ operation: 'touchMail' }] });
  return group('mail_item', { width, height, with: [cell, touch] }, [
    bg1,
    bg2,
    closed,
    open,
    mark,
    title,
    time,
    iconSprite('arrow', 'arrow', 48, { x: 376 }),
  ]);
});
