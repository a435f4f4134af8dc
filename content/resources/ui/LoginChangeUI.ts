/*
 * Builds the popup for switching accounts, with the current account above and a field for another
 * below. Enter in the field and the golden button start the same operation.
 */
import { EditBox, Label, part, prefab } from 'engine';
import { LoginChangeUI } from 'client/Script/game/ui/LoginChangeUI';
import { caption, editBox, goldButton, popup, redButton, well } from 'content/kit';

const width = 680;
/**
 * Anchored at its left end and placed at -340, a heading starts flush with the fields of 680 below
 * it.
 */
const above = { look: 'small', size: 28, anchorX: 0, align: 'left', x: -width / 2, width } as const;
/**
 * At 180 to either side, two buttons of 320 leave 40 between them and end flush with the fields.
 */
const action = { width: 320, height: 100, size: 40, y: -232 };

export const guestScreen = prefab('LoginChangeUI', () => {
  const current = caption('ed_cur', { look: 'number', size: 32, width: width - 60 });
  const other = editBox('ed_cha', {
    width,
    height: 88,
    y: -90,
    maxLength: 64,
    onEnter: { operation: 'touchChangeLogin' },
  });
  // The fields are made before the popup, because the screen component takes their label and edit
  // box directly; the same nodes are then placed in it.
  const screen = part(LoginChangeUI, {
    ed_cur: current.getComponent(Label)!,
    ed_cha: other.getComponent(EditBox)!,
  });
  return popup(
    'LoginChangeUI',
    { width: 800, height: 680, key: 'switch_title', plate: 540, outside: false, with: [screen] },
    [
      caption('lbl_cur', { ...above, key: 'switch_Cur', y: 206 }),
      well('current', { width, height: 88, y: 136 }, [current]),
      caption('lbl_swi', { ...above, key: 'switch_Swi', y: -20 }),
      other,
      redButton('btn_off', { ...action, key: 'switch_Off', x: -180, tap: 'touchClose' }),
      goldButton('btn_login', { ...action, key: 'switch_Login', x: 180, tap: 'touchChangeLogin' }),
    ],
  );
});
