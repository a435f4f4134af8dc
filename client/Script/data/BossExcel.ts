/*
 * Gives each boss one row with its resources, parts, ground speeds, music and end effect. `boss`
 * fills in what follows from kind and owner, and small helpers add the optional fields. `tables`
 * receives the function `bosses`, not finished rows, so the rows are built when it is called.
 */
import { type BossKind, bossKinds } from './battle/bossKinds';
import { partList } from './battle/bossParts';
import type { BossRow } from './battle/rows';
import { tables, type Table } from './Table';

const { battleship, crab, manta, orb, ark, spider, dreadnought, cruiser } = bossKinds;

/**
 * Music values shared by many rows. A row that needs the same track with another number of zeros
 * writes the text out, as 905101 does.
 */
const [ship, deep] = ['bgm_fight_boss_901;0;0;0', 'bgm_fight_boss_902;0'];

/** `owner` is the boss whose parts this one fights with. */
function boss(
  kind: BossKind,
  owner: number,
  bgSpeed: string | number,
  bgmProminence: string,
  rest: Partial<BossRow> = {},
): BossRow {
  // `rest` is spread last, so a field in it wins over those set here. Both resource names follow
  // the kind, the parts follow the owner: 9011002 has owner 9011001 and so shares its parts.
  return {
    res: `prefab_enemy_big_boss_${kind}`,
    part: partList(owner),
    bgSpeed,
    bgmProminence,
    bossHealthBarNum: 100,
    small_res: `pic_big_boss_${kind}`,
    ...rest,
  };
}

/**
 * Makes a fragment for `rest`. A row that leaves it out, such as 906101, has no `die_effect` key
 * at all.
 */
const dies = (die_effect: string) => ({ die_effect });
/**
 * Takes a list as text, or a plain number as 906101 passes it.
 */
const waves = (autoMonsterLv: string | number) => ({ autoMonsterLv });

/** Speeds of the ground, stage by stage, and after the boss's end. */
const steady = '600;600;600;600;600';
const rush = '1000;3000;5000;10000';

/**
 * The owner may be another row's id: 9061001 and 9061002 both take the parts of 906101, so
 * changing those parts reaches all three rows.
 */
const bosses = (): Table<BossRow> => ({
  901101: boss(battleship, 901101, steady, ship, {
    ...waves('99999;99999;99999;99999'),
    ...dies('dieBoss1'),
  }),
  902101: boss(crab, 902101, '600;800;600', deep, { ...waves('99999;99999'), ...dies('dieBoss2') }),
  905101: boss(ark, 905101, '600;1000;600', 'bgm_fight_boss_901;0', {
    ...waves('99999;99999'),
    ...dies('dieBoss5'),
  }),
  906101: boss(spider, 906101, 100, deep, waves(99999)),
  907101: boss(dreadnought, 907101, rush, ship, { ...waves('99999;0;99999;0'), ...dies('ef_plane_die_1') }),
  908101: boss(cruiser, 908101, '800;1200;600', deep, dies('dieBoss8')),
  9011001: boss(battleship, 9011001, '600;600;600;1000', ship, {
    ...waves('91001;91002;91003;99998'),
    ...dies('dieBoss1'),
  }),
  9011002: boss(battleship, 9011001, steady, ship, dies('dieBoss1')),
  9021001: boss(crab, 9021001, '600;800;600', deep, { ...waves('91002;91003'), ...dies('dieBoss2') }),
  9021002: boss(crab, 9021001, '600;800;600', deep, dies('dieBoss2')),
  9031001: boss(manta, 9031001, '600;800;1000;600', ship, dies('dieBoss3')),
  9031002: boss(manta, 9031001, '0;0;0;0', ship, dies('dieBoss3')),
  9041001: boss(orb, 9041001, steady, 'bgm_fight_boss_902;0;0;0', dies('dieBoss4')),
  9041002: boss(orb, 9041001, '600;600;600;1000', 'bgm_fight_boss_902;0;0;0', dies('dieBoss4')),
  9051001: boss(ark, 9051001, '600;1000;600', 'bgm_fight_boss_901;0', {
    ...waves('91001;91003'),
    ...dies('dieBoss5'),
  }),
  9051002: boss(ark, 9051001, '600;1000;600', 'bgm_fight_boss_901;0', dies('dieBoss5')),
  9061001: boss(spider, 906101, 100, deep, waves(91002)),
  9061002: boss(spider, 906101, 100, deep),
  9071001: boss(dreadnought, 9071001, rush, ship, {
    ...waves('91001;91002;91003;99998'),
    ...dies('ef_plane_die_1'),
  }),
  9071002: boss(dreadnought, 9071001, '1000;2000;3000;4000;600', ship, dies('dieBoss7')),
  9081001: boss(cruiser, 9081001, '800;1200;600', deep, { reserve: 91003, ...dies('dieBoss8') }),
  9081002: boss(cruiser, 9081001, '800;1200;600', deep, { reserve: 91003, ...dies('dieBoss8') }),
});

export default tables({ boss: bosses });
