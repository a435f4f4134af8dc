/*
 * Joins the actions of all topics into one map, keyed by the merged number that envelopes carry. A
 * topic takes effect only once it is in the list below. Two actions with the same command would
 * not clash visibly: the later one replaces the earlier.
 */
import { CmdMgr } from 'client/Tool/netWork/CmdMgr';
import type { Action } from '../commands';
import { developer } from './developer';
import { equipment } from './equipment';
import { items } from './items';
import { levels } from './levels';
import { login } from './login';
import { mail } from './mail';
import { missions } from './missions';
import { orders } from './orders';
import { planes } from './planes';
import { profile } from './profile';
import { rankings } from './ranking';
import { shopping } from './shop';
import { signIn } from './signIn';

const topics = [
  ...[login, profile, developer, levels, missions, items, shopping],
  ...[rankings, mail, equipment, planes, orders, signIn],
];

/** What the server does, by merged command. */
export const actions: ReadonlyMap<number, Action> = new Map(
  topics.flat().map((action) => [CmdMgr.getMergeCmd(action.command.Cmd, action.command.SubCmd), action]),
);
