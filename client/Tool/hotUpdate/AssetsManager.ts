import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { fromBytes } from 'client/Tool/Cipher';
import { askHost } from 'client/Tool/hostBridge';
import { download, Unanswered } from 'client/Tool/httpRequest/download';
import { type FileRecord, type Manifest, readManifest } from './Manifest';

/** What became of a check or a download. */
export enum UpdateEvent {
  upToDate,
  newVersion,
  progress,
  finished,
  failed,
  /** A check has heard nothing in time. */
  unanswered,
}

export interface UpdateReport {
  event: UpdateEvent;
  message: string;
  files: number;
  totalFiles: number;
  bytes: number;
  totalBytes: number;
}

/** Milliseconds for a manifest, and for any other file. */
const [checkPatience, filePatience] = [10_000, 120_000];

const isGenuine = (content: Uint8Array, { size, digest }: FileRecord): boolean =>
  content.length === size && bytesToHex(sha256(content)) === digest;
const bytesOf = (files: [string, FileRecord][]) => files.reduce((sum, [, { size }]) => sum + size, 0);

/**
 * Finds a newer build by its manifest, and has the host keep the files that have changed. They lie in a folder of
 * their own: nothing reads them before all have come.
 */
export class AssetsManager {
  local: Manifest | null = null;
  /** Told about each step. */
  hear: ((report: UpdateReport) => void) | null = null;

  private remote: { manifest: Manifest; content: Uint8Array } | null = null;
  /** Digests of the files that the host keeps already: after a failure only the rest is fetched. */
  private readonly saved = new Map<string, string>();

  constructor(
    /** The manifest's name, here and on the web. */
    private readonly name: string,
    private readonly folder: string,
    /** Below 0: the second version is newer. */
    private readonly compare: (local: string, remote: string) => number,
  ) {}

  async loadLocal(): Promise<void> {
    try {
      this.local = readManifest(await download(this.name, checkPatience));
    } catch (error) {
      console.warn('This build has no manifest:', error);
    }
  }

  /** Where the host keeps the newer files. */
  get searchPath(): string {
    return `${this.folder}/${this.remote!.manifest.version}`;
  }

  check(): Promise<void> {
    return this.attempt(UpdateEvent.unanswered, async () => {
      const { version, url } = this.local!;
      const content = await download(url + this.name, checkPatience);
      this.remote = { manifest: readManifest(content), content };
      const isNew = this.compare(version, this.remote.manifest.version) < 0;
      return isNew ? UpdateEvent.newVersion : UpdateEvent.upToDate;
    });
  }

  download(): Promise<void> {
    return this.attempt(UpdateEvent.failed, async () => {
      for (const [path, record] of this.changes()) {
        if (this.isSaved(path, record)) continue;
        const content = await download(this.local!.url + path, filePatience);
        if (!isGenuine(content, record)) throw new Error(`${path} is not what the manifest says`);
        await this.save(path, content);
        this.saved.set(`${this.searchPath}/${path}`, record.digest);
        this.report(UpdateEvent.progress, path);
      }
      await this.save(this.name, this.remote!.content);
      return UpdateEvent.finished;
    });
  }

  private changes(): [string, FileRecord][] {
    const { local, remote } = this;
    const files = Object.entries(remote?.manifest.files ?? {});
    return files.filter(([path, { digest }]) => digest !== local?.files[path]?.digest);
  }

  private isSaved(path: string, { digest }: FileRecord): boolean {
    return this.saved.get(`${this.searchPath}/${path}`) === digest;
  }

  private async save(path: string, content: Uint8Array): Promise<void> {
    await askHost('saveFile', `${this.searchPath}/${path}#${btoa(fromBytes(content))}`);
  }

  private async attempt(silence: UpdateEvent, work: () => Promise<UpdateEvent>): Promise<void> {
    let event = UpdateEvent.failed;
    let message = '';
    try {
      event = await work();
    } catch (error) {
      if (error instanceof Unanswered) event = silence;
      message = String(error);
    }
    this.report(event, message);
  }

  private report(event: UpdateEvent, message: string): void {
    const all = this.changes();
    const done = all.filter((file) => this.isSaved(...file));
    this.hear?.({
      event,
      message,
      files: done.length,
      totalFiles: all.length,
      bytes: bytesOf(done),
      totalBytes: bytesOf(all),
    });
  }
}
