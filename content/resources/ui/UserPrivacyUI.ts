/*
 * Builds the privacy popup from an icon, a rich text over a tappable plate, and one button. The
 * text is made first because the component needs its RichText; among the children it follows the
 * plate, so that it lies on top.
 */
import { Button, part, prefab, RichText, richText } from 'engine';
import { UserPrivacyUI } from 'client/Script/game/ui/UserPrivacyUI';
import { goldButton, iconSprite, popup, well } from 'content/kit';
import { group } from 'content/kit/group';

export const privacyScreen = prefab('UserPrivacyUI', () => {
  const words = richText('lbl', {
    width: 620,
    wrap: 620,
    size: 34,
    lineHeight: 1.35,
    align: 'center',
    y: -20,
  });
  // Goes on the plate's group and not on the text, so `touchUrl` isn't tied to the words alone.
  const link = part(Button, { press: 'none', taps: [{ operation: 'touchUrl' }] });
  const screen = part(UserPrivacyUI, { lbl: words.getComponent(RichText)! });
  return popup(
    'UserPrivacyUI',
    {
      width: 800,
      height: 640,
      key: 'agreeUI_tile',
      plate: 460,
      close: false,
      vanishes: true,
      with: [screen],
    },
    [
      iconSprite('sign', 'armour', 120, { y: 170 }),
      group('btn_url', { width: 680, height: 210, y: -20, with: [link] }, [
        well('bg', { width: 680, height: 210 }),
      ]),
      words,
      goldButton('btn_out', { key: 'agreeUI_agr', y: -226, width: 380, tap: 'touchEnd' }),
    ],
  );
});
