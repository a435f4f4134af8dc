import { Align, part } from 'engine';
import { caption } from 'content/kit/text';
import { family } from 'content/families';
import { effect, type Layer } from './effect';

/** A picture that covers the screen, drawn for its least height. */
const edges = (opacity: number[], scale = 1.23): Layer => ({
  picture: 'alarm/edges',
  scale: [scale, scale],
  opacity,
});

const looks: Record<string, (name: string) => ReturnType<typeof effect>> = {
  /** The player is hurt. */
  redScreen: (name) => effect(name, { length: 0.35 }, [edges([200, 0])]),
  /** A boss comes. The band lies where its health will show: nothing is shot there. */
  warning: (name) => {
    const made = effect(name, { length: 2.4 }, [
      edges([0, 120, 20, 120, 20, 120, 0]),
      { name: 'band', picture: 'alarm/band', opacity: [0, 255, 255, 255, 255, 255, 0] },
    ]);
    const band = made.find('band')!;
    band.addComponent(part(Align, { top: 106 }));
    band.add(caption('lbl_boss', { key: 'level_boss', look: 'title', size: 44, width: 260 }));
    return made;
  },
  /** A rocket will come down here, from the upper edge. */
  rocketWarning: (name) =>
    effect(name, { length: 1 }, [
      { picture: 'beam/orange', y: -200, scale: [0.8, 1.3, 0.8, 1.3, 0.8], opacity: [120, 255, 120, 255, 0] },
      { picture: 'alarm/sign', y: -200, scale: [1.5, 1, 1, 1, 1], opacity: [0, 255, 90, 255, 0] },
    ]),
};

/** What warns the player. */
export const alarms = family(
  '',
  () => Object.keys(looks),
  (name) => looks[name](name),
);
