/*
 * Builds the login screen as a group that hangs on the lower edge of the screen: the chosen server
 * on top, the start buttons between golden bars, the terms below. The two start buttons lie at the
 * same place. An AlignmentArray is made first and shared between the row of terms and the LoginUI
 * component.
 */
import { Align, Button, button, label, node, part, prefab, sprite, toggle } from 'engine';
import { LoginUI } from 'client/Script/game/ui/LoginUI';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { caption, frameSprite, iconSprite, kit, roundButton, startButton } from 'content/kit';
import { group } from 'content/kit/group';
import { FitWidth } from 'content/kit/FitWidth';

/**
 * Shared by the server's button and its light, which is a sibling of the button and not its child;
 * both must move together.
 */
const serverLine = 448;

/**
 * The server's name ends at 178 at the latest, which leaves room for the light at 222 and the
 * arrow at 284.
 */
const server = () =>
  button('btn_Server', { width: 660, height: 116, y: serverLine, press: 'none', tap: 'touchChoseLine' }, [
    frameSprite('panel', 660, 116),
    iconSprite('icon', 'server', 72, { x: -268 }),
    caption('lbl_server', {
      ...{ key: 'loginUI_server', look: 'small', anchorX: 0, x: -212, y: 24 },
      ...{ align: 'left', width: 360 },
    }),
    caption('lbl_lineName', { look: 'heading', anchorX: 0, x: -212, y: -16, align: 'left', width: 390 }),
    iconSprite('arrow', 'arrow', 40, { x: 284 }),
  ]);

/** The box to tick, and the words beside it, as one centred row. */
const terms = (line: AlignmentArray) => {
  const white = label('lbl_tipWhite', { size: 30, color: 0xc3d5f0, anchorX: 0, with: [line] });
  const yellow = label('lbl_tips', { size: 30, color: 0xffd978, anchorX: 0 });
  // Makes the words themselves open the terms, apart from the box that ticks them.
  yellow.addComponent(part(Button, { press: 'none', taps: [{ operation: 'touchTips' }] }));
  // The component sits on the white label and gets both labels in reading order, so it can be
  // filled only once they exist.
  line.nodeList = [white, yellow];
  // The row takes its gap from the same component, so that both space the labels by the same 10
  // units.
  return group('terms', { y: 132, with: [part(FitWidth, { gap: line.shifting })] }, [
    toggle('tg_btn', { width: 72, height: 88, checked: true, tap: 'touchToggle' }, [
      sprite('box', { picture: kit('box') }),
      iconSprite('checkmark', 'check', 44),
    ]),
    white,
    yellow,
  ]);
};

/** Golden bars that point at the button. */
const bars = (side: 'left' | 'right', x: number) =>
  sprite(side, { picture: kit(`plate_${side}`), x, y: 272, scale: 1.5 });

/** Lies over the loading scene, whose picture and title it shares. */
export const loginScreen = prefab('LoginUI', () => {
  const line = part(AlignmentArray, { trueLeftFalseRight: false, shifting: 10 });
  const fill = part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  // The field is named after a label but holds the AlignmentArray that sits on that label.
  return node('LoginUI', { with: [fill, part(LoginUI, { lbl_tipWhite: line })] }, [
    group('all', { width: 960, anchorY: 0, at: { bottom: 0, centerX: 0 } }, [
      server(),
      sprite('img_ServerLight', { x: 222, y: serverLine }),
      bars('left', -330),
      bars('right', 330),
      startButton('btn_touristLogin', { key: 'loginUI_enter', y: 272, tap: 'touchTouristLogin' }),
      startButton('btn_login', { key: 'titleRegUI_login', y: 272, tap: 'touchEnd' }),
      roundButton('btn_SwitchAccounts', {
        ...{ icon: 'friends', size: 100, key: 'switch_title', room: 208 },
        ...{ x: 366, y: 152, tap: 'touchSwitchAccounts' },
      }),
      terms(line),
      roundButton('btn_BEBUG', {
        ...{ icon: 'wrench', size: 100, text: 'DEBUG', x: -396, y: 152, active: false, tap: 'touchDEBUG' },
      }),
    ]),
  ]);
});
