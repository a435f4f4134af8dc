import { screen } from '../screen';
import { EditBox, type Keyboard } from '../widgets/EditBox';

/** Nobody sees the element's own letters, but fingers find it: devices offer to paste where it is pressed for long. */
const look = `position:absolute;box-sizing:border-box;margin:0;border:0;padding:0;outline:0;background:none;
  color:transparent;caret-color:transparent;user-select:text;-webkit-user-select:text;`;
/** Browsers zoom in on smaller letters. */
const smallest = 16;

/** Types into edit boxes through an input element that lies over them, and brings up a device's keys. */
export class PageKeyboard implements Keyboard {
  private box: EditBox | null = null;
  private field: HTMLInputElement | null = null;

  constructor(private readonly parent: HTMLElement) {}

  get isOpen(): boolean {
    return this.box !== null;
  }

  /** Each box gets an element of its own: devices choose their keys when one is entered. */
  open(box: EditBox): void {
    const field = makeField(box);
    this.box = box;
    this.field = field;
    this.parent.append(field);
    const write = () => box.write(field.value, field.selectionStart ?? field.value.length);
    for (const event of ['input', 'keyup', 'click']) field.addEventListener(event, write);
    field.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' && !event.isComposing) {
        const next = neighbour(box, 1);
        if (next) next.focus();
        else box.enter();
      }
      if (event.key !== 'Tab') return;
      event.preventDefault();
      neighbour(box, event.shiftKey ? -1 : 1)?.focus();
    });
    field.addEventListener('paste', (event) => {
      if (!box.onPaste) return;
      event.preventDefault();
      const text = box.onPaste(event.clipboardData?.getData('text') ?? '');
      field.setRangeText(text, field.selectionStart ?? 0, field.selectionEnd ?? 0, 'end');
      write();
    });
    field.addEventListener('blur', () => {
      box.blur();
      field.remove();
      // Some devices have moved the page to make room for their keys.
      if (!this.isOpen) window.scrollTo(0, 0);
    });
    field.focus({ preventScroll: true });
    field.setSelectionRange(box.text.length, box.text.length);
  }

  close(box: EditBox): void {
    if (this.box !== box) return;
    this.box = null;
    this.field?.blur();
  }
}

/** The next line of the same form, from the top down. */
function neighbour(box: EditBox, step: number): EditBox | undefined {
  for (let form = box.node.parent; form; form = form.parent) {
    const boxes = form.getComponentsInChildren(EditBox).filter(({ node }) => node.live);
    if (boxes.length < 2) continue;
    boxes.sort((a, b) => b.node.worldPosition.y - a.node.worldPosition.y);
    return boxes[boxes.indexOf(box) + step];
  }
  return undefined;
}

function makeField(box: EditBox): HTMLInputElement {
  const field = document.createElement('input');
  const { x, y, width, height } = box.node.worldBox;
  const { x: left, y: top } = screen.toPage(x, y + height);
  const letters = Math.max(smallest, (box.label?.size ?? 0) * screen.scale);
  field.style.cssText = `${look}left:${left}px;top:${top}px;width:${width * screen.scale}px;height:${height * screen.scale}px;font-size:${letters}px`;
  field.type = box.password ? 'password' : 'text';
  field.inputMode = box.digits ? 'numeric' : 'text';
  field.enterKeyHint = neighbour(box, 1) ? 'next' : box.onEnter ? 'go' : 'done';
  field.autocomplete = 'off';
  field.autocapitalize = 'none';
  field.setAttribute('autocorrect', 'off');
  field.spellcheck = false;
  field.tabIndex = -1;
  if (Number.isFinite(box.maxLength)) field.maxLength = box.maxLength;
  field.value = box.text;
  return field;
}
