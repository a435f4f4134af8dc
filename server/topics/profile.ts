/*
 * Answers small requests about the player: the server's time, a new name, the client's own data,
 * kills to count and the binding of an account. Apart from the binding, which is passed on to
 * `bindAccount`, each handler works on the request and the state by itself.
 */
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { accept, on } from '../commands';
import { ensure, Status } from '../Refusal';
import { countDeed, Deed } from '../rules/missions';
import { bindAccount } from './accounts';

const { clientDta, engin, player } = bundle;

const longestName = 20;
/** More kills than any battle has enemies. */
const mostKills = 100_000;

/**
 * The time of a turn is in seconds, hence the factor for the milliseconds.
 */
export const profile = [
  on(CmdData.SystemTimeSubCmd, engin.SyncSystemTimeReq, engin.SyncSystemTimeResp, ({ now }) => ({
    systemTimeMillis: now * 1000,
    systemTimeSeconds: now,
  })),

  on(CmdData.ExchangeNameSubCmd, player.ExchangeNameReq, player.ExchangeNameResp, ({ state }, request) => {
    // Line ends would reach over the rows beside it on the leaderboards.
    const name = request.name.replace(/\s+/g, ' ').trim();
    // A name of nothing but blanks is empty by now and is refused.
    ensure(name, Status.notValid);
    // Spreading counts code points, so an emoji that takes two units in a string counts as one.
    ensure([...name].length <= longestName, Status.nameTooLong);
    state.name = name;
    return { name };
  }),

  accept(CmdData.ClientDataSubCmd, clientDta.ClientDataReq, ({ state }, { data }) => {
    // Kept as it comes; `wholeState` gives it back at the next entry into the game.
    state.clientData = data;
  }),

  accept(CmdData.PlayerCountKillPlaneSubCmd, player.PlayerCountKillPlane, ({ state }, { killNum }) => {
    // The client reports this number itself, so both ends are checked: 0 and less are refused, and
    // 100,000 is the most that one report can add.
    ensure(killNum > 0 && killNum <= mostKills, Status.notValid);
    countDeed(state, Deed.kill, killNum);
  }),

  on(
    CmdData.PlayerClickRecordSubCmd,
    player.PlayerClickRecordReq,
    player.PlayerClickRecordReq,
    (_turn, click) => click,
  ),

  on(CmdData.PlayerBindAccountSubCmd, player.PlayerBindAccountReq, player.PlayerBindAccountResp, bindAccount),
];
