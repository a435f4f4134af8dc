import type { Sheet } from '../art/Drawing';
import { controls } from '../art/ui/controls';
import { frames } from '../art/ui/frames';
import { start } from '../art/ui/hall';
import { signs } from '../art/ui/signs';
import { loginPicture, title } from '../art/ui/login';
import { touchRing } from '../art/ui/touch';

/** What shows before anything else is loaded, and the kit that all screens are built with. */
export const sheets: Sheet[] = [
  { name: 'kit', drawings: [...frames(), ...controls(), ...start(), ...signs(), touchRing()] },
  { name: 'title', drawings: title() },
  { name: 'login', alone: true, drawings: [loginPicture()] },
];
