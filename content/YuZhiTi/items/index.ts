import { listed } from 'content/families';
import { boxCells } from './boxes';
import { bindCell } from './item_bind';
import { languageCell } from './item_language';
import { equipCell, scrapCell } from './equipment';
import { itemCells } from './item_item';
import { levelNode, link } from './item_level';
import { jumpCell } from './jump_item';
import { planeCell, starBonus } from './planes';
import { shopCells } from './shop';
import { leaderCell } from './leader_item';
import { mailCell } from './mail_item';
import { lineCell } from './test_login_item';
import { achievement, dailyMission, storyMission } from './missions';

/** The cells of lists and grids. */
export const cells = listed(
  ...itemCells,
  achievement,
  dailyMission,
  storyMission,
  mailCell,
  leaderCell,
  levelNode,
  link,
  jumpCell,
  ...[equipCell, scrapCell, planeCell, starBonus],
  ...boxCells,
  ...shopCells,
  ...[bindCell, languageCell, lineCell],
);
