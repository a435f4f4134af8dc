/** A class whose fields of these names are those of another object, whichever that is at the moment. */
export function mirror<Source extends object, Name extends keyof Source>(
  source: () => Source,
  names: readonly Name[],
): new () => Pick<Source, Name> {
  class Mirror {}
  for (const name of names) {
    Object.defineProperty(Mirror.prototype, name, {
      get: () => source()[name],
      set: (value: Source[Name]) => void (source()[name] = value),
    });
  }
  return Mirror as new () => Pick<Source, Name>;
}
