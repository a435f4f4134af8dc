import { lines, type Texts } from '../Texts';

/** The shop, boxes, payments and videos. */
export const shop: Texts = {
  shopUI_tipsRefresh: 'The shop has been restocked',
  shop_itemFree: 'Free',
  shop_itemStock: 'Stock:',
  shop_menuRef: 'Restocks in',
  tips_shopBuyTile: 'Buy',
  tips_shopBuyItemNum: 'Quantity',

  shop_drawOne: 'Open X1',
  shop_drawTen: 'Open X10',
  shop_drawTap: 'Tap to open',
  shop_drawTitle1: 'Equipment Box',
  shop_drawTitle2: 'Aircraft Box',
  shop_drawTenMsg:
    'Draws until a guaranteed <color=#ffb02e>SSR ⬥⬥⬥⬥</color> item: <color=#ffb02e>{1}</color>',
  shop_draw_Tile: 'What Is Inside',
  shop_draw_Desc: lines(
    'Each draw follows the chances below.',
    'An <color=#ffb02e>SSR ⬥⬥⬥⬥</color> item is guaranteed within <color=#ffb02e>{1}</color> draws.',
  ),
  shop_draw_check: 'Missing keys: {2}. Spend {1} diamonds instead?',
  shop_draw_notEnough: lines('Missing keys: {2}', 'Diamonds still needed to buy them: {1}'),

  googlePayOK: 'Purchase successful',
  googlePayFail: 'The purchase failed',
  AD_play_video_Finish: 'Thanks for watching',
  AD_play_video_Cancel: 'Watch the video to the end to get your reward',
  AD_play_video_Fail: 'The video could not be played',

  payUI_title: 'Card Payment',
  payUI_payName: 'Name',
  payUI_payEmail: 'E-mail',
  payUI_payPhone: 'Phone',
  payUI_payBankCard: 'Card number',
  payUI_payBankCode: 'Bank code',
  payUI_confirm: 'Pay',
  payUI_payNameTips: 'Your name, as on the card',
  payUI_payNameEmptyTips: 'Please enter your name',
  payUI_payEmailTips: 'Your e-mail address',
  payUI_payEmailEmptyTips: 'Please enter your e-mail address',
  payUI_payPhoneTips: 'Your phone number',
  payUI_payPhoneEmptyTips: 'Please enter your phone number',
  payUI_payBankCardTips: 'The number on your card',
  payUI_payBankCardEmptyTips: 'Please enter your card number',
  payUI_payBankCodeTips: 'The code of your bank',

  ShopExcel_shopType_shopName_101: 'Supplies',
  ShopExcel_shopType_shopName_102: 'Diamonds',
  ShopExcel_shopType_shopName_103: 'Gold',
  ShopExcel_shopType_shopName_104: 'Daily Deals',
  ShopExcel_shopType_shopName_201: 'Shards',
  ShopExcel_shopType_shopName_301: 'Workshop',
};
