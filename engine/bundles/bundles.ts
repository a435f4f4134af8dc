import { attempt } from './attempt';
import { Bundle, type BundleSource } from './Bundle';

type Import = () => Promise<{ bundle: BundleSource }>;

/** The game's content, in parts that load by name. */
class Bundles {
  private readonly imports = new Map<string, Import>();
  private readonly loaded = new Map<string, Bundle>();
  private readonly loading = new Map<string, Promise<Bundle>>();

  /** Says where a bundle's module is, without loading it. */
  define(name: string, load: Import): void {
    this.imports.set(name, load);
  }

  load(name: string): Promise<Bundle> {
    let bundle = this.loading.get(name);
    if (!bundle) this.loading.set(name, (bundle = this.fetch(name)));
    return bundle;
  }

  /** A loaded bundle. */
  get(name: string): Bundle | null {
    return this.loaded.get(name) ?? null;
  }

  /** Lets a bundle go, with all that was loaded from it. */
  release(name: string): void {
    this.loaded.get(name)?.releaseAll();
    this.loaded.delete(name);
    this.loading.delete(name);
  }

  private async fetch(name: string): Promise<Bundle> {
    try {
      const load = this.imports.get(name);
      if (!load) throw new Error(`No bundle is called ${name}`);
      const { bundle: source } = await attempt(load);
      const bundle = new Bundle(name, source);
      // It may have been released meanwhile.
      if (this.loading.has(name)) this.loaded.set(name, bundle);
      return bundle;
    } catch (error) {
      this.loading.delete(name);
      throw error;
    }
  }
}

export const bundles = new Bundles();
