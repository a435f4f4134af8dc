import { componentClass, director } from 'engine';
import type { Screens } from 'client/Script/game/ui/screens';

// Managers, handlers and cells find screens by name, and import none of them.

/** The screen of that name, or nothing before its first opening. While it is closed it keeps its fields. */
export function knownScreen<Name extends keyof Screens>(name: Name): Screens[Name] | null {
  const screen = (componentClass(name) as { ins?: Screens[Name] | null } | undefined)?.ins;
  return screen?.valid ? screen : null;
}

/** The open screen of that name, or nothing. */
export function liveScreen<Name extends keyof Screens>(name: Name): Screens[Name] | null {
  const screen = knownScreen(name);
  return screen && director.root?.contains(screen.node) ? screen : null;
}
