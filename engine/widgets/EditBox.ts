import { ignoreTouches, type Touch } from '../input/Input';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import type { Label } from './Label';
import { runTap, runTaps, type Tap } from './Tap';
import { textWidth } from './text/fonts';

/** What types into an edit box: a page's keyboard, or a test. */
export interface Keyboard {
  open(box: EditBox): void;
  close(box: EditBox): void;
}

/** A line of text that the player writes. */
export class EditBox extends Component {
  static keyboard: Keyboard | null = null;

  maxLength = Infinity;
  /** Brings up digits on devices without keys. */
  digits = false;
  /** Called with (edit box, text) when the player is done. */
  taps: Tap[] = [];
  /** What the enter key does in the last line of a form. From the others it leads to the next. */
  onEnter: Tap | null = null;
  /** Called with each letter, and when the player is done. */
  onChange: ((text: string) => void) | null = null;
  onDone: ((text: string) => void) | null = null;
  /** What of a pasted text is put in. */
  onPaste: ((text: string) => string) | null = null;

  /** Stands where the next letter goes. */
  cursor: Node | null = null;
  placeholderColor = 0x8fa3c8;
  textColor = 0xffffff;

  /** Being written in. */
  editing = false;
  /** Where the next letter goes. */
  caret = 0;

  private _text = '';
  private _placeholder = '';
  private _password = false;
  private _label: Label | null = null;
  private blink = 0;

  /** Shows the text, the placeholder or dots; as long as its text, it slides in its parent's width. */
  get label(): Label | null {
    return this._label;
  }
  set label(value: Label | null) {
    this._label = value;
    this.show();
  }

  /** Setting it from code raises no event. */
  get text(): string {
    return this._text;
  }
  set text(value: string) {
    this._text = this.cut(value ?? '');
    this.caret = this._text.length;
    this.show();
  }

  get placeholder(): string {
    return this._placeholder;
  }
  set placeholder(value: string) {
    this._placeholder = value;
    this.show();
  }

  get password(): boolean {
    return this._password;
  }
  set password(value: boolean) {
    this._password = value;
    this.show();
  }

  override onEnable(): void {
    this.node.on('touchstart', this.take, this);
    this.node.on('touchend', this.touched, this);
  }

  override onDisable(): void {
    ignoreTouches(this.node, this);
    this.blur();
  }

  focus(): void {
    if (this.editing) return;
    this.editing = true;
    this.blink = 0;
    this.caret = this._text.length;
    EditBox.keyboard?.open(this);
    this.show();
  }

  /** The enter key in the last line of a form. */
  enter(): void {
    this.blur();
    if (this.onEnter) runTap(this.onEnter, this.node, this);
  }

  blur(): void {
    if (!this.editing) return;
    this.editing = false;
    EditBox.keyboard?.close(this);
    this.show();
    this.onDone?.(this._text);
    runTaps(this.taps, this.node, this);
  }

  /** Takes what the player has written so far. */
  write(text: string, caret = text.length): void {
    const before = this._text;
    this._text = this.cut(text);
    this.caret = Math.min(caret, this._text.length);
    this.blink = 0;
    this.show();
    if (this._text === before) return;
    this.onChange?.(this._text);
  }

  override update(dt: number): void {
    if (!this.editing) return;
    const before = this.caretShows;
    this.blink += dt;
    if (this.caretShows !== before) this.show();
  }

  private get caretShows(): boolean {
    return this.editing && this.blink % 1 < 0.5;
  }

  private take(): void {}

  private touched(touch: Touch): void {
    if (this.node.hitTest(touch)) this.focus();
  }

  private cut(text: string): string {
    const line = text.replace(/[\r\n]+/g, ' ');
    if (line.length <= this.maxLength) return line;
    // Half a surrogate pair is no letter.
    return line.slice(0, this.maxLength).replace(/[\ud800-\udbff]$/, '');
  }

  private show(): void {
    const label = this._label;
    if (!label) return;
    const shown = this._password ? '•'.repeat(this._text.length) : this._text;
    const empty = !this._text && !this.editing;
    label.text = empty ? this._placeholder : shown;
    if (!label.node) return;
    label.node.color = empty ? this.placeholderColor : this.textColor;
    this.slide(
      label,
      textWidth(shown.slice(0, this.caret), { font: label.font, bold: label.bold }, label.size),
    );
  }

  /** Keeps the place of the next letter in sight. */
  private slide(label: Label, caretAt: number): void {
    const { node } = label;
    const room = node.parent?.box;
    if (!room) return;
    const hidden = this.editing ? Math.max(0, caretAt + 4 - room.width) : 0;
    node.anchorX = 0;
    node.x = room.x - hidden;
    if (!this.cursor) return;
    this.cursor.active = this.caretShows;
    this.cursor.x = node.x + caretAt;
  }
}

register('EditBox', EditBox);
