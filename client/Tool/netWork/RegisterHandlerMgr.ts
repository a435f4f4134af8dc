import { CmdData, type Command } from './CmdData';
import { HandleMgr } from './HandleMgr';
import { BroadcastHandler } from './handler/BroadcastHandler';
import { ExchangeNameHandler } from './handler/ExchangeNameHandler';
import { HeartBeatCmdHandler } from './handler/HeartBeatCmdHandler';
import { IntoGameHandler } from './handler/IntoGameHandler';
import { LoginVerifyHandler } from './handler/LoginVerifyHandler';
import { PlayerBindAccountHandler } from './handler/PlayerBindAccountHandler';
import { PlayerClickRecordHandler } from './handler/PlayerClickRecordHandler';
import { SystemTimeHandler } from './handler/SystemTimeHandler';
import type { IHandler } from './IHandler';

/** Says who handles which command. */
export class RegisterHandlerMgr {
  private static made: RegisterHandlerMgr | null = null;

  static get ins(): RegisterHandlerMgr {
    return (this.made ??= new RegisterHandlerMgr());
  }

  registCmd(): void {
    const add = ({ Cmd, SubCmd }: Command, handler: IHandler) => HandleMgr.addHandler(Cmd, SubCmd, handler);

    // The connection and the account
    add(CmdData.heartBeatCmd, new HeartBeatCmdHandler());
    add(CmdData.loginCmd, new LoginVerifyHandler());
    add(CmdData.IntoGameCmd, new IntoGameHandler());
    add(CmdData.BroadcastCmd, new BroadcastHandler());
    add(CmdData.SystemTimeSubCmd, new SystemTimeHandler());
    add(CmdData.ExchangeNameSubCmd, new ExchangeNameHandler());
    add(CmdData.PlayerBindAccountSubCmd, new PlayerBindAccountHandler());
    add(CmdData.PlayerClickRecordSubCmd, new PlayerClickRecordHandler());
  }
}
