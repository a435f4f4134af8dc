/*
 * Builds a button of 400 by 90 with a framed card and a caption; its component is made without
 * fields and takes the tap.
 */
import { button, part, prefab } from 'engine';
import { test_login_item } from 'client/Script/game/item/test_login_item';
import { caption, frameSprite } from 'content/kit';

const size = { width: 400, height: 90 };

export const lineCell = prefab('test_login_item', () =>
  button('test_login_item', { ...size, press: 'scale', tap: 'touch', with: [part(test_login_item)] }, [
    frameSprite('card', size.width, size.height),
    caption('lbl_num', { width: 360 }),
  ]),
);
