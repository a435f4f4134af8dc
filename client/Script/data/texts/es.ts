/*
 * Merges the ten Spanish text groups into one flat object with the same group names as en_ph, so
 * the two languages can be compared group by group.
 */
import { account } from './es/account';
import { agreement } from './es/agreement';
import { battle } from './es/battle';
import { economy } from './es/economy';
import { hall } from './es/hall';
import { hangar } from './es/hangar';
import { missions } from './es/missions';
import { shop } from './es/shop';
import { skills } from './es/skills';
import { status } from './es/status';
import type { Texts } from './Texts';

/**
 * A key found in two groups takes its value from the one spread later, and the spread gives no
 * warning. The order matters only for such a clash, so moving a line is harmless as long as the
 * keys stay unique.
 */
const es: Texts = {
  ...status,
  ...account,
  ...agreement,
  ...battle,
  ...hall,
  ...hangar,
  ...missions,
  ...shop,
  ...skills,
  ...economy,
};

/**
 * Exported as the default, the same way as en_ph, so both languages load alike.
 */
export default es;
