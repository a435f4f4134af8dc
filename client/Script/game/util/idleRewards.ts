import { fastStringSplit } from 'client/Tool/define/cells';
import CommonExcel from 'client/Script/data/CommonExcel';
import { ADMgr } from 'client/Script/game/manager/ADMgr';

/**
 * What the day's quick claims cost, in their order: "free", "ad" for a video, else diamonds. They end before a
 * video that can't be played.
 */
export function idlePrices(): string[] {
  const { common } = CommonExcel;
  let free = common.mainLevelIdleRewardFreeTimes;
  let videos = common.mainLevelIdleRewardAdTimes;
  const prices = fastStringSplit(common.mainLevelIdleRewardCost, ';').map((price) => {
    if (price === '0' && free-- > 0) return 'free';
    if (price === '0' && videos-- > 0) return 'ad';
    return price;
  });
  const firstVideo = prices.indexOf('ad');
  return firstVideo < 0 || ADMgr.hasVideos ? prices : prices.slice(0, firstVideo);
}
