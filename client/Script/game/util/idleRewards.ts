import { fastStringSplit } from 'client/Tool/define/cells';
import CommonExcel from 'client/Script/data/CommonExcel';

/** What the day's quick claims cost, in their order: "free", "ad" for a video, else diamonds. */
export function idlePrices(): string[] {
  const { common } = CommonExcel;
  let free = common.mainLevelIdleRewardFreeTimes;
  let videos = common.mainLevelIdleRewardAdTimes;
  return fastStringSplit(common.mainLevelIdleRewardCost, ';').map((price) => {
    if (price === '0' && free-- > 0) return 'free';
    if (price === '0' && videos-- > 0) return 'ad';
    return price;
  });
}
