/*
 * Holds the German texts of the shop, boxes, purchases and card payment as a flat table that de.ts
 * spreads into the German table.
 */
import { lines, type Texts } from '../Texts';

/**
 * In the rich texts {1} stands inside the color tag, so the number takes the colour: with 10,
 * shop_drawTenMsg reads "In 10 Kisten ist sicher etwas mit SSR", with 10 and SSR highlighted. Each
 * opening tag needs its closing one, or the colour has no end. In the card payment texts, a key
 * ending in EmptyTips asks for the input that the matching key ending in Tips describes.
 */
export const shop: Texts = {
  shopUI_tipsRefresh: 'Der Laden hat neue Waren',
  shop_itemFree: 'Kostenlos',
  shop_itemStock: 'Vorrat:',
  shop_menuRef: 'Neue Waren in',
  tips_shopBuyTile: 'Kaufen',
  tips_shopBuyItemNum: 'Menge',

  shop_drawOne: '1 öffnen',
  shop_drawTen: '10 öffnen',
  shop_drawTitle1: 'Ausrüstungskiste',
  shop_drawTitle2: 'Flugzeugkiste',
  shop_drawTenMsg: 'In <color=#ffb02e>{1}</color> Kisten ist sicher etwas mit <color=#ffb02e>SSR</color>',
  shop_draw_Tile: 'Inhalt',
  shop_draw_Desc: lines(
    'Für jede Kiste gelten die Chancen unten.',
    'In <color=#ffb02e>{1}</color> Kisten ist sicher etwas mit <color=#ffb02e>SSR</color>.',
  ),
  shop_draw_check: '{1} Diamanten für {2} Kisten ausgeben und öffnen?',
  shop_draw_notEnough: 'Nicht genug Gegenstände',

  googlePayOK: 'Der Kauf hat geklappt',
  googlePayFail: 'Der Kauf ist fehlgeschlagen',
  AD_play_video_Fail: 'Das Video konnte nicht gezeigt werden',

  payUI_title: 'Kartenzahlung',
  payUI_payName: 'Name',
  payUI_payEmail: 'E-Mail',
  payUI_payPhone: 'Telefon',
  payUI_payBankCard: 'Kartennummer',
  payUI_payBankCode: 'Bankleitzahl',
  payUI_confirm: 'Zahlen',
  payUI_payEmailTips: 'Deine E-Mail-Adresse',
  payUI_payEmailEmptyTips: 'Bitte gib deine E-Mail-Adresse ein',
  payUI_payPhoneTips: 'Deine Telefonnummer',
  payUI_payPhoneEmptyTips: 'Bitte gib deine Telefonnummer ein',
  payUI_payBankCardTips: 'Die Nummer auf deiner Karte',
  payUI_payBankCardEmptyTips: 'Bitte gib deine Kartennummer ein',
  payUI_payBankCodeTips: 'Die Leitzahl deiner Bank',
};
