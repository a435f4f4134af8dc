/*
 * Gathers the Indonesian texts of ten topic modules into one flat table and exports it as the
 * default, so that callers need no knowledge of how the topics are split up.
 */
import { account } from './in_id/account';
import { agreement } from './in_id/agreement';
import { battle } from './in_id/battle';
import { economy } from './in_id/economy';
import { hall } from './in_id/hall';
import { hangar } from './in_id/hangar';
import { missions } from './in_id/missions';
import { shop } from './in_id/shop';
import { skills } from './in_id/skills';
import { status } from './in_id/status';
import type { Texts } from './Texts';

/**
 * The order of the spreads, not of the imports, settles repeated keys: economy comes last and
 * would overwrite the same key from any topic above it.
 */
const inId: Texts = {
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

export default inId;
