import type { InkName } from './inks';

/** How broad beams burn, and in which light. */
export const beams: Record<string, [width: number, ink: InkName]> = {
  bullet_laser_1_1001: [26, 'cyan'],
  bullet_laser_1_3001: [26, 'gold'],
  bullet_laser_1_4001: [44, 'mint'],
  bullet_laser_1_6001: [32, 'azure'],
  bullet_laser_1_7001: [36, 'lilac'],
  bullet_laser_4_1001: [22, 'snow'],
  bullet_laser_5_4001: [40, 'mint'],
  bullet_laser_5_7001: [44, 'gold'],
  bullet_laser_6_2001: [30, 'gold'],
  bullet_laser_7_2001: [60, 'snow'],
  bullet_enemy_laser_2: [46, 'magenta'],
  bullet_enemy_laser_3: [30, 'magenta'],
  bullet_enemy_laser_5: [36, 'orange'],
  bullet_enemy_core_1: [60, 'violet'],
  bullet_enemy_core_2: [76, 'magenta'],
  ef_skill_1003: [44, 'cyan'],
  ef_skill_1012: [70, 'lilac'],
  ef_skill_1014: [56, 'gold'],
  ef_skill_1016: [56, 'mint'],
};
