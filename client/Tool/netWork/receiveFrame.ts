import { decodeEnvelope, type MyExternalMessage } from '../MyExternalMessage';
import { CmdData } from './CmdData';
import { CmdMgr } from './CmdMgr';
import { HandleMgr } from './HandleMgr';
import { statusText } from './statusText';
import type { WskMgr } from './WskMgr';

const nothing = new Uint8Array(0);

/** Takes what the game server has sent to its handler. A frame that makes no sense harms nobody. */
export function receiveFrame(connection: WskMgr, frame: unknown): void {
  connection.hideWatingPanel();
  if (!(frame instanceof ArrayBuffer)) return;
  try {
    const envelope = decodeEnvelope(new Uint8Array(frame));
    connection.endSilence();
    const { cmdCode, cmdMerge, responseStatus, dataContent } = envelope;
    if (cmdCode === 0 && cmdMerge === 0) {
      HandleMgr.dispatch(0, 0, dataContent ?? nothing);
      connection.sendHeartBeat();
      return;
    }
    if (connection.timeoutObj === null) connection.sendHeartBeat();
    const cmd = CmdMgr.getCmd(cmdMerge ?? 0);
    const subCmd = CmdMgr.getSubCmd(cmdMerge ?? 0);
    connection.deals.end({ Cmd: cmd, SubCmd: subCmd });
    if (responseStatus || !dataContent) return fail(connection, cmd, subCmd, envelope);
    // Only with the player's data is a lost connection back: until then it may break at the same point each time.
    const { Cmd, SubCmd } = CmdData.IntoGameCmd;
    if (cmd === Cmd && subCmd === SubCmd) connection.connectTime = 0;
    HandleMgr.dispatch(cmd, subCmd, dataContent);
  } catch (error) {
    console.error('A frame could not be handled:', error);
  }
}

function fail(connection: WskMgr, cmd: number, subCmd: number, envelope: MyExternalMessage): void {
  const { responseStatus = 0, validMsg } = envelope;
  const status = String(responseStatus);
  const isLogin = cmd === CmdData.loginCmd.Cmd && subCmd === CmdData.loginCmd.SubCmd;
  // A login that is told to log in has failed: another one would get the same answer.
  if (connection.errorList.includes(status) && !isLogin) connection.relogin();
  else if (connection.restartErrorList.includes(status)) connection.netErrorRestartGame();
  else {
    const text = statusText(responseStatus);
    console.log(`Command ${cmd}, ${subCmd} was refused:`, status, text, validMsg);
    HandleMgr.dispatch(cmd, subCmd, nothing, text, responseStatus);
  }
}
