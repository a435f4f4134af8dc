import { type Component, componentClass, director } from 'engine';

// Managers, handlers and cells find screens by name, and import no more than their types.

/** The screen of that name, or nothing before its first opening. While it is closed it keeps its fields. */
export function knownScreen<Screen extends Component>(name: string): Screen | null {
  const screen = (componentClass(name) as { ins?: Screen | null } | undefined)?.ins;
  return screen?.valid ? screen : null;
}

/** The open screen of that name, or nothing. */
export function liveScreen<Screen extends Component>(name: string): Screen | null {
  const screen = knownScreen<Screen>(name);
  return screen && director.root?.contains(screen.node) ? screen : null;
}
