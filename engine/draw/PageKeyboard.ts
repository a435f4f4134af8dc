import { screen } from '../screen';
import type { EditBox, Keyboard } from '../widgets/EditBox';

/** Types into edit boxes through an input element that nobody sees, which brings up a device's keys. */
export class PageKeyboard implements Keyboard {
  private readonly field = document.createElement('input');
  private box: EditBox | null = null;

  constructor(parent: HTMLElement) {
    const { field } = this;
    // Browsers zoom in on smaller letters.
    field.style.cssText =
      'position:absolute;opacity:0;pointer-events:none;border:0;padding:0;font-size:16px;width:1px;height:1px';
    field.tabIndex = -1;
    field.autocomplete = 'off';
    field.spellcheck = false;
    field.enterKeyHint = 'done';
    parent.append(field);
    const write = () => this.box?.write(field.value, field.selectionStart ?? field.value.length);
    field.addEventListener('input', write);
    field.addEventListener('keyup', write);
    field.addEventListener('blur', () => this.box?.blur());
    field.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' && !event.isComposing) this.box?.blur();
    });
  }

  get isOpen(): boolean {
    return this.box !== null;
  }

  /** Whether it types into what lies at this point of the page. */
  typesAt(x: number, y: number): boolean {
    return this.box?.node.hitTest(screen.fromPage(x, y)) ?? false;
  }

  open(box: EditBox): void {
    const { field } = this;
    const before = this.box;
    this.box = null;
    before?.blur();
    const at = screen.toPage(box.node.worldPosition.x, box.node.worldPosition.y);
    field.style.left = `${at.x}px`;
    field.style.top = `${at.y}px`;
    field.type = box.password ? 'password' : 'text';
    field.inputMode = box.digits ? 'numeric' : 'text';
    if (Number.isFinite(box.maxLength)) field.maxLength = box.maxLength;
    else field.removeAttribute('maxlength');
    field.value = box.text;
    field.focus({ preventScroll: true });
    field.setSelectionRange(box.text.length, box.text.length);
    this.box = box;
  }

  close(box: EditBox): void {
    if (this.box !== box) return;
    this.box = null;
    this.field.blur();
  }
}
