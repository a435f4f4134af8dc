/*
 * Drives the update of a native build through one shared object and tells the outcome to the
 * caller's handlers. The order is init, checkUpdate and, once a newer version has been found,
 * hotUpdate. The manager fetches and saves the files and reports to `hear`, which turns its
 * reports into handler calls. When all files are saved, their folder goes to the head of the
 * host's search paths, and only then is success told.
 */
import { askHost, hostOffers } from 'client/Tool/hostBridge';
import { LocalManager } from 'client/Tool/LocalManager';
import { AssetsManager, UpdateEvent, type UpdateReport } from './AssetsManager';

const searchPathsKey = 'HotUpdateSearchPaths';
/**
 * The manager adds the version, as in "corvane-update/1.0.10", so each version has a folder to
 * itself.
 */
const folder = 'corvane-update';

type Handler<Arguments extends unknown[]> = ((...args: Arguments) => void) | null;

/** Who hears of an update. All of them must be there. */
export class HotUpdateOptions {
  OnVersionInfo: Handler<[versions: { local: string; server: string }]> = null;
  OnUpdateProgress: Handler<[report: UpdateReport]> = null;
  OnNewVersionFound: Handler<[code: UpdateEvent, report: UpdateReport]> = null;
  OnAlreadyUpToDate: Handler<[code: UpdateEvent]> = null;
  OnUpdateFailed: Handler<[code: UpdateEvent]> = null;
  OnUpdateSucceed: Handler<[]> = null;

  /**
   * The fields start as null, so a handler that was never set is among the values and makes this
   * false.
   */
  check(): boolean {
    return Object.values(this).every(Boolean);
  }
}

/** Below 0 when the remote version is newer: "1.0.9" against "1.0.10", and "1.2" against "1.2.0". */
export function compareVersions(local: string, remote: string): number {
  const [own, other] = [local, remote].map((version) => version.split('.'));
  for (const [i, part] of own.entries()) {
    // A part that the remote version lacks counts as 0. A part that is no number gives NaN, which
    // differs from 0 and is returned; as NaN is not below 0, no update is offered.
    const difference = parseInt(part) - parseInt(other[i] || '0');
    if (difference !== 0) return difference;
  }
  // All own parts are equal here, so a longer remote version is the newer one, even if it only
  // adds zeros.
  return other.length > own.length ? -1 : 0;
}

/** The host's folders that the page's files come from. */
async function getSearchPaths(): Promise<string[]> {
  return JSON.parse(String(await askHost('getSearchPaths'))) as string[];
}

enum State {
  None = 0,
  Check = 1,
  Update = 2,
}

/** Checks for a newer version of a native build, and brings it. */
class Updater {
  static readonly State = State;

  _assetsMgr: AssetsManager | null = null;
  _options: HotUpdateOptions | null = null;
  _state = State.None;

  /** Does nothing without a host that keeps files, or with a handler missing. */
  async init(manifest: string, options: HotUpdateOptions): Promise<void> {
    if (!hostOffers('saveFile') || !options.check()) return;
    this._options = options;
    // A second call changes the handlers but keeps the manager, with its manifest and its record
    // of saved files.
    if (this._assetsMgr) return;
    this._assetsMgr = new AssetsManager(manifest, folder, (local, server) => {
      console.log('version:', local, 'new version:', server);
      // Runs in the middle of a check, so the versions are told before the result is. The options
      // are read at that moment, so the latest handlers hear it.
      this._options!.OnVersionInfo!({ local, server });
      return compareVersions(local, server);
    });
    // Not awaited: the list is for the log alone, and a host that can't give it doesn't hold up
    // the start.
    this.showSearchPath().catch((error) => console.warn('The search paths are unknown:', error));
    await this._assetsMgr.loadLocal();
  }

  async showSearchPath(): Promise<void> {
    console.log('--- search paths ---');
    (await getSearchPaths()).forEach((path, i) => console.log(`[${i}]: ${path}`));
    console.log('--------------------');
  }

  /** Nothing when there is no manifest to compare with. */
  getLocalVersion(): string | undefined {
    if (this._assetsMgr && !this._assetsMgr.local) console.log('未初始化');
    return this._assetsMgr?.local?.version;
  }

  checkUpdate(): void {
    // Without a local version no handler is called at all; the caller must ask getLocalVersion
    // first if it waits for an answer.
    if (!this.getLocalVersion()) return;
    this.begin(State.Check);
    void this._assetsMgr!.check();
  }

  /**
   * Needs a check that has read the remote manifest; without one the download ends in
   * OnUpdateFailed.
   */
  hotUpdate(): void {
    if (!this._assetsMgr) return;
    this.begin(State.Update);
    void this._assetsMgr.download();
  }

  private begin(state: State): void {
    this._state = state;
    // Set at each begin, because a failure or a finish takes the listener away; a retry would
    // otherwise go unheard.
    this._assetsMgr!.hear = this.hear;
  }

  /**
   * An arrow function, since the manager calls it as its own property and `this` must stay the
   * updater.
   */
  private readonly hear = (report: UpdateReport): void => {
    const { event } = report;
    const options = this._options!;
    if (event === UpdateEvent.upToDate) options.OnAlreadyUpToDate?.(event);
    else if (event === UpdateEvent.newVersion) options.OnNewVersionFound?.(event, report);
    else if (event === UpdateEvent.progress) {
      if (this._state === State.Update) options.OnUpdateProgress?.(report);
    } else if (event === UpdateEvent.finished) void this.finish();
    else this.fail(event, report.message);
  };

  private fail(code: UpdateEvent, message: string): void {
    console.warn('No update:', message);
    this._assetsMgr!.hear = null;
    this._options!.OnUpdateFailed?.(code);
  }

  /** The new files come first from now on. */
  private async finish(): Promise<void> {
    this._assetsMgr!.hear = null;
    try {
      const paths = [this._assetsMgr!.searchPath, ...(await getSearchPaths())];
      LocalManager.writeObject(searchPathsKey, paths);
      await askHost('setSearchPaths', JSON.stringify(paths));
    } catch (error) {
      // The return keeps success from being told after a failure. OnUpdateSucceed stays outside
      // the try, so an error thrown in it doesn't count as a failed update.
      return this.fail(UpdateEvent.failed, String(error));
    }
    this._options!.OnUpdateSucceed?.();
  }
}

export const HotUpdate = new Updater();
