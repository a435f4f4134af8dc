import type { Touch } from '../input/Input';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { Button } from './Button';
import { runTaps } from './Tap';
import { ToggleGroup } from './ToggleGroup';

/** A button that is on or off. Every tap emits "click"; setting it from code raises no event. */
export class Toggle extends Button {
  /** Shown while it is on. */
  mark: Node | null = null;
  /** Called after a touch has changed it. */
  onToggle: ((checked: boolean) => void) | null = null;
  private _checked = false;

  get checked(): boolean {
    return this._checked;
  }
  set checked(value: boolean) {
    this.setChecked(value);
  }

  /** In a group, turning one on turns the others off. */
  setChecked(value: boolean): void {
    this._checked = value;
    this.showMark();
    if (value) this.family?.choose(this);
  }

  override onAttach(): void {
    this.showMark();
  }

  override onLoad(): void {
    super.onLoad();
    this.showMark();
  }

  /** The records are called with (toggle, text). */
  override tap(_touch: Touch | null = null): void {
    this.node.emit('click', this);
    if (this._checked && this.family && !this.family.allowNone) return;
    this.setChecked(!this._checked);
    this.onToggle?.(this._checked);
    runTaps(this.taps, this.node, this);
  }

  private get family(): ToggleGroup | null {
    return this.node?.parent?.getComponent(ToggleGroup) ?? null;
  }

  private showMark(): void {
    if (this.mark) this.mark.active = this._checked;
  }
}

register('Toggle', Toggle);
