import { type Component, componentClass } from 'engine';

/** The open screen of that name, or nothing. Managers import the screen's type alone. */
export function liveScreen<T extends Component>(name: string): T | null {
  const screen = (componentClass(name) as { ins?: T | null } | undefined)?.ins;
  return screen?.valid ? screen : null;
}
