/*
 * Sorts the drawings of the interface into sheets. The kit is split by one set of names: what the
 * first screens need goes to "kit", the rest to "more", so each drawing lands in just one of them.
 * A name in the set that matches no drawing raises no error.
 */
import type { Sheet } from '../art/Drawing';
import { controls } from '../art/ui/controls';
import { frames } from '../art/ui/frames';
import { start } from '../art/ui/hall';
import { signs } from '../art/ui/signs';
import { loginPicture, title } from '../art/ui/login';
import { touchRing } from '../art/ui/touch';

/** The kit that all screens are built with. */
const kit = [...frames(), ...controls(), ...start(), ...signs(), touchRing()];

/** What of it shows before the hall: the rest comes with that. */
const early = new Set(
  [
    ...['popup', 'panel', 'well', 'edit', 'toast', 'plate', 'plate_left', 'plate_right', 'rule', 'round'],
    ...['start', 'start_base', 'shine', 'box', 'tab', 'tab_on', 'bar', 'fill_cyan', 'fill_red', 'ring'],
    ...['big_gold', 'button_gold', 'button_cyan', 'button_red', 'square_red'].flatMap((name) => [
      name,
      `${name}_base`,
    ]),
  ].map((name) => `kit/${name}`),
);
const icons = [
  'arrow',
  'armour',
  'check',
  'close',
  'finger',
  'friends',
  'offline',
  'pilot',
  'refresh',
  'server',
  'wrench',
];
// Names in the set carry their folder, as the drawings' own names do: "arrow" goes in as
// "icon/arrow".
for (const name of icons) early.add(`icon/${name}`);

export const sheets: Sheet[] = [
  { name: 'kit', drawings: kit.filter(({ name }) => early.has(name)) },
  { name: 'more', drawings: kit.filter(({ name }) => !early.has(name)) },
  { name: 'title', drawings: title() },
  { name: 'login', alone: true, drawings: [loginPicture()] },
];
