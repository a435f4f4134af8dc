import { lines, type Texts } from '../Texts';

/** The shop, boxes, payments and videos. */
export const shop: Texts = {
  shopUI_tipsRefresh: 'La boutique a de nouveaux articles',
  shop_itemFree: 'Gratuit',
  shop_itemStock: 'Stock :',
  shop_menuRef: 'Nouveautés dans',
  tips_shopBuyTile: 'Acheter',
  tips_shopBuyItemNum: 'Quantité',

  shop_drawOne: 'Ouvrir ×1',
  shop_drawTen: 'Ouvrir ×10',
  shop_drawTap: 'Touche pour ouvrir',
  shop_drawTitle1: 'Caisse d’équipement',
  shop_drawTitle2: 'Caisse d’avion',
  shop_drawTenMsg:
    'Tirages jusqu’à un objet <color=#ffb02e>SSR ⬥⬥⬥⬥</color> garanti : <color=#ffb02e>{1}</color>',
  shop_draw_Tile: 'Contenu',
  shop_draw_Desc: lines(
    'Chaque tirage suit les probabilités ci-dessous.',
    'Un objet <color=#ffb02e>SSR ⬥⬥⬥⬥</color> est garanti en <color=#ffb02e>{1}</color> tirages.',
  ),
  shop_draw_check: 'Clés manquantes : {2}. Dépenser {1} diamants à la place ?',
  shop_draw_notEnough: lines('Clés manquantes : {2}', 'Diamants manquants pour acheter des clés : {1}'),

  googlePayOK: 'Achat réussi',
  googlePayFail: 'L’achat a échoué',
  AD_play_video_Finish: 'Merci d’avoir regardé',
  AD_play_video_Cancel: 'La vidéo n’a pas été vue jusqu’au bout',
  AD_play_video_Fail: 'La vidéo n’a pas pu être lue',

  payUI_title: 'Paiement par carte',
  payUI_payName: 'Nom',
  payUI_payEmail: 'E-mail',
  payUI_payPhone: 'Téléphone',
  payUI_payBankCard: 'Numéro de carte',
  payUI_payBankCode: 'Code banque',
  payUI_confirm: 'Payer',
  payUI_payNameTips: 'Ton nom, comme sur la carte',
  payUI_payNameEmptyTips: 'Entre ton nom',
  payUI_payEmailTips: 'Ton adresse e-mail',
  payUI_payEmailEmptyTips: 'Entre ton adresse e-mail',
  payUI_payPhoneTips: 'Ton numéro de téléphone',
  payUI_payPhoneEmptyTips: 'Entre ton numéro de téléphone',
  payUI_payBankCardTips: 'Le numéro de ta carte',
  payUI_payBankCardEmptyTips: 'Entre le numéro de ta carte',
  payUI_payBankCodeTips: 'Le code de ta banque',

  ShopExcel_shopType_shopName_101: 'Provisions',
  ShopExcel_shopType_shopName_102: 'Diamants',
  ShopExcel_shopType_shopName_103: 'Or',
  ShopExcel_shopType_shopName_104: 'Offres du jour',
  ShopExcel_shopType_shopName_201: 'Fragments',
  ShopExcel_shopType_shopName_301: 'Atelier',
};
