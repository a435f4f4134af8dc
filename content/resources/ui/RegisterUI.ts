/*
 * Builds the popup for logging in and registering. Account and first password are shared, so they
 * stand outside the two panels; each panel adds only what its own mode needs, at overlapping
 * places. The list of country codes comes last and starts hidden.
 */
import { button, Layout, part, prefab } from 'engine';
import { RegisterModeEnum, RegisterUI } from 'client/Script/game/ui/RegisterUI';
import { BtnTouchSwallow } from 'client/Script/game/util/BtnTouchSwallow';
import { caption, cyanButton, editBox, frameSprite, goldButton, iconSprite, popup, tabs } from 'content/kit';
import { group } from 'content/kit/group';

const full = 660;
/**
 * Code and account share a row of 660: the code spans -330 to -160, the account is 660 - 170 - 16
 * = 474 wide and spans -144 to 330, with a gap of 16 between them.
 */
const code = 170;
const line = { width: full, height: 88 };
/** Longer than the longest that is valid: what is too long should be told, not cut. */
const secret = { ...line, password: true, maxLength: 32 };
const action = { width: 440, height: 110, size: 44 };
/**
 * Three of these with gaps of 20 take 790, just inside the popup's 800; a wider button or gap
 * would stick out.
 */
const sign = { width: 250, height: 90, size: 30 };

/**
 * Enter in the first password logs in, and in the second it registers. The frame and caption of
 * the country list are moved together to y 84, so that the frame's upper edge at 124 lies 8 below
 * the code's field, which ends at 132.
 */
export const accountScreen = prefab('RegisterUI', () =>
  popup(
    'RegisterUI',
    { width: 800, height: 900, text: '', label: 'lbl_login', outside: false, with: [new RegisterUI()] },
    [
      tabs('toggle', { width: full, y: 300, tap: 'touchSwitchTap' }, [
        { name: 'toggle1', key: 'titleRegUI_login', data: RegisterModeEnum.LOGIN },
        { name: 'toggle2', key: 'titleRegUI_register', data: RegisterModeEnum.REGISTER },
      ]),
      // In place of the tabs, where there is nothing to choose.
      iconSprite('sign', 'armour', 110, { y: 300 }),
      button(
        'btn_touchPhoneHead',
        { width: code, height: line.height, x: (code - full) / 2, y: 176, press: 'none', tap: 'touchHead' },
        [frameSprite('edit', code, line.height), iconSprite('arrow', 'arrow', 26, { x: 52, angle: -90 })],
      ),
      caption('lbl_phoneHead', { look: 'number', size: 34, x: (code - full) / 2 - 20, y: 176 }),
      editBox('edAccount', {
        ...line,
        ...{ width: full - code - 16, x: (code + 16) / 2, y: 176, digits: true, maxLength: 24 },
      }),
      editBox('edPassword', { ...secret, y: 66, onEnter: { operation: 'touchLogin' } }),
      group('loginPanel', {}, [
        goldButton('btn_login', { ...action, key: 'titleRegUI_login', y: -76, tap: 'touchLogin' }),
        caption('lbl_other', { key: 'titleRegUI_other', look: 'small', size: 28, y: -210, width: full }),
        group('btn_icon', { y: -300, with: [part(Layout, { gapX: 20, resize: true })] }, [
          cyanButton('btn_facebook', { ...sign, text: 'Facebook', tap: 'touchFacebook' }),
          cyanButton('btn_google', { ...sign, text: 'Google', tap: 'touchGoogleLogin' }),
          cyanButton('btn_guest', { ...sign, key: 'titleRegUI_guest', icon: 'pilot', tap: 'touchGuest' }),
        ]),
      ]),
      group('registerPanel', {}, [
        editBox('edPassword2', { ...secret, y: -44, onEnter: { operation: 'touchRegister' } }),
        goldButton('btn_register', { ...action, key: 'titleRegUI_register', y: -226, tap: 'touchRegister' }),
      ]),
      group(
        'headPanel',
        { width: full, height: 700, active: false, with: [new BtnTouchSwallow()] },
        [
          frameSprite('toast', code, 80, 'country'),
          caption('lbl_country', { text: '+55', look: 'number', size: 34 }),
        ].map((one) => Object.assign(one, { x: (code - full) / 2, y: 84 })),
      ),
    ],
  ),
);
