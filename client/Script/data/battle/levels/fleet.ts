/**
 * The enemy's planes, each by the one name that all levels call it. `../guns/planeGuns.ts` has what they shoot, and
 * `../planes.ts` how strong they are.
 */

// Light planes come in formations.

/** One shoots ahead, two only fly, one aims. */
export const [dart, diver, glider, hunter] = [1001001, 1002001, 1003001, 1004001];
/** A plain one, one that throws three petals, one that aims twice. */
export const [kite, petal, marksman] = [1011001, 1012001, 1013001];
/** A plain one, one that throws petals, too, one with three embers, one with a fast needle. */
export const [bee, shuttle, ember, needle] = [1021001, 1022001, 1023001, 1024001];
/** A plain one, one that drops a moon, one that shoots past both sides of the player. */
export const [moth, moon, fork] = [1041001, 1042001, 1043001];
/** A plain one, one that aims two needles, one with a seeker, one with three shards. */
export const [wisp, thorn, seeker, shard] = [1071001, 1072001, 1073001, 1074001];
/** One aims two needles, one throws three; one aims seeds, one sows them in rows. */
export const [stinger, trident, wasp, sower] = [3061001, 3062001, 3101001, 3102001];

/** They blow up and take their neighbours along. Only their colours differ. */
export const [redBomb, violetBomb, sandyBomb, greyBomb] = [1031001, 1032001, 1033001, 1051001];
/** One hit, and the whole screen is swept clean. */
export const charge = 3111001;
/** Nothing stops them. Only their colours differ. */
export const [redRocket, pinkRocket] = [1061001, 1062001];

// Strong planes stay for a while.

/** Fans of two and of three, shots in twos, petals from both wings, rings. */
export const [leader, fanner, gunner, flanker, wheel] = [2001001, 2001002, 2005001, 2006001, 2007001];
/** Fans of embers, shots in twos, moons. */
export const [warden, sniper, turret] = [3011001, 3021001, 3031001];
/** Rings of embers, petals at the player, two spirals. */
export const [spinner, tracker, whirl] = [3041001, 3051001, 3071001];
/** Hoops: in fans, in threes, in rings. */
export const [hooper, slinger, juggler] = [3121001, 3122001, 3151001];
/** Fans of pearls; seekers. */
export const [hive, keeper] = [3131001, 3141001];
/** A line that is marked and then burns, fans of shards, mines that stay in the air. */
export const [lamp, shark, layer] = [3161001, 3171001, 3181001];
/** Needles from both wings, fans of pearls, rings of shards. */
export const [lancer, herald, crown] = [3191001, 3201001, 3211001];

/** Sisters that bosses summon: they leave nothing behind. */
export const summoned = { hooper: 1001, slinger: 1002, hive: 1003 };

/** Sisters of fixed strength, for endless levels: all others would hit ten times as hard there as in the campaign. */
export const fixed = {
  dart: 100101,
  diver: 100201,
  glider: 100301,
  hunter: 100401,
  kite: 101101,
  bee: 102101,
  moth: 104101,
  bomb: 103101,
  charge: 311101,
  rocket: 106101,
};
