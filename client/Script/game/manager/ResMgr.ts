import {
  type Asset,
  type AssetKind,
  type AssetTypes,
  type Bundle,
  bundles,
  director,
  PageProgress,
  type Prefab,
} from 'engine';
import type { ResPackage } from 'client/Script/data/ResPackage';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';

type OnLoaded<K extends AssetKind = 'picture'> = ((asset: AssetTypes[K]) => void) | null;
type OnFailed = ((error: unknown) => void) | null;
type Progress = (now: number, total: number) => void;

/** What an asset counts for, beside the bytes of its pictures. */
const assetWeight = 1000;
/** Milliseconds from one look at the pictures that are on their way to the next. */
const lookEvery = 100;

/** How far one package has come. */
class PackageLoad {
  /** Paths of the package. */
  total = 0;
  /** Those that are done with, loaded or not. */
  now = 0;
  /** For each path that has begun to load, the picture pages that it needs, as far as that is known. */
  readonly pages: (() => string[])[] = [];
  private readonly pictures = new PageProgress();
  private reached = 0;
  private timer = 0;

  constructor(
    resPackage: ResPackage,
    readonly progressFunc?: Progress | null,
    readonly endFunc?: (() => void) | null,
    /** The part of it whose pictures are waited for. */
    readonly seen = resPackage,
  ) {
    for (const { urls } of Object.values(resPackage)) this.total += urls.length;
  }

  /** Reports what comes in between, too. */
  begin(): void {
    this.timer = director.clock.every(lookEvery, () => this.look(false));
  }

  /** One more is done with. */
  count(reports: boolean): void {
    this.now++;
    if (reports) this.look(true);
    if (this.now < this.total) return;
    director.clock.cancel(this.timer);
    this.endFunc?.();
  }

  /** Many assets may wait for one large page: the pictures that have come count by their size. */
  private look(isNews: boolean): void {
    const { come, missing } = this.pictures.of(new Set(this.pages.flatMap((pages) => pages())));
    const share = (come + this.now * assetWeight) / (missing + this.total * assetWeight);
    const isPlain = !missing || this.now === this.total;
    const reached = Math.max(this.reached, isPlain ? this.now : share * this.total);
    if (isNews || reached > this.reached) this.progressFunc?.(reached, this.total);
    this.reached = reached;
  }
}

/** One use of an asset by a package. */
interface Use {
  bundle: string;
  path: string;
  type: AssetKind;
}

const pictureBundle = 'GamePictures';

/** The client's way to the content: assets that are loaded, and packages that load together. */
export class ResMgr {
  private static instance: ResMgr | null = null;
  static get ins(): ResMgr {
    return (this.instance ??= new ResMgr());
  }

  /** Bundles that packages have loaded; null where that has failed. */
  abBunds: Record<string, Bundle | null> = {};
  /** By bundle and asset name, what `loadBundleDir` has loaded. */
  resList: Record<string, Record<string, Asset>> = {};
  isDownloadRemotebundle = false;

  /** What each package holds, until it is released. */
  private readonly uses = new WeakMap<ResPackage, Use[]>();

  // --- what is loaded ---

  static getUIPrefab(name: string): Prefab | null {
    return this.ins.getAsset(abBundleNameEnum.Prefab, `UI/${name}`, 'prefab');
  }

  /** Of the screens that can be shown before anything is loaded. */
  static getUIResourcePrefab(name: string): Prefab | null {
    return this.ins.getAssetResource(`UI/${name}`, 'prefab');
  }

  /** The full name of a picture. */
  static makeSpriteFrame(name: string): string | null {
    return this.ins.getAsset(pictureBundle, name, 'picture');
  }

  getAsset<K extends AssetKind>(bundle: string, path: string, type: K): AssetTypes[K] | null;
  getAsset(bundle: string, path: string, type?: AssetKind): Asset | null;
  getAsset(bundle: string, path: string, type?: AssetKind): Asset | null {
    try {
      return this.getBundle(bundle)?.get(path, type) ?? null;
    } catch (error) {
      console.error(`${bundle}__`, error);
      return null;
    }
  }

  getBundle(name: string): Bundle | null {
    const bundle = bundles.get(name);
    if (!bundle) console.log(`${name} AssetsBundle not loaded !!!`);
    return bundle;
  }

  getAssetResource<K extends AssetKind>(path: string, type: K): AssetTypes[K] | null;
  getAssetResource(path: string, type?: AssetKind): Asset | null;
  getAssetResource(path: string, type?: AssetKind): Asset | null {
    return bundles.get('resources')?.get(path, type) ?? null;
  }

  getPrefab(name: string, bundle: string): Asset | undefined {
    return (this.resList[bundle] ??= {})[name];
  }

  // --- loading on demand ---

  /** Loads an asset, a picture by default, and its bundle if need be. Exactly one of the callbacks is called. */
  getResForBundle<K extends AssetKind = 'picture'>(
    path: string,
    bundle = pictureBundle,
    type: K = 'picture' as K,
    onLoaded?: OnLoaded<K>,
    onFailed?: OnFailed,
  ): void {
    bundles
      .load(bundle)
      .then((loaded) => loaded.load(path, type))
      .then(
        (asset) => onLoaded?.(asset),
        (error) => onFailed?.(error),
      );
  }

  /** As `getResForBundle`, from a bundle that is loaded; else it does nothing. Rejects when the load fails. */
  async getResForBundles<K extends AssetKind = 'picture'>(
    path: string,
    bundle = pictureBundle,
    type: K = 'picture' as K,
    onLoaded?: OnLoaded<K>,
    onFailed?: OnFailed,
  ): Promise<void> {
    const loading = bundles.get(bundle)?.load(path, type);
    loading?.catch((error) => onFailed?.(error));
    const asset = await loading;
    if (asset !== undefined) onLoaded?.(asset);
  }

  async loadAssetsBundle(name: string, onDone?: () => void): Promise<void> {
    try {
      this.abBunds[name] = await bundles.load(name);
      console.log(`The bundle ${name} is loaded`);
    } catch (error) {
      this.abBunds[name] = null;
      console.error(`The bundle ${name} can't be loaded`, error);
    }
    onDone?.();
  }

  /** Loads all assets of a kind in a bundle, for `getPrefab`. */
  async loadBundleDir(name: string, type: AssetKind): Promise<void> {
    const list = (this.resList[name] ??= {});
    const bundle = await bundles.load(name);
    for (const asset of await bundle.loadFolder('', type)) list[nameOf(asset)] = asset;
  }

  // --- packages ---

  /**
   * Loads the bundles of a package, one after another, then its assets. The promise is kept when the bundles are
   * there: wait for `end`, which is called once, whether or not all assets could be had. Pictures are
   * brought for what is `seen` soon.
   */
  async preloadResPackage(
    resPackage: ResPackage | null | undefined,
    progress?: Progress | null,
    end?: (() => void) | null,
    seen = resPackage ?? undefined,
  ): Promise<void> {
    if (!resPackage) {
      console.error('There is no package to load');
      return;
    }
    const load = new PackageLoad(resPackage, progress, end, seen);
    for (const name of Object.keys(resPackage)) await this.loadAssetsBundle(name);
    if (load.total) void this.loadResPackageAssets(resPackage, load);
    else end?.();
  }

  /**
   * Starts the assets of a package a millisecond apart, so that frames are drawn in between. After a slow frame,
   * all that have fallen due start together.
   */
  async loadResPackageAssets(resPackage: ResPackage, load = new PackageLoad(resPackage)): Promise<void> {
    const uses = this.uses.get(resPackage) ?? [];
    this.uses.set(resPackage, uses);
    const { clock } = director;
    load.begin();
    let due = clock.now();
    for (const [bundle, { assetType: type, urls }] of Object.entries(resPackage)) {
      for (const path of urls) {
        const use = { bundle, path, type };
        uses.push(use);
        void this.loadRes(this.abBunds[bundle], path, type, load).then((isLoaded) => {
          if (!isLoaded && uses.includes(use)) uses.splice(uses.indexOf(use), 1);
        });
        // The difference may be hours: the device's clock can be set back.
        if (++due > clock.now()) await new Promise<void>((go) => clock.after(1, go));
      }
    }
  }

  /** Loads an asset of a package and counts it, also when it can't be had. */
  async loadRes(
    bundle: Bundle | null | undefined,
    path: string,
    type: AssetKind,
    load: PackageLoad,
    reports = true,
  ): Promise<boolean> {
    let isLoaded = false;
    try {
      if (!bundle) throw new Error('its bundle is missing');
      const loading = bundle.load(path, type, load.seen[bundle.name]?.urls.includes(path) ?? false);
      load.pages.push(() => bundle.pagesOf(path, type));
      await loading;
      isLoaded = true;
    } catch (error) {
      console.error(`${path} can't be loaded`, error);
    }
    load.count(reports);
    return isLoaded;
  }

  async releaseResPackage(resPackage: ResPackage): Promise<void> {
    await this.releaseAssetsInAssetsBundle(resPackage);
  }

  /** Gives back what a package has loaded; what others use stays. */
  async releaseAssetsInAssetsBundle(resPackage: ResPackage): Promise<void> {
    const uses = this.uses.get(resPackage)?.splice(0) ?? [];
    for (const { bundle, path, type } of uses) this.releaseAsset(bundle, path, type);
  }

  releaseAsset(bundle: string, path: string, type?: AssetKind): void {
    try {
      bundles.get(bundle)?.release(path, type);
    } catch (error) {
      console.warn('[releaseAssets]:', path, String(error));
    }
  }

  releaseBundle(name: string): void {
    bundles.release(name);
  }

  setIsDownloadRemotebundle(): void {
    this.isDownloadRemotebundle = true;
  }

  isRemoteBundleDownload(): boolean {
    return this.isDownloadRemotebundle;
  }
}

const nameOf = (asset: Asset): string =>
  typeof asset === 'string'
    ? asset.slice(asset.lastIndexOf('/') + 1)
    : 'name' in asset
      ? String(asset.name)
      : '';
