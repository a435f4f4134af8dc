/** What became of a check or a download. */
export enum UpdateEvent {
  upToDate,
  newVersion,
  progress,
  fileDone,
  finished,
  failed,
}

export interface UpdateReport {
  event: UpdateEvent;
  /** Of a failure: the host's own number. */
  code?: number;
  message?: string;
  files?: number;
  totalFiles?: number;
  bytes?: number;
  totalBytes?: number;
}

export interface FileRecord {
  path: string;
  size: number;
  digest: string;
}

/** Replaces the game's files by those that a manifest lists. */
export interface FileUpdater {
  readonly isReady: boolean;
  /** The local manifest; none while it is not loaded. */
  readonly manifest: { version: string; searchPaths: string[] } | null;
  /** Below 0: the second version is newer. */
  compare: (local: string, remote: string) => number;
  /** Whether a file that has arrived is the one that the manifest names. */
  accepts: (content: Uint8Array, record: FileRecord) => boolean;
  hear: ((report: UpdateReport) => void) | null;
  check(): void;
  download(): void;
}

/** What a native host offers for updates. A browser has none: a reload is its update. */
export interface UpdateHost {
  searchPaths: string[];
  readonly writableFolder: string;
  open(manifest: string, folder: string): FileUpdater;
  restart(): void;
  end(): void;
}

export const updates: { host: UpdateHost | null } = { host: null };
