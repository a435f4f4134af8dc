import type { Table } from './Table';

/** Kept as design data: nothing reads this module. */

const help: Table<{ name: string; desc: string }> = {
  301: { name: '提示', desc: '宝箱会随时间积累奖励，最多积累8小时。' },
};

export default { help };
