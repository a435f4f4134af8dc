import { account } from './ar/account';
import { agreement } from './ar/agreement';
import { economy } from './ar/economy';
import { hall } from './ar/hall';
import { hangar } from './ar/hangar';
import { missions } from './ar/missions';
import { shop } from './ar/shop';
import { skills } from './ar/skills';
import { status } from './ar/status';
import type { Texts } from './Texts';

const ar: Texts = {
  ...status,
  ...account,
  ...agreement,
  ...hall,
  ...hangar,
  ...missions,
  ...shop,
  ...skills,
  ...economy,
};

export default ar;
