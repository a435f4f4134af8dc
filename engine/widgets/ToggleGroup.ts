import { Component } from '../scene/Component';
import { register } from '../scene/registry';
import type { Toggle } from './Toggle';

/** Among the toggles on its node's children, one is on at a time. */
export class ToggleGroup extends Component {
  /** The one that is on can be turned off by a touch. */
  allowNone = false;

  get toggles(): Toggle[] {
    return this.node.children.flatMap((child) => child.getComponent<Toggle>('Toggle') ?? []);
  }

  /** Turns the others off. */
  choose(chosen: Toggle): void {
    for (const toggle of this.toggles) if (toggle !== chosen && toggle.checked) toggle.checked = false;
  }
}

register('ToggleGroup', ToggleGroup);
