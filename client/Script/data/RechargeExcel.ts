/*
 * Links each project to a price point and an award. `rechargeId` is a key of `recharge`, not a
 * position: project 2 uses point 5.
 */
import type { ProjectRow, RechargeRow } from './economy/rows';
import type { Table } from './Table';

const product = (id: number, rechargeId: number): ProjectRow => ({
  rechargeId,
  payType: 1,
  isDouble: 1,
  awardId: id,
});

const project: Table<ProjectRow> = {
  1: product(1, 1),
  2: product(2, 5),
  3: product(3, 10),
  4: product(4, 20),
  5: product(5, 50),
  6: product(6, 100),
};

/**
 * Both prices come from the id: 5 gives 499 cents and a price of 4.99. `cardPrice` is 570 times
 * the id, here 2850.
 */
const point = (id: number, diamonds: number): RechargeRow => ({
  price: (id * 100 - 1) / 100,
  cents: id * 100 - 1,
  iosRecharge: `Recharge_${id}`,
  googleRecharge: `package_${id}`,
  xiaomiRecharge: `recharge_${id}`,
  overRecharge: `${diamonds} Diamonds`,
  cardPrice: 570 * id,
});

const recharge: Table<RechargeRow> = {
  1: point(1, 60),
  5: point(5, 320),
  10: point(10, 648),
  20: point(20, 1280),
  50: point(50, 3280),
  100: point(100, 6480),
};

export default { project, recharge };
