/*
 * Supplies the Romanian words for spending: the shop, opening boxes, the outcome of purchases and
 * videos, and the card payment form. The box texts carry numbered placeholders and colour tags
 * that have to survive translation, while the rest are plain labels and messages. In the payment
 * form a field's texts share a stem: the bare key is its label, Tips its hint and EmptyTips the
 * request to fill it in. The bank code has a label and a hint only.
 */
import { lines, type Texts } from '../Texts';

/**
 * In shop_draw_check and shop_draw_notEnough, {1} is an amount of diamonds and {2} counts boxes
 * without a key or missing keys. The second text mentions {2} first, which is fine because
 * placeholders go by number and not by position. With 300 for {1} and 2 for {2} it reads "Chei
 * lipsă: 2", then "Diamante lipsă pentru a cumpăra chei: 300". The texts test sorts the marks
 * before comparing, so it can't notice the two numbers being swapped. In shop_draw_Desc, {1} sits
 * inside a Romanian ordinal: 50 gives "a 50-a".
 */
export const shop: Texts = {
  shopUI_tipsRefresh: 'Au venit noutăți în magazin',
  shop_itemFree: 'Gratis',
  shop_itemStock: 'Stoc:',
  shop_menuRef: 'Noutăți în',
  tips_shopBuyTile: 'Cumpără',
  tips_shopBuyItemNum: 'Cantitate',

  shop_drawOne: 'Deschide 1',
  shop_drawTen: 'Deschide 10',
  shop_drawTap: 'Atinge cutia',
  shop_drawTitle1: 'Cutie cu echipament',
  shop_drawTitle2: 'Cutie cu avion',
  shop_drawTenMsg:
    'Extrageri până la un <color=#ffb02e>SSR</color> garantat: cel mult <color=#ffb02e>{1}</color>',
  shop_draw_Tile: 'Ce e înăuntru',
  shop_draw_Desc: lines(
    'Fiecare extragere urmează șansele de mai jos.',
    'Un obiect <color=#ffb02e>SSR</color> e garantat cel târziu la a <color=#ffb02e>{1}</color>-a extragere.',
  ),
  shop_draw_check: 'Cheltuiești {1} de diamante și deschizi? (Cutii fără cheie: {2})',
  shop_draw_notEnough: lines('Chei lipsă: {2}', 'Diamante lipsă pentru a cumpăra chei: {1}'),

  googlePayOK: 'Achiziție reușită',
  googlePayFail: 'Achiziția a eșuat',
  AD_play_video_Finish: 'Mulțumim pentru vizionare',
  AD_play_video_Cancel: 'Videoclipul nu a fost văzut până la capăt',
  AD_play_video_Fail: 'Videoclipul nu a putut fi redat',

  payUI_title: 'Plată cu cardul',
  payUI_payName: 'Nume',
  payUI_payEmail: 'E-mail',
  payUI_payPhone: 'Telefon',
  payUI_payBankCard: 'Număr card',
  payUI_payBankCode: 'Cod bancă',
  payUI_confirm: 'Plătește',
  payUI_payNameTips: 'Numele tău, ca pe card',
  payUI_payNameEmptyTips: 'Introdu numele tău',
  payUI_payEmailTips: 'Adresa ta de e-mail',
  payUI_payEmailEmptyTips: 'Introdu adresa de e-mail',
  payUI_payPhoneTips: 'Numărul tău de telefon',
  payUI_payPhoneEmptyTips: 'Introdu numărul de telefon',
  payUI_payBankCardTips: 'Numărul de pe cardul tău',
  payUI_payBankCardEmptyTips: 'Introdu numărul cardului',
  payUI_payBankCodeTips: 'Codul băncii tale',
};
