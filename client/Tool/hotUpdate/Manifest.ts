export interface FileRecord {
  size: number;
  /** SHA-256 in hexadecimal digits. */
  digest: string;
}

/** What a build consists of. The build writes it beside its files. */
export interface Manifest {
  version: string;
  /** Folder on the web where the newest build lies. */
  url: string;
  files: Record<string, FileRecord>;
}

/** Names that stay below the folder that they are put into. */
const isName = (text: string) => /^[\w@+.-]+$/.test(text) && !/^\.+$/.test(text);
const isPath = (text: string) => text.split('/').every(isName);
const isRecord = (record: FileRecord | null) =>
  Number.isInteger(record?.size) && typeof record?.digest === 'string';

/** Reads a manifest; one that can't be trusted with the device's files fails. */
export function readManifest(content: Uint8Array): Manifest {
  const manifest = JSON.parse(new TextDecoder().decode(content)) as Manifest;
  const { version, url, files } = manifest;
  const isSound = isName(version) && typeof url === 'string' && Object.keys(files).every(isPath);
  if (!isSound || !Object.values(files).every(isRecord)) throw new Error('The manifest is damaged');
  return manifest;
}
