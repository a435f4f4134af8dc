/*
 * Builds the two cells of the server list: a toggle for a page of servers and a button for one
 * server. Each carries its own client component, and both send their tap to "touchSwitch".
 */
import { button, part, prefab, sprite, toggle } from 'engine';
import { server_item } from 'client/Script/game/item/server_item';
import { serverMenu_item } from 'client/Script/game/item/serverMenu_item';
import { caption, frameSprite, iconSprite } from 'content/kit';

const page = { width: 268, height: 100 };
const server = { width: 516, height: 104 };

/** A page of the server list, named after its first and last server. */
export const pageCell = prefab('serverMenu_item', () => {
  // Shared by the plain label and the one inside the checkmark, so the words keep their place and
  // size when the page is chosen and only their colour changes.
  const name = { look: 'heading', width: 224, height: 84, wrap: 224, fit: 'shrink' } as const;
  return toggle('serverMenu_item', { ...page, tap: 'touchSwitch', with: [part(serverMenu_item)] }, [
    frameSprite('well', page.width, page.height),
    caption('lbl', { ...name, size: 28, color: 0x8fa9cc }),
    sprite('checkmark', {}, [
      frameSprite('card_gold', page.width, page.height),
      caption('lbl', { ...name, size: 28, color: 0xffe27a }),
    ]),
  ]);
});

/**
 * The name runs from -170 to 170 and shrinks beyond that, which keeps it clear of the check mark
 * around 212.
 */
export const serverCell = prefab('server_item', () =>
  button('server_item', { ...server, press: 'scale', tap: 'touchSwitch', with: [part(server_item)] }, [
    frameSprite('row', server.width, server.height),
    sprite('light', { x: -208 }),
    caption('lbl_serverName', { look: 'heading', anchorX: 0, x: -170, align: 'left', width: 340 }),
    iconSprite('img_Server', 'check', 52, { x: 212 }),
  ]),
);
