import {
  Animation,
  type BundleSource,
  type Node,
  Particles,
  pictures,
  type Prefab,
  prefab,
  Skeleton,
  Sprite,
} from 'engine';

/** Prefabs that stand in one folder of a bundle. */
export interface Family {
  names(): readonly string[];
  get(name: string): Prefab | undefined;
  /** Pictures that come with its prefabs, besides those that stand in them. */
  more?(): readonly string[];
}

/** Prefabs that one generator makes. Each is named by its whole path, so that pools never mix them up. */
export function family(
  folder: string,
  names: () => Iterable<string>,
  create: (name: string) => Node,
): Family {
  const made = new Map<string, Prefab>();
  let known: ReadonlySet<string> | undefined;
  const all = () => (known ??= new Set(names()));
  const make = (name: string) => {
    const path = folder ? `${folder}/${name}` : name;
    return prefab(path, () => Object.assign(create(name), { name: path }));
  };
  return {
    names: () => [...all()],
    get(name) {
      if (!made.has(name) && all().has(name)) made.set(name, make(name));
      return made.get(name);
    },
  };
}

/** Prefabs written one by one, by their own names. */
export const listed = (...prefabs: Prefab[]): Family => ({
  names: () => prefabs.map(({ name }) => name),
  get: (name) => prefabs.find((one) => one.name === name),
});

/** A bundle of prefabs: what stands in each folder, '' for those outside any. */
export function prefabBundle(folders: Record<string, Family | readonly Family[]>): BundleSource {
  const families = Object.entries(folders).map(([folder, content]) => [folder, [content].flat()] as const);

  function find(path: string): { own: Family; found: Prefab } | undefined {
    const slash = path.lastIndexOf('/');
    const folder = families.find(([name]) => name === path.slice(0, Math.max(0, slash)))?.[1] ?? [];
    for (const own of folder) {
      const found = own.get(path.slice(slash + 1));
      if (found) return { own, found };
    }
    return undefined;
  }

  return {
    get: (path, kind = 'prefab') => (kind === 'prefab' ? find(path)?.found : undefined),
    list: (start, kind = 'prefab') =>
      kind !== 'prefab'
        ? []
        : families
            .flatMap(([folder, all]) =>
              all.flatMap((one) => one.names().map((name) => (folder ? `${folder}/${name}` : name))),
            )
            .filter((path) => !start || path.startsWith(`${start}/`)),
    pages(path) {
      const known = find(path);
      return known ? pictures.pagesOf([...picturesOf(known.found), ...(known.own.more?.() ?? [])]) : [];
    },
  };
}

/** All pictures that a prefab can show, those that its clips and models bring in included. */
function picturesOf(source: Prefab): string[] {
  const root = source.create();
  const changes = root
    .getComponentsInChildren(Animation)
    .flatMap(({ clips }) => clips.flatMap(({ tracks }) => tracks))
    .filter(({ property }) => property === 'Sprite.picture');
  const parts = root
    .getComponentsInChildren(Skeleton)
    .flatMap(({ data }) => Object.values(data?.skins ?? {}))
    .flatMap((skin) => Object.values(skin).flatMap((slot) => Object.values(slot)));
  const names = [
    ...root.getComponentsInChildren(Sprite).map(({ picture }) => picture),
    ...root.getComponentsInChildren(Particles).map(({ data }) => data?.picture ?? ''),
    ...changes.flatMap(({ keys }) => keys.map(([, name]) => String(name))),
    ...parts.map(({ picture }) => picture),
  ];
  root.destroy();
  return names.filter(Boolean);
}
