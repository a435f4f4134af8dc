import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { LocalManager } from 'client/Tool/LocalManager';
import { type FileRecord, type FileUpdater, UpdateEvent, type UpdateReport, updates } from './UpdateHost';

const searchPathsKey = 'HotUpdateSearchPaths';
const folder = 'corvane-update';

/** Who hears of an update. All of them must be there. */
export class HotUpdateOptions {
  OnVersionInfo?: (versions: { local: string; server: string }) => void;
  OnUpdateProgress?: (report: UpdateReport) => void;
  OnNewVersionFound?: (code: UpdateEvent, report: UpdateReport) => void;
  OnAlreadyUpToDate?: (code: UpdateEvent) => void;
  OnUpdateFailed?: (code: number) => void;
  OnUpdateSucceed?: () => void;

  check(): boolean {
    const { OnVersionInfo, OnUpdateProgress, OnNewVersionFound } = this;
    const { OnAlreadyUpToDate, OnUpdateFailed, OnUpdateSucceed } = this;
    return [
      OnVersionInfo,
      OnUpdateProgress,
      OnNewVersionFound,
      OnAlreadyUpToDate,
      OnUpdateFailed,
      OnUpdateSucceed,
    ].every(Boolean);
  }
}

/** Below 0 when the remote version is newer: "1.0.9" against "1.0.10", and "1.2" against "1.2.0". */
export function compareVersions(local: string, remote: string): number {
  const [own, other] = [local, remote].map((version) => version.split('.'));
  for (const [i, part] of own.entries()) {
    const difference = parseInt(part) - parseInt(other[i] || '0');
    if (difference) return difference;
  }
  return other.length > own.length ? -1 : 0;
}

const isGenuine = (content: Uint8Array, { size, digest }: FileRecord): boolean =>
  content.length === size && bytesToHex(sha256(content)) === digest;

/** Checks for a newer version of a native build, and brings it. */
class Updater {
  private files: FileUpdater | null = null;
  private options: HotUpdateOptions | null = null;
  private isDownloading = false;

  init(manifest: string, options: HotUpdateOptions): void {
    const { host } = updates;
    if (!host || !options.check()) return;
    this.options = options;
    if (this.files) return;
    this.files = host.open(manifest, host.writableFolder + folder);
    this.files.accepts = isGenuine;
    this.files.compare = (local, server) => {
      this.options!.OnVersionInfo!({ local, server });
      return compareVersions(local, server);
    };
  }

  /** False when there is nothing to check with: no event follows then. */
  checkUpdate(): boolean {
    if (!this.files?.isReady || !this.files.manifest) {
      console.warn('The local manifest is missing');
      return false;
    }
    this.isDownloading = false;
    this.files.hear = this.hear;
    this.files.check();
    return true;
  }

  hotUpdate(): void {
    if (!this.files) return;
    this.isDownloading = true;
    this.files.hear = this.hear;
    this.files.download();
  }

  private readonly hear = (report: UpdateReport): void => {
    const { event, code = event } = report;
    const { options } = this;
    if (event === UpdateEvent.upToDate) options?.OnAlreadyUpToDate?.(event);
    else if (event === UpdateEvent.newVersion) options?.OnNewVersionFound?.(event, report);
    else if (event === UpdateEvent.progress) {
      if (this.isDownloading) options?.OnUpdateProgress?.(report);
    } else if (event === UpdateEvent.finished) this.finish();
    else if (event === UpdateEvent.failed) {
      this.files!.hear = null;
      options?.OnUpdateFailed?.(code);
    }
  };

  /** The new files come first from now on. */
  private finish(): void {
    const host = updates.host!;
    this.files!.hear = null;
    host.searchPaths = [...this.files!.manifest!.searchPaths, ...host.searchPaths];
    LocalManager.writeObject(searchPathsKey, host.searchPaths);
    this.options?.OnUpdateSucceed?.();
  }
}

export const HotUpdate = new Updater();
