import { Align, part, plain } from 'engine';
import { caption } from 'content/kit/text';
import { family } from 'content/families';
import { effect, type Layer } from './effect';

/** A picture that covers the screen, drawn for its least height. */
const edges = (opacity: number[], scale = 1.23): Layer => ({
  picture: 'alarm/edges',
  scale: [scale, scale],
  opacity,
});

/** Seconds from the warning of a rocket until it comes, and until it has left the screen. */
const [announced, passing] = [1.5, 1.4];

/** Red light from the upper edge down. */
const lane = (width: number, opacity: number[]): Layer => ({
  picture: plain,
  angle: -90,
  opacity,
  look: { width: 2400, height: width, anchorX: 0, color: 0xff1f3d },
});

/** One of the arrows that run down the lane behind each other. */
const arrowhead = (i: number): Layer => ({
  picture: 'alarm/arrow',
  from: 0.15 + i * 0.3,
  to: 0.15 + i * 0.3 + 0.9,
  way: [[0, -330], [0, -1000], [0, -1670]], // prettier-ignore
  opacity: [0, 255, 255, 0],
});

const looks: Record<string, (name: string) => ReturnType<typeof effect>> = {
  /** The player is hurt. */
  redScreen: (name) => effect(name, { length: 0.35 }, [edges([200, 0])]),
  /** A boss comes. The band lies below all that shows how the battle goes. */
  warning: (name) => {
    const made = effect(name, { length: 2.4 }, [
      edges([0, 120, 20, 120, 20, 120, 0]),
      { name: 'band', picture: 'alarm/band', opacity: [0, 255, 255, 255, 255, 255, 0] },
    ]);
    const band = made.at('band');
    band.addComponent(part(Align, { top: 172 }));
    band.add(caption('lbl_boss', { key: 'level_boss', look: 'title', size: 44, width: 260 }));
    return made;
  },
  /** A rocket comes down here, from the upper edge: the lane shows until it has passed. */
  rocketWarning: (name) =>
    effect(name, { length: announced + passing }, [
      lane(96, [0, 60, 40, 60, 40, 60, 40, 60, 40, 0]),
      lane(9, [0, 255, 170, 255, 170, 255, 170, 255, 170, 0]),
      ...[0, 1, 2].map(arrowhead),
      {
        picture: 'alarm/rocket',
        y: -210,
        to: announced,
        scale: [2.2, 1, 1.2, 1, 1.2, 1, 1.2],
        opacity: [0, 255, 255, 255, 255, 255, 255],
      },
    ]),
};

/** What warns the player. */
export const alarms = family(
  '',
  () => Object.keys(looks),
  (name) => looks[name](name),
);
