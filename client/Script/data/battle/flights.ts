/** A point in design units: x from the spawn's own place, y from the middle of the screen, up. */
type Point = [x: number, y: number];

interface Leg {
  /** As the player sees it, when the flight is played at `usualSpeed`. */
  seconds: number;
  /** The leg runs through these in a smooth curve, starting where the last one ended. */
  through: Point[];
  pace?: 'even' | 'arriving' | 'leaving' | 'swaying';
}

export interface Flight {
  legs: Leg[];
  /** Whether the nose follows the curve; otherwise it points down all the time. */
  turns?: boolean;
  /** Repeats: the last point is the first. */
  loop?: boolean;
}

/** Spawn rows play flights three times as fast as the clips are. */
export const usualSpeed = 3;

/** Where flights begin and end: out of sight on the tallest screen. */
const above = 1140;
const below = -1140;
const aside = 680;

const leg = (seconds: number, ...through: Point[]): Leg => ({ seconds, through });
const arrive = (seconds: number, ...through: Point[]): Leg => ({ seconds, through, pace: 'arriving' });
const leave = (seconds: number, ...through: Point[]): Leg => ({ seconds, through, pace: 'leaving' });
const sway = (seconds: number, ...through: Point[]): Leg => ({ seconds, through, pace: 'swaying' });

const flight = (...legs: Leg[]): Flight => ({ legs });
const turning = (...legs: Leg[]): Flight => ({ legs, turns: true });
const circling = (...legs: Leg[]): Flight => ({ legs, loop: true });

/** Points on a circle, from its right edge on and down. */
const circle = (x: number, y: number, radius: number, rounds: number): Point[] =>
  Array.from({ length: 8 * rounds }, (_, i) => [
    Math.round(x + radius * Math.cos((i * Math.PI) / 4)),
    Math.round(y - radius * Math.sin((i * Math.PI) / 4)),
  ]);

/** Points on a lying eight, from its middle on and down to the right. */
const eight = (x: number, y: number, width: number, height: number, rounds: number): Point[] =>
  Array.from({ length: 16 * rounds }, (_, i) => [
    Math.round(x + width * Math.sin((i * Math.PI) / 8)),
    Math.round(y - height * Math.sin((i * Math.PI) / 4)),
  ]);

/** To the edge of the shortest screen, in a hurry: weapons reach further than that. */
const rush = leg(0.4, [0, above], [0, 800]);

/**
 * The flights by name; "_1" after the name is the flight as written, "_2" its mirror image.
 * Drawn for planes that start in the middle or left of it and move to the right.
 */
const flights: Record<string, Flight> = {
  /**
   * The first level's. Its planes have no shield: it is in the sky before anybody can aim, stays slow until a beginner
   * has learned to, then dives.
   */
  line_1001: flight(leg(0.3, [0, above], [0, 620]), leg(3.2, [0, 0]), leave(2.5, [0, below])),
  /**
   * The first level's formations circle in the upper half, each across its mirror image, and whoever isn't shot down
   * comes back.
   */
  curve_1001: turning(
    leg(3.4, [500, 960], [330, 660], [60, 430], [-180, 400], [-400, 560], [-700, 900]),
    leg(8, [-1000, above], [-900, 300]),
    leg(6.5, [-500, 320], ...circle(-80, 470, 200, 2).slice(4, 13), [-270, 760], [-260, above]),
    leg(6.5, [900, above], [900, 600]),
    leg(9.5, [330, 560], ...eight(-80, 470, -280, 90, 1), [-80, 470], [-200, 200], [-160, below]),
  ),
  /** The same for those who start further out: they roar past first, and fight later. */
  curve_1002: turning(
    leg(1.6, [100, above], [100, below]),
    leg(21.5, [900, -1400], [1200, 0], [900, 700]),
    leg(8, [160, 640], ...circle(-200, 470, 200, 2).slice(0, 13), [-400, 760], [-400, above]),
    leg(9, [1200, above], [900, 600]),
    leg(9.5, [200, 560], ...eight(-200, 470, -280, 90, 1), [-200, 470], [-320, 200], [-280, below]),
  ),
  // Light planes: through the screen in about five seconds.
  line_1002: flight(rush, leg(5.4, [0, below])),
  wave_1001: turning(rush, leg(5.4, [-60, 400], [60, 0], [-60, -400], [60, -800], [0, below])),
  bow_1001: turning(rush, leg(5.4, [190, 350], [60, -150], [40, -600], [170, below])),
  bow_1002: turning(rush, leg(5.4, [210, 400], [170, -50], [0, -500], [-60, below])),
  /** A slope from one side to the other. */
  slope_1001: turning(leg(5.4, [0, above], [60, 900], [620, -700], [800, below])),
  /** Down on one side, under the others, up on the other side. */
  turn_1001: turning(
    leg(6, [0, above], [0, 600], [95, 230], [305, 90], [515, 230], [610, 600], [610, above]),
  ),
  /** The same, but only half as wide and back to where it came from. */
  turn_1002: turning(
    leg(5.6, [0, above], [0, 520], [40, 335], [150, 250], [260, 335], [300, 520], [300, above]),
  ),
  /** A full loop in the upper half, then straight down. */
  loop_1002: turning(
    rush,
    leg(
      6.6,
      [0, 520],
      [35, 330],
      [140, 245],
      [250, 300],
      [285, 420],
      [230, 530],
      [125, 560],
      [35, 480],
      [0, 300],
      [0, below],
    ),
  ),
  /** The first level's chain: in from the side after a while, three rounds on a lying eight, and a dive. */
  loop_1001: turning(
    leg(0.5, [-1100, 760], [-700, 720]),
    leg(1.2, [0, 640], [700, 720]),
    leg(2.8, [1100, 500], [700, 300]),
    leg(1.2, [0, 400], [-700, 300]),
    leg(3.3, [-1100, 240], [-700, 170]),
    leg(1.2, [0, 220], [700, 170]),
    leg(2.8, [1100, 400], [700, 560]),
    leg(1.2, [0, 520], [-700, 560]),
    leg(1.3, [-1000, 600], [-700, 640]),
    leg(0.7, [-160, 560]),
    leg(9.4, ...eight(0, 450, 300, 90, 2)),
    leg(2.4, [0, 450], [100, 200], [60, -300], [0, below]),
  ),
  /** Slowly up from behind the player, over the top, and down in a bow. */
  rise_1001: turning(
    leg(
      12,
      [0, below],
      [0, -500],
      [0, 200],
      [50, 430],
      [160, 520],
      [270, 430],
      [270, 270],
      [190, 80],
      [120, -200],
      [100, below],
    ),
  ),
  /** In from the side, a low bow, out on the other side. `posY` lifts or lowers it. */
  side_1001: turning(leg(5, [-aside, 520], [-300, 420], [0, 380], [300, 420], [aside, 520])),
  /** In from the side, then a dive. */
  side_1002: turning(
    leg(5.4, [-aside, 700], [-430, 640], [-230, 420], [-170, 0], [-160, -600], [-160, below - 200]),
  ),
  /** Level flight from side to side; `posY` gives the height. */
  cross_1001: turning(leg(3.4, [-aside, 400], [aside, 400])),
  /** Down the whole screen in wide bends: with its mirror image, a braid. */
  braid_1001: turning(
    leg(
      6.6,
      [0, above],
      [10, 840],
      [150, 620],
      [270, 400],
      [150, 180],
      [-150, -60],
      [-270, -280],
      [-150, -500],
      [0, below],
    ),
  ),
  /** Twice round a leader left of the middle, then away. */
  orbit_1001: turning(
    leg(0.7, [-30, above + 300], [-30, 800]),
    leg(11, ...circle(-200, 470, 170, 2), [-30, 470], [-40, 100], [-160, below - 300]),
  ),
  /** Up from behind the player along the edge, over the top, and down again. */
  climb_1001: turning(
    leg(
      6.2,
      [0, below],
      [0, -500],
      [0, 300],
      [22, 430],
      [82, 525],
      [165, 560],
      [248, 525],
      [308, 430],
      [330, 300],
      [330, -500],
      [330, below],
    ),
  ),
  /** Falls faster and faster. */
  dive_1001: flight(arrive(1.6, [0, above], [0, 640]), leave(2, [0, below])),
  /** Straight down, and so fast that it comes with a warning. */
  rocket_1001: flight(leg(1.7, [0, above + 100], [0, below - 100])),

  // Medium planes: they take a place, shoot, and leave.
  /** Comes from so far above that `posY` may move its place down by half a screen. */
  hold_2001: flight(
    arrive(1.4, [0, above + 400], [0, 500]),
    sway(5, [40, 480], [-40, 480], [0, 500]),
    leave(1.6, [0, above + 400]),
  ),
  /** In from the side to a place at the edge, and back; `posY` gives the height. */
  flank_2001: flight(
    arrive(1.3, [-aside - 40, 300], [-395, 300]),
    sway(4, [-370, 300], [-395, 300]),
    leave(1.3, [-aside - 40, 300]),
  ),
  /** Slowly down the whole screen. */
  march_2001: flight(leg(0.7, [0, above], [0, 780]), leg(8, [0, below])),
  /** Slowly from side to side; `posY` gives the height. */
  patrol_2001: flight(leg(9, [-aside, 560], [-240, 520], [240, 520], [aside, 560])),
  /** Down one side, across, and out on the other. */
  patrol_2002: flight(
    leg(10, [0, above], [0, 700], [80, 480], [360, 420], [640, 480], [720, 700], [720, above]),
  ),

  // Bosses: one flight in, and a loop for as long as they live.
  boss_4001: flight(arrive(2.4, [0, above + 150], [0, 520])),
  /** From side to side. */
  boss_4101: circling(sway(7, [0, 520], [190, 540], [0, 520], [-190, 540], [0, 520])),
  /** A lying eight. */
  boss_4102: circling(leg(9, [0, 520], [170, 590], [210, 500], [0, 520], [-170, 590], [-210, 500], [0, 520])),
  /** Leans to one side, comes nearer, leans to the other. */
  boss_4103: circling(sway(6, [0, 520], [130, 500], [0, 460], [-130, 500], [0, 520])),
  /** Almost still: there are others beside it. */
  boss_4105: circling(sway(4, [0, 520], [0, 490], [0, 520])),
  /** Presses down, then backs away. */
  boss_4104: circling(sway(8, [0, 520], [120, 380], [0, 300], [-120, 380], [0, 520])),
};

/** The flight behind a clip's name, if there is one. */
export function flightOf(clip: string): { flight: Flight; mirrored: boolean } | undefined {
  const flight = flights[clip.slice(0, -2)];
  const side = clip.slice(-2);
  return flight && (side === '_1' || side === '_2') ? { flight, mirrored: side === '_2' } : undefined;
}

export const flightNames = (): string[] => Object.keys(flights).flatMap((name) => [`${name}_1`, `${name}_2`]);

/** How long a flight takes at a clip speed of 1. */
export const flightSeconds = ({ legs }: Flight): number =>
  legs.reduce((sum, { seconds }) => sum + seconds * usualSpeed, 0);
