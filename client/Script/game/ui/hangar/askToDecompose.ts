import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';

/** Asks before something of value is chosen to be taken apart, until the player wants no more such questions. */
export function askToDecompose(answer: (isSure: boolean) => void): void {
  if (DataMgr.ins.getTipsDecomposeEquip()) return answer(true);
  const message = {
    msg: i18nMgr.t('dec_TipsTxt'),
    msgTips: i18nMgr.t('dec_TipsTip'),
    type: TipsEnum.OK_CANCEL_TIPS,
    // Every way out of the question must answer it.
    isTouchBgClose: true,
  };
  UIMgr.showTipsUI(message, null, (isSure, noMore) => {
    if (noMore) DataMgr.ins.setTipsDecomposeEquip(true);
    answer(isSure);
  });
}
