import { device } from './device';

/** What a native host offers: static methods that take one text. It puts the class on the page before the game starts. */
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
}

const classNames = { android: 'CorvaneAndroid', ios: 'CorvaneApple' } as const;

/** Calls the host that the game runs in. Returns whether there was one that took the call. */
export function callHost(method: keyof HostClass, text: string): boolean {
  const name = device.system === 'android' || device.system === 'ios' ? classNames[device.system] : null;
  const host = name && (globalThis as unknown as Record<string, HostClass | undefined>)[name];
  if (!host?.[method]) return false;
  try {
    host[method](text);
    return true;
  } catch (error) {
    console.error('The host has failed to', method, error);
    return false;
  }
}

/** Lets the host call back: each name becomes a global function that takes one text. */
export function answerHost(callbacks: Record<string, (text: string) => void>): void {
  Object.assign(globalThis, callbacks);
}
