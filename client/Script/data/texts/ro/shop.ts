import { lines, type Texts } from '../Texts';

export const shop: Texts = {
  shopUI_tipsRefresh: 'Au venit noutăți în magazin',
  shop_itemFree: 'Gratis',
  shop_itemStock: 'Stoc:',
  shop_menuRef: 'Noutăți în',
  tips_shopBuyTile: 'Cumpără',
  tips_shopBuyItemNum: 'Cantitate',

  shop_drawOne: 'Deschide X1',
  shop_drawTen: 'Deschide X10',
  shop_drawTap: 'Atinge cutia',
  shop_drawTitle1: 'Cutie de echipament',
  shop_drawTitle2: 'Cutie de avion',
  shop_drawTenMsg:
    'Extrageri până la un <color=#ffb02e>SSR</color> sigur: cel mult <color=#ffb02e>{1}</color>',
  shop_draw_Tile: 'Ce e înăuntru',
  shop_draw_Desc: lines(
    'Fiecare extragere urmează șansele de mai jos.',
    'Extrageri până la un obiect <color=#ffb02e>SSR</color> sigur: cel mult <color=#ffb02e>{1}</color>.',
  ),
  shop_draw_check: 'Cutii: {2}, preț în diamante: {1}. Le cumperi și le deschizi?',
  shop_draw_notEnough: 'Prea puține obiecte',

  googlePayOK: 'Cumpărătură reușită',
  googlePayFail: 'Cumpărătura a eșuat',
  AD_play_video_Finish: 'Mulțumim că te-ai uitat',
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
  payUI_payNameEmptyTips: 'Scrie-ți numele',
  payUI_payEmailTips: 'Adresa ta de e-mail',
  payUI_payEmailEmptyTips: 'Scrie-ți adresa de e-mail',
  payUI_payPhoneTips: 'Numărul tău de telefon',
  payUI_payPhoneEmptyTips: 'Scrie-ți numărul de telefon',
  payUI_payBankCardTips: 'Numărul de pe cardul tău',
  payUI_payBankCardEmptyTips: 'Scrie numărul cardului',
  payUI_payBankCodeTips: 'Codul băncii tale',
};
