/*
 * Runs the version check and holds the start until it is settled. checkHotUpdate waits for one
 * event, which finish emits when the game is up to date or when no answer came. The other outcomes
 * go through the handlers instead: a new version or a failure asks the player, whose yes downloads
 * or checks again, and a finished download has the host restart the game.
 */
import { director } from 'engine';
import { callHost } from 'client/Tool/hostBridge';
import { UpdateEvent } from 'client/Tool/hotUpdate/AssetsManager';
import { HotUpdate, HotUpdateOptions } from 'client/Tool/hotUpdate/HotUpdate';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { GameLanch } from 'client/Script/GameLanch';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';

const done = 'HotUpdate';
const megabyte = 1024 * 1024;
const restartDelay = 100;

/** Makes ready to look for a newer version. */
export async function hotUpdate(launch: GameLanch): Promise<void> {
  if (launch.isHotUpdate && launch.manifest) await HotUpdate.init(launch.manifest, handlers(launch));
}

/** Looks for a newer version before the hall is loaded. Ends when there is none, or nobody knows of one. */
export async function checkHotUpdate(launch: GameLanch): Promise<void> {
  await launch.hotUpdate();
  // Without a local version no check is begun, so nothing would ever emit the event awaited below.
  if (!HotUpdate.getLocalVersion()) return;
  write(launch, i18nMgr.t('update_checking'));
  // The listener is in place before checkUpdate runs, so the answer can't slip past it.
  const answer = new Promise<string>((go) =>
    director.events.once(done, (isKnown: boolean, message: string) => {
      if (!isKnown) console.warn(message);
      go(message);
    }),
  );
  HotUpdate.checkUpdate();
  write(launch, await answer);
}

function write({ LoadingScenes: scene }: GameLanch, text: string): void {
  // The loading scene may be gone or destroyed by the time a handler reports; the text is then
  // dropped.
  if (scene?.valid) scene.tipsLabel.text = text;
}

function handlers(launch: GameLanch): HotUpdateOptions {
  return Object.assign(new HotUpdateOptions(), {
    OnVersionInfo: ({ local, server }) => {
      const text = local === server ? `ver:${local}` : `ver:${local} -> ver:${server}`;
      if (launch.LoadingScenes) launch.LoadingScenes.versionLabel.text = text;
    },
    OnUpdateProgress: ({ files, totalFiles, bytes, totalBytes, message }) => {
      // Rounded to hundredths for both bar and text: 1 of 3 files gives 0.33, shown as 33.00.
      const share = Math.round((files / totalFiles) * 100) / 100;
      console.log(
        `Update: ${share}, ${bytes} of ${totalBytes} bytes, ${files} of ${totalFiles} files, ${message}`,
      );
      if (launch.LoadingScenes) launch.LoadingScenes.ProgressBar.progress = share;
      write(launch, `Game Updating..${(share * 100).toFixed(2)}`);
    },
    OnNewVersionFound: (_code, { totalBytes }) => {
      // In megabytes with two decimals: 1572864 bytes become 1.50. An unknown or zero total shows
      // as 0.
      const size = totalBytes > 0 ? (totalBytes / megabyte).toFixed(2) : '0';
      write(launch, 'New Version');
      ask(`${i18nMgr.t('NeedToUpdate')} ${size}M`, () => HotUpdate.hotUpdate());
    },
    OnAlreadyUpToDate: () => launch.noNeedUpdate(),
    OnUpdateFailed: (code) => {
      // Silence doesn't block the player: the wait ends, the message is logged as a warning, and
      // the start goes on with the version at hand.
      if (code === UpdateEvent.unanswered) return finish(launch, false, 'No Answer');
      write(launch, i18nMgr.t('NeedToUpdateFail'));
      ask(i18nMgr.t('NeedToUpdateFail'), () => HotUpdate.checkUpdate());
    },
    OnUpdateSucceed: () => void director.clock.after(restartDelay, () => callHost('restart', 'update')),
  } satisfies Partial<HotUpdateOptions>);
}

/** Without a yes the game ends: an old version can't talk to the server. */
function ask(msg: string, yes: () => void): void {
  const box = { msg, type: TipsEnum.OK_CANCEL, isTouchBgClose: true };
  UIMgr.showTipsUI(box, null, (confirmed) => (confirmed ? yes() : void callHost('end', 'update')));
}

/**
 * The event is put off through the scheduler, so the start doesn't resume inside the updater's own
 * callback.
 */
const finish = (launch: GameLanch, isKnown: boolean, message: string): void =>
  launch.scheduleOnce(() => director.events.emit(done, isKnown, message));

export const noNeedUpdate = (launch: GameLanch): void => finish(launch, true, 'No Need Update');
