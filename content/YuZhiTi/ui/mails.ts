/*
 * Lays out the mailbox and the popup for a single mail. Both are prefabs whose builder puts the
 * screen's component on the popup and names the operations of its buttons as strings. Filling in
 * the mails, their texts and their rewards is left to those components.
 */
import { Layout, part, prefab, scrollView, sprite } from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { MailInfoUI } from 'client/Script/game/ui/MailInfoUI';
import { MailUI } from 'client/Script/game/ui/MailUI';
import { caption, goldButton, kit, popup, redButton, well, withHint } from 'content/kit';

/**
 * At x -214 and 214 two such buttons reach from -414 to -14 and from 14 to 414, which leaves a gap
 * of 28 between them.
 */
const button = { width: 400, height: 112, size: 42 };

export const mailbox = prefab('MailUI', () => {
  const list = part(viewListView, {
    poolKey: 'mail_item',
    delegate: { operation: 'updateMail' },
    ...{ spaceX: 0, spaceY: 14 },
  });
  const look = { key: 'tips_mailMail', close: 'touchEnd', vanishes: true };
  return popup('MailUI', { width: 900, height: 1500, ...look, with: [new MailUI()] }, [
    caption('lbl_old', { size: 30, y: 666, width: 700 }),
    withHint('tips_mailNone', scrollView('sv', { width: 904, height: 1210, y: 26, with: [list] })),
    redButton('btn_del', {
      ...button,
      key: 'tips_mailDeleteRead',
      x: -214,
      y: -664,
      tap: 'touchAllDeleteEnd',
    }),
    goldButton('btn_ok', { ...button, key: 'tips_mailClaimAll', x: 214, y: -664, tap: 'touchAllOKEnd' }),
  ]);
});

/**
 * Lines start at x -368 and are 736 wide, so they end at 368 and stay centred in the popup. `as
 * const` keeps `align` the literal 'left'; a plain string would not do where only certain words
 * are allowed.
 */
const text = { anchorX: 0, align: 'left', x: -368 } as const;

export const mailDetails = prefab('MailInfoUI', () => {
  const look = { key: 'tips_mailInfoMail', close: 'touchEnd', vanishes: true };
  // Delete and claim share this one place, so they are meant to be seen one at a time. The choice
  // between them is not made in the layout.
  const middle = { ...button, y: -424 };
  // Hung by its top edge, so a longer text grows downwards inside the scroll view.
  const body = { size: 34, color: 0xeaf4ff, lineHeight: 1.35, wrap: 736, anchorY: 1, anchorX: 0, x: -368 };
  return popup('MailInfoUI', { width: 850, height: 1040, ...look, with: [new MailInfoUI()] }, [
    caption('lbl_mailTitle', { ...text, look: 'heading', size: 44, y: 424, width: 736 }),
    caption('lbl_from', { ...text, size: 30, y: 370, width: 736 }),
    sprite('rule', { picture: kit('rule'), kind: 'sliced', width: 736, y: 334 }),
    scrollView(
      'text',
      {
        width: 760,
        height: 340,
        y: 144,
        content: { with: [part(Layout, { kind: 'column', resize: true, align: 'start' })] },
      },
      [caption('lbl_content', { ...body, align: 'left' })],
    ),
    well('bg2', { width: 770, height: 200, y: -146 }),
    scrollView('sv', {
      ...{ width: 740, height: 180, y: -146, horizontal: true },
      content: { with: [part(Layout, { gapX: 16, paddingLeft: 8, paddingRight: 8, resize: true })] },
    }),
    caption('lbl_endTime', { look: 'small', size: 28, y: -296, width: 736 }),
    redButton('btn_del', { ...middle, key: 'tips_mailInfoDelete', tap: 'touchDel' }),
    goldButton('btn_ok', { ...middle, key: 'tips_mailInfoClaim', tap: 'touchReceive' }),
  ]);
});
