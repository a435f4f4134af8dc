/*
 * Tabulates three activities by id: every row spreads the same three time values and adds its own
 * interval, and the third has no icon.
 */
import type { Table } from './Table';

/** Kept as design data: nothing reads this module. */

interface ActivityRow {
  name: string;
  beforeTime: number;
  nowTime: number;
  afterTime: number;
  intervalTime: number;
  icon?: string;
}

const always = { beforeTime: -1, nowTime: -1, afterTime: -1 };

const activitySystem: Table<ActivityRow> = {
  1: { name: '首充', ...always, intervalTime: -1, icon: 'icon_main_1' },
  2: { name: '七日签到', ...always, intervalTime: 0, icon: 'icon_main_2' },
  3: { name: '累计签到', ...always, intervalTime: 0 },
};

export default { activitySystem };
