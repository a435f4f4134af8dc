/*
 * Provides the en_ph wording for the shop, the equipment and plane boxes, purchase and video
 * results, and the card payment form. Most values are plain strings; those with two parts are put
 * together by lines. Numbered placeholders carry the amounts, and color tags pick out the SSR
 * guarantee inside the sentence.
 */
import { lines, type Texts } from '../Texts';

/**
 * Placeholder numbers follow meaning, not reading order. In shop_draw_check {2} is the number of
 * keys the player lacks and {1} the diamonds to spend instead, so 3 keys and 300 diamonds give
 * "Kulang ka ng 3 key. Gumastos ng 300 diamonds para buksan?". Swapping the numbers to suit the
 * sentence would swap the amounts. shop_draw_notEnough keeps the same roles, with {1} as the
 * diamonds still lacking. In shop_drawTenMsg and shop_draw_Desc {1} is instead the number of draws
 * within which an SSR item is guaranteed, so both should be given the same count. In the payment
 * form, the Tips keys hold hints and the EmptyTips keys ask for a field left blank.
 */
export const shop: Texts = {
  shopUI_tipsRefresh: 'May bagong items sa shop',
  shop_itemFree: 'Libre',
  shop_itemStock: 'Stock:',
  shop_menuRef: 'New items in',
  tips_shopBuyTile: 'Bilhin',
  tips_shopBuyItemNum: 'Ilan',

  shop_drawOne: 'Buksan X1',
  shop_drawTen: 'Buksan X10',
  shop_drawTap: 'I-tap para buksan',
  shop_drawTitle1: 'Equipment Box',
  shop_drawTitle2: 'Plane Box',
  shop_drawTenMsg:
    'Siguradong may <color=#ffb02e>SSR</color> item sa loob ng <color=#ffb02e>{1}</color> draws',
  shop_draw_Tile: 'Ano ang Laman',
  shop_draw_Desc: lines(
    'Nasa ibaba ang chances ng bawat draw.',
    'Siguradong may <color=#ffb02e>SSR</color> item sa loob ng <color=#ffb02e>{1}</color> draws.',
  ),
  shop_draw_check: 'Kulang ka ng {2} key. Gumastos ng {1} diamonds para buksan?',
  shop_draw_notEnough: lines('Kulang na keys: {2}', 'Kulang na diamonds pambili ng keys: {1}'),

  googlePayOK: 'Successful ang pagbili',
  googlePayFail: 'Hindi natuloy ang pagbili',
  AD_play_video_Finish: 'Salamat sa panonood',
  AD_play_video_Cancel: 'Hindi natapos ang video',
  AD_play_video_Fail: 'Hindi ma-play ang video',

  payUI_title: 'Card Payment',
  payUI_payName: 'Pangalan',
  payUI_payEmail: 'Email',
  payUI_payPhone: 'Phone',
  payUI_payBankCard: 'Card number',
  payUI_payBankCode: 'Bank code',
  payUI_confirm: 'Bayaran',
  payUI_payNameTips: 'Pangalan mo, gaya ng nasa card',
  payUI_payNameEmptyTips: 'Pakilagay ang pangalan mo',
  payUI_payEmailTips: 'Email address mo',
  payUI_payEmailEmptyTips: 'Pakilagay ang email address mo',
  payUI_payPhoneTips: 'Phone number mo',
  payUI_payPhoneEmptyTips: 'Pakilagay ang phone number mo',
  payUI_payBankCardTips: 'Ang number sa card mo',
  payUI_payBankCardEmptyTips: 'Pakilagay ang card number mo',
  payUI_payBankCodeTips: 'Ang code ng bangko mo',
};
