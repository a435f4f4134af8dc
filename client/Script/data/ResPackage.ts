import type { AssetKind } from 'engine';

/** Assets to load together: by bundle, the paths in it and their kind. */
export type ResPackage = Record<string, { assetType: AssetKind; urls: string[] }>;
