import type { Component } from 'engine';
import { liveScreen } from 'client/Script/game/util/liveScreen';

/** What handlers do with most screens: draw them anew. */
export type Redrawn = Component & { initUI(): void };

/** The screen of that name while it is shown, else null: a closed one waits in its pool, outside the scene. */
export function shownScreen<T extends Component = Redrawn>(name: string): T | null {
  const screen = liveScreen<T>(name);
  return screen?.node.parent ? screen : null;
}
