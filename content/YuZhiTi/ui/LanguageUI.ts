/*
 * Builds the language popup with three choices in a column and gives the same three buttons to the
 * LanguageUI component, along with the card pictures for its two looks.
 */
import { button, type Node, part, prefab } from 'engine';
import { LanguageUI } from 'client/Script/game/ui/LanguageUI';
import { caption, kit, popup } from 'content/kit';

const margin = 48;

/**
 * Names count from 1 but the data from 0: index 2 gives btn3 with data '2' at y -122.
 */
const choice = (index: number): Node =>
  button(
    `btn${index + 1}`,
    {
      ...{ picture: kit('card'), kind: 'sliced', width: 480 + margin, height: 110 + margin },
      ...{ y: 150 - index * 136, press: 'scale', tap: 'touchEnd', data: String(index) },
    },
    [caption('lbl', { size: 36, width: 400 })],
  );

export const languageChoice = prefab('LanguageUI', () => {
  const btnlist = [0, 1, 2].map(choice);
  const screen = part(LanguageUI, { btnlist, chose1_spf: kit('card_gold'), chose2_spf: kit('card') });
  return popup(
    'LanguageUI',
    {
      ...{ width: 640, height: 560, key: 'tips_SettingLan', plate: 360 },
      ...{ close: 'closeTouchEnd', outside: 'closeUI', with: [screen] },
    },
    btnlist,
  );
});
