import type { Table } from '../Table';
import { type BossKind, bossKinds } from './bossKinds';
import { aimingGun as aim, lightGun as light, weapon } from './guns/bossPartGuns';
import { bareCruiser, gunsOfBody } from './guns/turns';
import type { BossPartRow } from './rows';

const { battleship, crab, manta, orb, ark, spider, dreadnought, cruiser } = bossKinds;

/** [how many, hit points each]: a stage's parts in their order. */
type Stage = [count: number, hp: number][];

interface Owner {
  kind: BossKind;
  stages: Stage[];
}

const twinStages: Stage[] = [[[4, 92238]], [[4, 92238]], [[5, 92238]]];

const owners: Record<number, Owner> = {
  901101: {
    kind: battleship,
    stages: [
      [[4, 41923]],
      [[4, 41923]],
      [
        [2, 89971],
        [1, 179942],
      ],
      [
        [2, 89971],
        [1, 179942],
      ],
    ],
  },
  902101: { kind: crab, stages: [[[4, 119988]], [[5, 119988]]] },
  905101: { kind: ark, stages: [[[1, 399950]], [[1, 1499860]]] },
  906101: {
    kind: spider,
    stages: [
      [
        [2, 124082],
        [2, 248164],
        [1, 330884],
        [2, 661770],
      ],
    ],
  },
  907101: {
    kind: dreadnought,
    stages: [
      [
        [4, 51390],
        [3, 44787],
        [6, 32155],
        [1, 18948],
      ],
      [
        [1, 97039],
        [4, 44787],
        [8, 32155],
        [2, 18948],
      ],
      [
        [1, 129482],
        [5, 51390],
        [5, 32155],
        [3, 18948],
      ],
      [
        [1, 194366],
        [6, 97039],
        [2, 80962],
        [3, 64597],
      ],
    ],
  },
  908101: { kind: cruiser, stages: [[[1, 759924]], [[1, 1139886]]] },
  9011001: { kind: battleship, stages: [[[4, 171282]], [[4, 171282]], [[3, 171282]], [[3, 171282]]] },
  9021001: { kind: crab, stages: [[[4, 133260]], [[5, 133260]]] },
  9031001: { kind: manta, stages: twinStages },
  9041001: { kind: orb, stages: twinStages },
  9051001: { kind: ark, stages: [[[1, 359838]], [[1, 839622]]] },
  9061001: {
    kind: spider,
    stages: [
      [
        [2, 62041],
        [2, 124082],
        [1, 165442],
        [2, 330885],
      ],
    ],
  },
  9071001: {
    kind: dreadnought,
    stages: [
      [
        [4, 43180],
        [3, 37663],
        [6, 26867],
        [1, 16072],
      ],
      [
        [1, 80843],
        [4, 37663],
        [8, 26867],
        [2, 16072],
      ],
      [
        [1, 107951],
        [5, 43180],
        [5, 26867],
        [3, 16072],
      ],
      [
        [1, 161927],
        [6, 80843],
        [2, 67409],
        [3, 53975],
      ],
    ],
  },
  9081001: { kind: cruiser, stages: [[[1, 359838]], [[1, 839622]]] },
};

/** Weapon numbers of a boss's parts, stage by stage; a part with several guns lists them all. */
const own = (boss: number, stages: number[][][]) =>
  stages.map((parts) => parts.map((numbers) => numbers.map((number) => weapon(boss, number))));

/** Guns by kind, stage and part. What a list lacks has no guns. */
const arms: Record<BossKind, number[][][]> = {
  [battleship]: own(9011001, [
    [[11], [12], [12], [11]],
    [
      [13, 15],
      [14, 16],
      [14, 17],
      [13, 18],
    ],
    [
      [21, 23],
      [21, 23],
      [22, 24],
    ],
    [
      [25, 24],
      [25, 24],
      [31, 32, 33],
    ],
  ]),
  [crab]: own(9021001, [
    [[1], [2], [1], [2]],
    [[11], [1], [12], [2], [11]],
  ]),
  [manta]: [
    [[aim], [light], [light], [aim]],
    ...own(9031001, [
      [[11], [21], [22], [12]],
      [[21], [11], [22], [12], [21]],
    ]),
  ],
  [orb]: own(9041001, [
    [[11], [12], [12], [11]],
    [[21], [22], [22], [21]],
    [[12], [32], [31, 33], [32], [12]],
  ]),
  [ark]: own(9051001, [[[2, 1, 2]], [[11, 12, 13, 14, 15, 15, 15, 15]]]),
  [spider]: own(9061001, [[[1], [2], [3], [3], [4], [5, 7, 9], [5, 6, 8, 9]]]),
  [dreadnought]: own(9011001, [
    [[42], [43], [44], [44], [47], [48], [41]],
    [[45, 46], [47], [48], [42], [43]],
    [[51, 49], [42], [43], [47], [48], [50]],
    [[53, 54, 55, 56], [42], [43], [52], [52], [47], [48], [44], [45], [46], [52], [50]],
  ]),
  [cruiser]: [[[weapon(9021001, 12), weapon(9011001, 32), weapon(9011001, 33)]], [gunsOfBody(bareCruiser)]],
};

/** The last legs of the spider hang deep in its skeleton. */
const legPath = (leg: string) =>
  'spine/ATTACHED_NODE_TREE/ATTACHED_NODE:root/ATTACHED_NODE:bone/ATTACHED_NODE:bone8/' +
  `ATTACHED_NODE:bone4/ATTACHED_NODE:bone166/ATTACHED_NODE:${leg}/stage${leg}`;

/** The names that the skeletons' clips end with. The battleship has light guns and, at the end of a stage, big ones. */
function gunName(kind: BossKind, stage: number, place: number, ordinal: number): string {
  if (kind === battleship)
    return stage > 2 && place === 3 ? `BGun${stage - 2}` : `LGun${ordinal - (stage > 3 ? 1 : 0)}`;
  return kind === manta && stage === 1 ? `LGun${place}` : `Gun${stage}_${place}`;
}

/** Bosses of one body at a time: they have no bars, change their attack, and fall with the whole boss. */
const whole = (kind: BossKind) => kind === ark || kind === cruiser;

/** The bare cruiser changes its attack with each sixth of its health, up to the fifth one; the others when half of it is gone. */
const changesOf = (kind: BossKind, stage: number) => (kind === cruiser && stage === 2 ? 5 : 1);

function spines(kind: BossKind, stage: number, place: number, ordinal: number): Partial<BossPartRow> {
  if (whole(kind)) return { hit_spine: `hit${stage}` };
  if (kind === dreadnought && stage === 4) return {};
  const name = gunName(kind, stage, place, ordinal);
  const fires =
    kind === battleship ||
    kind === spider ||
    (kind === crab && stage === 2) ||
    (kind === manta && stage === 1);
  return {
    die_spine: `boom${name}`,
    hit_spine: `hit${name}`,
    ...(fires ? { fire_spine: `fire${name}` } : {}),
  };
}

function dieEffect(owner: number, kind: BossKind, stage: number): Partial<BossPartRow> {
  if (whole(kind)) return {};
  if (kind === manta || (owner === 907101 && stage < 3)) return { die_effect: 'ef_plane_die_1' };
  return { die_effect: kind === battleship ? 'boomBoss1GunAsh' : 'boomBossGunAsh' };
}

/** A repair or faster guns, from the tail of the dreadnought. */
const treasures = [90710141, 907100141, 907100155];

function drops(
  id: number,
  kind: BossKind,
  ordinal: number,
  gun: number[] | undefined,
): Pick<BossPartRow, 'drop1' | 'drop2'> {
  // What has no gun brings little, and so do the first guns of the manta.
  const drop1 = !gun || (kind === manta && ordinal < 4) ? '2500;1;1' : '5000;1;2#5000;1;3';
  if (treasures.includes(id)) return { drop1, drop2: '10000;115101;1#10000;1091;1' };
  return ordinal === 1 && !whole(kind) ? { drop1, drop2: '10000;1091;1' } : { drop1 };
}

function emitter(kind: BossKind, stage: number, place: number, hp: number): string {
  if (kind === dreadnought && stage === 1 && (hp === 32155 || hp === 26867)) return 'gun_location_0';
  return `bigBoss${kind === battleship ? '' : kind}_emitler${stage}_${place}`;
}

function part(owner: number, ordinal: number, stage: number, place: number, hp: number): BossPartRow {
  const { kind } = owners[owner]!;
  const id = owner * 100 + ordinal;
  const gun = arms[kind]![stage - 1]![place - 1];
  const fixed = owner < 1_000_000;
  return {
    id: `stage${stage}_${place}`,
    stage,
    atk: fixed ? 5625 : 112500,
    hp,
    ...(fixed ? { tempType: 1 } : {}),
    emitter: emitter(kind, stage, place, hp),
    ...(kind === spider && place > 5 ? { emitterPath: legPath(`${stage}_${place}`) } : {}),
    ...(gun ? { gun: gun.join(';') } : {}),
    ...drops(id, kind, ordinal, gun),
    ...dieEffect(owner, kind, stage),
    ...spines(kind, stage, place, ordinal),
    die_sound: stage === 4 ? 'sound_fight_death_1' : 'sound_fight_death_3',
    ...(whole(kind) ? { hideBloodBar: 1, changesAttack: changesOf(kind, stage) } : {}),
  };
}

export function bossParts(): Table<BossPartRow> {
  const table: Table<BossPartRow> = {};
  for (const [key, { stages }] of Object.entries(owners)) {
    const owner = Number(key);
    let ordinal = 0;
    stages.forEach((groups, i) => {
      const strengths = groups.flatMap(([count, hp]) => Array<number>(count).fill(hp));
      strengths.forEach((hp, place) => {
        ordinal++;
        table[owner * 100 + ordinal] = part(owner, ordinal, i + 1, place + 1, hp);
      });
    });
  }
  return table;
}

/** The part list of a boss that fights with the parts of `owner`. */
export function partList(owner: number): string {
  const count = owners[owner]!.stages.flat().reduce((sum, [parts]) => sum + parts, 0);
  return Array.from({ length: count }, (_, i) => owner * 100 + i + 1).join(';');
}
