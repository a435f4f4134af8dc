/*
 * Builds the card payment form: five labelled fields one under another and a button that confirms.
 * Every field is made by the same helper, which names the label and the edit box from one stem, so
 * 'chaName' gives lbl_chaName and edb_chaName.
 */
import { type Node, prefab } from 'engine';
import { PayUI } from 'client/Script/game/ui/PayUI';
import { caption, editBox, goldButton, popup } from 'content/kit';

/** A line of the form with its name above it. */
const line = (
  name: string,
  key: string,
  y: number,
  more: { digits?: boolean; maxLength: number },
): Node[] => [
  caption(`lbl_${name}`, { key, anchorX: 0, x: -340, y: y + 66, align: 'left', width: 680 }),
  editBox(`edb_${name}`, { width: 690, y, ...more }),
];

/**
 * Fields are 156 apart, from y 350 down to -274. Phone and card number ask for digits; the other
 * fields just limit the length.
 */
export const cardPayment = prefab('PayUI', () =>
  popup(
    'PayUI',
    {
      ...{ width: 820, height: 1060, plate: 460, key: 'payUI_title', outside: false },
      with: [new PayUI()],
    },
    [
      ...line('chaName', 'payUI_payName', 350, { maxLength: 80 }),
      ...line('chaEmail', 'payUI_payEmail', 194, { maxLength: 120 }),
      ...line('chaPhone', 'payUI_payPhone', 38, { maxLength: 24, digits: true }),
      ...line('chaBankCard', 'payUI_payBankCard', -118, { maxLength: 24, digits: true }),
      ...line('chaBankCode', 'payUI_payBankCode', -274, { maxLength: 24 }),
      goldButton('btn_pay', { key: 'payUI_confirm', width: 400, height: 120, y: -426, tap: 'touchPay' }),
    ],
  ),
);
