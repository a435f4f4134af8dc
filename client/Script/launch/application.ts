import { director } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { GameLanch } from 'client/Script/GameLanch';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';

/** After so many milliseconds away, the server's time is asked for anew. */
const longAway = 5000;

/** Lets the host application say which device this is. */
export function hearDeviceId(): void {
  const setDeviceId = (id: string) => Object.assign(globalThis, { GameDevcidID: id });
  Object.assign(globalThis, { setDeviceId });
}

/** Follows the player who turns away from the game and comes back. */
export function watchApplication(launch: GameLanch): void {
  const hide = () => {
    launch.gameHideTime = director.clock.now();
    AudiosMgr.pauseMusic();
    AudiosMgr.pauseAllEffects();
  };
  const show = () => {
    if (director.clock.now() - launch.gameHideTime > longAway) void WskMgr.ins.sendSysTemTime();
    launch.gameHideTime = 0;
    // Also while the battle is paused.
    director.clock.after(0, () => {
      if (!launch.islogin || !WskMgr.ins.isLost) return;
      // What failed while nobody looked doesn't count.
      WskMgr.ins.connectTime = 0;
      WskMgr.ins.reconnect();
    });
  };
  director.events.on('hide', hide, launch);
  director.events.on('show', show, launch);
}
