import { director } from 'engine';
import { HotUpdate, HotUpdateOptions } from 'client/Tool/hotUpdate/HotUpdate';
import { updates } from 'client/Tool/hotUpdate/UpdateHost';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { GameLanch } from 'client/Script/GameLanch';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';

const done = 'HotUpdate';
const megabyte = 1024 * 1024;
const restartDelay = 100;

/** Looks for a newer version before the hall is loaded. It ends only when there is none. */
export async function checkHotUpdate(launch: GameLanch): Promise<void> {
  if (!updates.host || !launch.isHotUpdate || !launch.manifest) return;
  HotUpdate.init(launch.manifest, handlers(launch));
  say(launch, i18nMgr.t('update_checking'));
  const answer = new Promise<string>((go) =>
    director.events.once(done, (_ok: boolean, message: string) => go(message)),
  );
  if (HotUpdate.checkUpdate()) say(launch, await answer);
}

function say({ LoadingScenes: scene }: GameLanch, text: string): void {
  if (scene?.valid) scene.tipsLabel.text = text;
}

function handlers(launch: GameLanch): HotUpdateOptions {
  return Object.assign(new HotUpdateOptions(), {
    OnVersionInfo: ({ local, server }) => {
      const text = local === server ? `ver:${local}` : `ver:${local} -> ver:${server}`;
      if (local && launch.LoadingScenes) launch.LoadingScenes.versionLabel.text = text;
    },
    OnUpdateProgress: ({ files = 0, totalFiles = 1 }) => {
      const share = Math.round((files / totalFiles) * 100) / 100;
      if (launch.LoadingScenes) launch.LoadingScenes.ProgressBar.progress = share;
      say(launch, `Game Updating..${(share * 100).toFixed(2)}`);
    },
    OnNewVersionFound: (_code, { totalBytes = 0 }) => {
      const size = totalBytes > 0 ? (totalBytes / megabyte).toFixed(2) : '0';
      say(launch, 'New Version');
      ask(`${i18nMgr.t('NeedToUpdate')} ${size}M`, () => HotUpdate.hotUpdate());
    },
    OnAlreadyUpToDate: () => launch.noNeedUpdate(),
    OnUpdateFailed: () => {
      say(launch, i18nMgr.t('update_failed'));
      ask(i18nMgr.t('NeedToUpdateFail'), () => void HotUpdate.checkUpdate());
    },
    OnUpdateSucceed: () => void director.clock.after(restartDelay, () => updates.host?.restart()),
  } satisfies Partial<HotUpdateOptions>);
}

/** Without a yes the game ends: an old version can't talk to the server. */
function ask(msg: string, yes: () => void): void {
  const box = { msg, type: TipsEnum.OK_CANCEL, isTouchBgClose: true };
  UIMgr.showTipsUI(box, null, (confirmed) => (confirmed ? yes() : updates.host?.end()));
}

export const noNeedUpdate = (launch: GameLanch): void =>
  launch.scheduleOnce(() => director.events.emit(done, true, 'No Need Update'));
