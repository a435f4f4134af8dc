/*
 * Supplies the Italian texts for the shop, the chests, the purchase and video messages and the
 * card payment form. Numbered marks take the changing amounts, color tags set off the rare grade
 * and its count, and lines receives the texts that have a fixed break.
 */
import { lines, type Texts } from '../Texts';

/**
 * The marks go by number, not by place in the sentence. In shop_draw_notEnough {2} comes first:
 * with 300 as the first value and 2 as the second it reads "Chiavi mancanti: 2", then "Diamanti
 * mancanti per comprare chiavi: 300". Swapping the marks to follow the word order would exchange
 * keys and diamonds. In the payment form, Tips texts describe what a field wants, while EmptyTips
 * texts ask for the missing entry.
 */
export const shop: Texts = {
  shopUI_tipsRefresh: 'Nuovi arrivi nel negozio',
  shop_itemFree: 'Gratis',
  shop_itemStock: 'Scorte:',
  shop_menuRef: 'Nuovi arrivi tra',
  tips_shopBuyTile: 'Compra',
  tips_shopBuyItemNum: 'Quantità',

  shop_drawOne: 'Apri ×1',
  shop_drawTen: 'Apri ×10',
  shop_drawTap: 'Tocca per aprire',
  shop_drawTitle1: 'Cassa equipaggiamento',
  shop_drawTitle2: 'Cassa aereo',
  shop_drawTenMsg:
    'Estrazioni fino a un oggetto <color=#ffb02e>SSR</color> garantito: <color=#ffb02e>{1}</color>',
  shop_draw_Tile: "Che cosa c'è dentro",
  shop_draw_Desc: lines(
    'Ogni estrazione segue le probabilità qui sotto.',
    'Un oggetto <color=#ffb02e>SSR</color> è garantito entro <color=#ffb02e>{1}</color> estrazioni.',
  ),
  shop_draw_check: 'Spendere {1} diamanti e aprire? (Casse senza chiave: {2})',
  shop_draw_notEnough: lines('Chiavi mancanti: {2}', 'Diamanti mancanti per comprare chiavi: {1}'),

  googlePayOK: 'Acquisto riuscito',
  googlePayFail: 'Acquisto non riuscito',
  AD_play_video_Finish: 'Grazie per la visione',
  AD_play_video_Cancel: 'Non hai guardato il video fino alla fine',
  AD_play_video_Fail: 'Impossibile riprodurre il video',

  payUI_title: 'Paga con carta',
  payUI_payName: 'Nome',
  payUI_payEmail: 'E-mail',
  payUI_payPhone: 'Telefono',
  payUI_payBankCard: 'Numero carta',
  payUI_payBankCode: 'Codice banca',
  payUI_confirm: 'Paga',
  payUI_payNameTips: 'Il tuo nome, come sulla carta',
  payUI_payNameEmptyTips: 'Inserisci il tuo nome',
  payUI_payEmailTips: 'Il tuo indirizzo e-mail',
  payUI_payEmailEmptyTips: 'Inserisci il tuo indirizzo e-mail',
  payUI_payPhoneTips: 'Il tuo telefono',
  payUI_payPhoneEmptyTips: 'Inserisci il tuo numero di telefono',
  payUI_payBankCardTips: 'Il numero sulla tua carta',
  payUI_payBankCardEmptyTips: 'Inserisci il numero della carta',
  payUI_payBankCodeTips: 'Il codice della tua banca',
};
