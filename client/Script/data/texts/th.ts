import { account } from './th/account';
import { agreement } from './th/agreement';
import { economy } from './th/economy';
import { hall } from './th/hall';
import { hangar } from './th/hangar';
import { missions } from './th/missions';
import { shop } from './th/shop';
import { skills } from './th/skills';
import { status } from './th/status';
import type { Texts } from './Texts';

const th: Texts = {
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

export default th;
