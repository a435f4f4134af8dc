/** Names that a field has on both sides of a mirror. */
export const same = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Own in Name]: Own };

/** Adds fields to a class that are those of another object, whichever that is at the moment, by names of their own. */
export function mirror<
  Base extends object,
  Source extends object,
  const Names extends Readonly<Record<string, keyof Source>>,
>(
  base: new () => Base,
  source: (self: never) => Source,
  names: Names,
): new () => Base & { -readonly [Own in keyof Names]: Source[Names[Own]] } {
  class Mirror extends (base as new () => object) {}
  for (const [own, field] of Object.entries(names)) {
    Object.defineProperty(Mirror.prototype, own, {
      get(this: never) {
        return source(this)[field];
      },
      set(this: never, value: never) {
        source(this)[field] = value;
      },
    });
  }
  return Mirror as never;
}
