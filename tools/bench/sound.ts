/*
 * Flies a list of levels with a test pilot while a recorder takes the place of the sound device
 * and notes each clip with its times. The takes go as JSON to a browser page that mixes them and
 * sends back peak and loudness, and the printed tables and the returned values are made from both.
 * Recordings and mixes belong together by index, so their order must not change. The flights share
 * the engine's one sound device, which is why they run one after the other.
 */
import { sound } from 'engine';
import { lengthOf, type Song } from 'engine/sound/synth/Recipe';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { songs } from 'content/Audio/music/songs';
import { dodger } from '../../tests/battle/dodger';
import { Fight } from '../../tests/battle/Fight';
import { loadContent } from '../../tests/battle/loadContent';
import { playerAt } from '../../tests/battle/newPlayer';
import type { Bench } from './Bench';
import { onPage } from './browser';
import { silentSkills, unused } from './sound/askers';
import type { Mix } from './sound/page';
import { Recorder, type Take } from './sound/Recorder';

/** The first ones, a great battle, and the last. */
const levels = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 100];
/**
 * Bars without a tune are counted in levels up to this one; of the list above, 15 and 100 stay
 * out.
 */
const early = 10;

/** Who plays tunes. */
const players = ['lead', 'horns', 'vibes'];

/** What a player does and meets, and the clips for it: those of one line mean the same. */
const moments: Record<string, RegExp> = {
  'own shots and beams': /^sound_fire_8|^bullet_laser_exist_[13]/,
  'own hits': /^sound_bullet_[25]/,
  'being hit': /^ef_hurt/,
  'enemy shots': /^sound_fire_[1-7]/,
  coins: /^sound_goods_1/,
  'other pickups': /^sound_goods_[23]/,
  'small explosions': /^sound_fight_death_1/,
  'big explosions': /^sound_fight_death_[234]/,
  skills: /^sound_skill/,
  "a boss's coming": /^sound_fight_caution_boss/,
  "a boss's horn": /^sound_boss_in/,
  "a boss's end": /^ef_plane_die_boss/,
  'the way home': /^sound_fight_exit/,
};

/**
 * A take may end after `seconds`, or at Infinity when a loop was never stopped, so whoever
 * measures its length has to cut it at `seconds`.
 */
interface Recording {
  level: number;
  seconds: number;
  takes: Take[];
}

/** Flies a level and notes all that sounds, at the volumes that the settings begin with. */
async function record(level: number): Promise<Recording> {
  const fight = new Fight({ level, pilot: dodger, player: playerAt(level) });
  // What still sounds is silenced before the recorder is put in, so that it doesn't reach the new
  // takes. The recorder's time starts at zero when it is made.
  sound.stopMusic();
  sound.stopAll();
  const { takes } = (sound.device = new Recorder());
  // The music was stopped just now, so the path that the manager holds as its last is asked for
  // again, this time with the recorder listening.
  AudiosMgr.playMusic(AudiosMgr.ins.lastMusicPath);
  // A fight without a result is given up after 300 seconds of its own time.
  while (fight.result === null && fight.seconds < 300) {
    fight.step();
    // Sounds begin when their clips are there.
    await new Promise(setImmediate);
  }
  const { seconds } = fight;
  fight.leave();
  sound.device = null;
  return { level, seconds, takes };
}

/**
 * The number of sounding clips rises just when one begins, so it is enough to count at each
 * beginning. A clip that ends at that very moment no longer counts: takes from 0 to 2, 1 to 3 and
 * 2 to 4 give 2, not 3. Without takes the result is -Infinity.
 */
const mostAtOnce = (takes: readonly Take[]) =>
  Math.max(...takes.map(({ at }) => takes.filter((other) => other.at <= at && other.end > at).length));

/** Which bars of a song have a tune. */
function tuneful(song: Song): boolean[] {
  const notes = song.parts.filter(({ name }) => players.includes(name)).flatMap((part) => part.notes);
  // A bar has four beats, and a note belongs to the bar in which it begins: beat 9.5 lies in bar
  // 2, counted from 0. A note held into the next bar doesn't give that bar a tune.
  const bars = new Set(notes.map(([beat]) => Math.floor(beat / 4)));
  return Array.from({ length: song.beats / 4 }, (_, bar) => bars.has(bar));
}

/** For each bar of battle music that was heard, whether it had a tune. */
const barsHeard = ({ takes, seconds }: Recording): boolean[] =>
  takes
    .filter(({ clip }) => clip.startsWith('bgm_fight'))
    .flatMap(({ clip, at, end }) => {
      const song = songs[clip]();
      const bars = tuneful(song);
      // A bar lasts 240 / tempo seconds. At tempo 120, a take from 10 to 31 seconds gives 21 * 120
      // / 240 = 10.5, so 10 full bars. The smaller of both ends is needed because a loop may end
      // at Infinity.
      const count = Math.floor(((Math.min(end, seconds) - at) * song.tempo) / 240);
      // A loop begins again after its last bar: of 10 bars heard from a song of 8, the last two
      // are bars 0 and 1.
      return Array.from({ length: count }, (_, i) => bars[i % bars.length]);
    });

const mixAll = (recordings: readonly Recording[]) =>
  onPage('tools/bench/sound/', async (page) => {
    // The page's script sets this function when it has run; a call before that would fail.
    await page.waitForFunction('window.measure');
    const mixes: Mix[] = [];
    // JSON turns an end at Infinity into null, and the page takes both to mean that the sound
    // isn't stopped.
    for (const { takes, seconds } of recordings)
      mixes.push(await page.evaluate(`measure(${JSON.stringify(takes)}, ${seconds})`));
    const loudness: Record<string, number> = {};
    for (const name of Object.keys(songs)) loudness[name] = await page.evaluate(`measureSong('${name}')`);
    return { mixes, loudness };
  });

function printBattles(recordings: readonly Recording[], mixes: readonly Mix[]): void {
  console.log('  level  seconds  effects a second  at once  peak  music  effects');
  recordings.forEach(({ level, seconds, takes }, i) => {
    const { peak, music, effects } = mixes[i];
    const cells = [level, seconds.toFixed(0), (takes.length / seconds).toFixed(1), mostAtOnce(takes)];
    const loud = [peak.toFixed(2), `${music.toFixed(1)} dB`, `${effects.toFixed(1)} dB`];
    console.log(`  ${[...cells, ...loud].map((cell) => String(cell).padStart(7)).join('  ')}`);
  });
  console.log('  times heard in these battles');
  for (const [what, clips] of Object.entries(moments)) {
    // One column for each recording, in the order of the rows above. The patterns have no `g`
    // flag, so `test` keeps no position from one clip to the next.
    const times = recordings.map(({ takes }) => takes.filter(({ clip }) => clips.test(clip)).length);
    console.log(`  ${what.padEnd(22)}${times.map((count) => String(count).padStart(5)).join('')}`);
  }
}

function printSongs(loudness: Record<string, number>): void {
  console.log('  song                 seconds  loudness  bars with a tune');
  for (const [name, write] of Object.entries(songs)) {
    const song = write();
    const bars = tuneful(song);
    const tunes = `${bars.filter(Boolean).length} of ${bars.length}`;
    const cells = [lengthOf(song).toFixed(0), `${loudness[name].toFixed(1)} dB`, tunes];
    console.log(`  ${name.padEnd(20)}${cells.map((cell) => cell.padStart(9)).join('')}`);
  }
}

/** Plays battles to a recorder instead of a loudspeaker, mixes them in a browser and measures what comes out. */
export const bench: Bench = async () => {
  await loadContent();
  // Benches before this one may have changed the settings.
  LocalManager.storage = new MemoryStorage();
  // Comes after the change of storage, so that settings read here come from the new one.
  AudiosMgr.initMgr();
  const recordings: Recording[] = [];
  for (const level of levels) recordings.push(await record(level));
  const { mixes, loudness } = await mixAll(recordings);
  printBattles(recordings, mixes);
  printSongs(loudness);
  const [useless, silent] = [unused(), silentSkills()];
  if (useless.length) console.log(`  nobody asks for ${useless.join(', ')}`);
  if (silent.length) console.log(`  no sound for the skills ${silent.join(', ')}`);

  const most = (values: number[]) => Math.max(...values);
  // Bars of all these levels lie in one list, so a long battle weighs more than a short one.
  const heard = recordings.filter(({ level }) => level <= early).flatMap(barsHeard);
  const bare = heard.filter((hasTune) => !hasTune).length;
  // It doesn't matter which of the two is louder: -20 and -23.5 dB are 3.5 apart either way.
  const apart = mixes.map(({ music, effects }) => Math.abs(music - effects));
  const atOnce = recordings.map(({ takes }) => mostAtOnce(takes));
  return [
    { what: 'loudest point at full volume', value: most(mixes.map(({ peak }) => peak)), unit: '', limit: 1 },
    { what: 'most sounds at once', value: most(atOnce), unit: '', limit: 12 },
    { what: 'effects and music apart, at most', value: most(apart), unit: 'dB', limit: 3 },
    {
      what: `bars without a tune, levels 1 to ${early}`,
      value: (100 * bare) / heard.length,
      unit: '%',
      limit: 10,
    },
    { what: 'clips that nobody asks for', value: useless.length, unit: '', limit: 0 },
    { what: 'skills that make no sound', value: silent.length, unit: '', limit: 0 },
  ];
};
