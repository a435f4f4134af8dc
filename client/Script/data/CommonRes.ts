/*
 * Holds two lookups in one default export: where each battle resource lies, as bundle and path,
 * and which login line belongs to a game-server id. The lines are put together from two templates
 * that differ only in the pass phrase, which `GameConfig` takes from the build's environment or
 * its own standard.
 */
import { GameConfig } from './GameConfig';

/** A line of login servers. */
export interface LoginLine {
  name: string;
  name_DEBUG: string;
  /** 1: the line leads to the server that the server list gives. */
  isDEBUG: 0 | 1;
  /** Enciphered when there is a pass phrase. Empty while the line has no server. */
  url: string;
  secret: string;
}

/**
 * `as const` keeps `isDEBUG` the literal 0; widened to `number`, it wouldn't fit the `0 | 1` of
 * `LoginLine`.
 */
const publicLine = { isDEBUG: 0, url: '', secret: GameConfig.linePassPhrase } as const;
const testLine = { isDEBUG: 0, url: '', secret: GameConfig.testLinePassPhrase } as const;

/**
 * Fields after the spread win over the template: 105 takes the test template, then sets `isDEBUG`
 * to 1. The ids have a gap, so looking up 101 yields undefined, although the type promises a line.
 */
const loginUrl: Record<string, LoginLine> = {
  100: { name: 'Corvane 1', name_DEBUG: 'public 1', ...publicLine },
  102: { name: 'Corvane 2', name_DEBUG: 'public 2', ...publicLine },
  103: { name: 'Test 1', name_DEBUG: 'test 1', ...testLine },
  104: { name: 'Test 2', name_DEBUG: 'test 2', ...testLine },
  105: { name: 'Local', name_DEBUG: 'local', ...testLine, isDEBUG: 1 },
};

export default {
  /** What every battle needs, by name. */
  res: {
    Bloodbar: { abbundle: 'YuZhiTi', path: 'item/Bloodbar' },
    redScreen: { abbundle: 'TeXiao', path: 'redScreen' },
    warning: { abbundle: 'TeXiao', path: 'warning' },
    sound_fight_caution_boss: { abbundle: 'Audio', path: 'sound_fight_caution_boss' },
    sound_fight_caution_missile: { abbundle: 'Audio', path: 'sound_fight_caution_missile' },
    rocketWarning: { abbundle: 'TeXiao', path: 'rocketWarning' },
    ef_plane_die_2: { abbundle: 'TeXiao', path: 'ef_plane_die_2' },
    plane_die_effect: { abbundle: 'TeXiao', path: 'plane_die_effect' },
    ef_skill_Invincible: { abbundle: 'TeXiao', path: 'ef_skill_Invincible' },
    ef_shield_cracks: { abbundle: 'TeXiao', path: 'ef_shield_cracks' },
    ef_shield_break: { abbundle: 'TeXiao', path: 'ef_shield_break' },
    skill_cast: { abbundle: 'TeXiao', path: 'skill_cast' },
    skill_sign: { abbundle: 'TeXiao', path: 'skill_sign' },
    blast_hit: { abbundle: 'TeXiao', path: 'blast_hit' },
    pickup_caught: { abbundle: 'TeXiao', path: 'pickup_caught' },
    shot_out: { abbundle: 'TeXiao', path: 'shot_out' },
    shot_glances: { abbundle: 'TeXiao', path: 'shot_glances' },
    clear_sky: { abbundle: 'TeXiao', path: 'clear_sky' },
    fly_out: { abbundle: 'TeXiao', path: 'fly_out' },
  },
  /** Login servers by game-server id. */
  loginUrl,
};
