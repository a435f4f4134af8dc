import { partList } from './battle/bossParts';
import type { BossRow } from './battle/rows';
import { tables, type Table } from './Table';

const [ship, deep] = ['bgm_fight_boss_901;0;0;0', 'bgm_fight_boss_902;0'];

/** `owner` is the boss whose parts this one fights with. */
function boss(
  model: number,
  owner: number,
  bgSpeed: string | number,
  bgmProminence: string,
  rest: Partial<BossRow> = {},
): BossRow {
  return {
    res: `prefab_enemy_big_boss_${model}`,
    part: partList(owner),
    bgSpeed,
    bgmProminence,
    bossHealthBarNum: 100,
    small_res: `pic_big_boss_${model}`,
    ...rest,
  };
}

const dies = (die_effect: string) => ({ die_effect });
const waves = (autoMonsterLv: string | number) => ({ autoMonsterLv });

/** Speeds of the ground, stage by stage, and after the boss's end. */
const steady = '600;600;600;600;600';
const train = '1000;3000;5000;10000';

const bosses = (): Table<BossRow> => ({
  901101: boss(1, 901101, steady, ship, { ...waves('99999;99999;99999;99999'), ...dies('dieBoss1') }),
  902101: boss(2, 902101, '600;800;600', deep, { ...waves('99999;99999'), ...dies('dieBoss2') }),
  905101: boss(5, 905101, '600;1000;600', 'bgm_fight_boss_901;0', {
    ...waves('99999;99999'),
    ...dies('dieBoss5'),
  }),
  906101: boss(6, 906101, 100, deep, waves(99999)),
  907101: boss(7, 907101, train, ship, { ...waves('99999;0;99999;0'), ...dies('ef_plane_die_1') }),
  908101: boss(8, 908101, '800;1200;600', deep, dies('dieBoss8')),
  9011001: boss(1, 9011001, '600;600;600;1000', ship, {
    ...waves('91001;91002;91003;99998'),
    ...dies('dieBoss1'),
  }),
  9011002: boss(1, 9011001, steady, ship, dies('dieBoss1')),
  9021001: boss(2, 9021001, '600;800;600', deep, { ...waves('91002;91003'), ...dies('dieBoss2') }),
  9021002: boss(2, 9021001, '600;800;600', deep, dies('dieBoss2')),
  9031001: boss(3, 9031001, '600;800;1000;600', ship, dies('dieBoss3')),
  9031002: boss(3, 9031001, '0;0;0;0', ship, dies('dieBoss3')),
  9041001: boss(4, 9041001, steady, 'bgm_fight_boss_902;0;0;0', dies('dieBoss4')),
  9041002: boss(4, 9041001, '600;600;600;1000', 'bgm_fight_boss_902;0;0;0', dies('dieBoss4')),
  9051001: boss(5, 9051001, '600;1000;600', 'bgm_fight_boss_901;0', {
    ...waves('91001;91003'),
    ...dies('dieBoss5'),
  }),
  9051002: boss(5, 9051001, '600;1000;600', 'bgm_fight_boss_901;0', dies('dieBoss5')),
  9061001: boss(6, 906101, 100, deep, waves(91002)),
  9061002: boss(6, 906101, 100, deep),
  9071001: boss(7, 9071001, train, ship, { ...waves('91001;91002;91003;99998'), ...dies('ef_plane_die_1') }),
  9071002: boss(7, 9071001, '1000;2000;3000;4000;600', ship, dies('dieBoss7')),
  9081001: boss(8, 9081001, '800;1200;600', deep, dies('dieBoss8')),
  9081002: boss(8, 9081001, '800;1200;600', deep, dies('dieBoss8')),
});

export default tables({ boss: bosses });
