import { CmdMgr } from 'client/Tool/netWork/CmdMgr';
import type { Command } from 'client/Tool/netWork/CmdData';
import { encodeEnvelope } from 'client/Tool/MyExternalMessage';

const nothing: Uint8Array = new Uint8Array(0);

/** A message of the server. The client misses every envelope field that isn't there. */
export const frame = ({ Cmd, SubCmd }: Command, dataContent = nothing, responseStatus = 0): Uint8Array =>
  encodeEnvelope({
    cmdCode: 1,
    protocolSwitch: 0,
    cmdMerge: CmdMgr.getMergeCmd(Cmd, SubCmd),
    responseStatus,
    validMsg: '',
    dataContent,
  });
