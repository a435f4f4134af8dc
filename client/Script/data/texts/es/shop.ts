import { lines, type Texts } from '../Texts';

/** The shop, boxes, payments and videos. */
export const shop: Texts = {
  shopUI_tipsRefresh: 'La tienda tiene artículos nuevos',
  shop_itemFree: 'Gratis',
  shop_itemStock: 'Quedan:',
  shop_menuRef: 'Novedades en',
  tips_shopBuyTile: 'Comprar',
  tips_shopBuyItemNum: 'Cantidad',

  shop_drawOne: 'Abrir ×1',
  shop_drawTen: 'Abrir ×10',
  shop_drawTap: 'Toca para abrir',
  shop_drawTitle1: 'Caja de equipo',
  shop_drawTitle2: 'Caja de avión',
  shop_drawTenMsg:
    'Tiradas hasta un objeto <color=#ffb02e>SSR</color> garantizado: <color=#ffb02e>{1}</color>',
  shop_draw_Tile: 'Qué hay dentro',
  shop_draw_Desc: lines(
    'Cada tirada sigue las probabilidades de abajo.',
    'Objeto <color=#ffb02e>SSR</color> garantizado en un máximo de <color=#ffb02e>{1}</color> tiradas.',
  ),
  shop_draw_check: 'Llaves que faltan: {2}. ¿Gastar {1} diamantes en su lugar?',
  shop_draw_notEnough: lines('Llaves que faltan: {2}', 'Diamantes que faltan para comprar llaves: {1}'),

  googlePayOK: 'Compra realizada',
  googlePayFail: 'La compra falló',
  AD_play_video_Finish: 'Gracias por ver el video',
  AD_play_video_Cancel: 'Mira el video hasta el final para recibir la recompensa',
  AD_play_video_Fail: 'No se pudo reproducir el video',

  payUI_title: 'Pago con tarjeta',
  payUI_payName: 'Nombre',
  payUI_payEmail: 'Correo',
  payUI_payPhone: 'Teléfono',
  payUI_payBankCard: 'Número de tarjeta',
  payUI_payBankCode: 'Código del banco',
  payUI_confirm: 'Pagar',
  payUI_payNameTips: 'Tu nombre, como en la tarjeta',
  payUI_payNameEmptyTips: 'Escribe tu nombre',
  payUI_payEmailTips: 'Tu correo electrónico',
  payUI_payEmailEmptyTips: 'Escribe tu correo electrónico',
  payUI_payPhoneTips: 'Tu número de teléfono',
  payUI_payPhoneEmptyTips: 'Escribe tu número de teléfono',
  payUI_payBankCardTips: 'El número de tu tarjeta',
  payUI_payBankCardEmptyTips: 'Escribe el número de tu tarjeta',
  payUI_payBankCodeTips: 'El código de tu banco',

  ShopExcel_shopType_shopName_101: 'Suministros',
  ShopExcel_shopType_shopName_102: 'Diamantes',
  ShopExcel_shopType_shopName_103: 'Oro',
  ShopExcel_shopType_shopName_104: 'Ofertas del día',
  ShopExcel_shopType_shopName_201: 'Fragmentos',
  ShopExcel_shopType_shopName_301: 'Taller',
};
