/*
 * Builds a login popup with an account field, a scrolling list for rows of which one can be
 * chosen, and four buttons. The row prefab isn't placed here but handed to the component, together
 * with the EditBox and the list's content. Buttons name their action as a string in `tap`; the
 * popup's own `close` and the back button share `TouchBack`.
 */
import { EditBox, Layout, part, prefab, scrollView, sprite, toggle, ToggleGroup } from 'engine';
import { TestLoginUI } from 'client/Script/game/ui/TestLoginUI';
import { caption, cyanButton, editBox, frameSprite, goldButton, popup, redButton } from 'content/kit';

const size = { width: 660, height: 96 };

/** A line of servers. */
export const lineRow = prefab('debugLoginItem', () =>
  toggle('debugLoginItem', size, [
    frameSprite('card', size.width, size.height),
    sprite('checkmark', {}, [frameSprite('card_gold', size.width, size.height)]),
    caption('lbl', { look: 'heading', width: 600 }),
  ]),
);

export const developerLogin = prefab('TestLoginUI', () => {
  const account = editBox('ed', { width: 660, y: 420 });
  const column = part(Layout, { kind: 'column', gapY: 12, resize: true });
  const content = { width: 680, with: [column, part(ToggleGroup)] };
  const lines = scrollView('sv', { width: 680, height: 528, y: 16, content });
  // The path leads to the scroll view's content, which carries the column layout and the
  // ToggleGroup, so rows belong there.
  const screen = part(TestLoginUI, {
    ...{ ed: account.getComponent(EditBox)!, tg: lines.at('view/content'), item: lineRow },
  });
  // Two buttons of 324 centred at -172 and 172 have their inner edges at -10 and 10, which leaves
  // 20 between them.
  const half = { width: 324, size: 32 };
  return popup(
    'TestLoginUI',
    { width: 800, height: 1180, text: 'DEBUG', close: 'TouchBack', outside: false, with: [screen] },
    [
      caption('lbl_user', { text: 'User', look: 'small', size: 28, y: 486 }),
      account,
      caption('lbl_line', { text: 'Line', look: 'small', size: 28, y: 326 }),
      lines,
      goldButton('btn_login', { ...half, text: 'LOGIN', x: -172, y: -310, tap: 'touchEnd' }),
      goldButton('btn_tourist', { ...half, text: 'TOURIST LOGIN', x: 172, y: -310, tap: 'touchOffLine' }),
      redButton('btn_clean', { ...half, text: 'cleanDate', x: -172, y: -440, tap: 'touchcleanData' }),
      cyanButton('btn_back', { ...half, text: 'BACK', x: 172, y: -440, tap: 'TouchBack' }),
    ],
  );
});
