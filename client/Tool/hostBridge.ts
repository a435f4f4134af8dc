/** What a native host offers: static methods that take one text. APPLICATION.md tells its developers about them. */
interface HostClass {
  /** The order code, the store's product and the player, joined by "#". */
  pay(order: string): void;
  playVideo(placement: string): void;
  /** iOS alone: an event's name and four parameters, joined by "#". */
  logEvent?(event: string): void;
  /** Android alone: a step of the game's start. */
  checkRecord?(name: string): void;
  /** Signs the player out of the platform's account. */
  logOut?(message: string): void;

  // Its files. These may answer at once or by a promise.
  /** A path, "#", and the content in Base64. */
  saveFile?(file: string): unknown;
  /** The folders that are searched for the page's files, as a JSON list. */
  getSearchPaths?(none: string): unknown;
  setSearchPaths?(paths: string): unknown;

  restart?(reason: string): void;
  end?(reason: string): void;
}

type Method = keyof HostClass;

const classNames = { android: 'CorvaneAndroid', ios: 'CorvaneApple' } as const;
type System = keyof typeof classNames;

const classOf = (system: System) =>
  (globalThis as unknown as Record<string, HostClass | undefined>)[classNames[system]];

/** The system whose host has put its class on the page; none in a browser. */
export const hostSystem = (): System | null =>
  (Object.keys(classNames) as System[]).find((system) => classOf(system)) ?? null;

function findHost(): HostClass | undefined {
  const system = hostSystem();
  return system ? classOf(system) : undefined;
}

export const hostOffers = (method: Method): boolean => Boolean(findHost()?.[method]);

/** Calls the host that the game runs in. Returns whether there was one that took the call. */
export function callHost(method: Method, text: string): boolean {
  const host = findHost();
  if (!host?.[method]) return false;
  try {
    host[method](text);
    return true;
  } catch (error) {
    console.error('The host has failed to', method, error);
    return false;
  }
}

/** Calls the host for its answer, and fails as it does. */
export async function askHost(method: Method, text = ''): Promise<unknown> {
  const host = findHost();
  if (!host?.[method]) throw new Error(`The host has no ${method}`);
  return host[method](text);
}

/** Lets the host call back: each name becomes a global function that takes one text. */
export function answerHost(callbacks: Record<string, (text: string) => void>): void {
  Object.assign(globalThis, callbacks);
}
