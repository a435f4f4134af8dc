import { Animation, type Clip, type Node, register } from 'engine';
import type { RecordField } from 'client/Script/data/GameInfo';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { click } from 'client/Script/game/util/click';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/**
 * The base of screens and popups. `onLoad` finds the parts of a screen, once; `initUI` builds its content, from
 * `ui_data` and from what it `shows` of the player's record: at every opening, and whenever that changes.
 */
export class TemplateUI extends NodeHelper {
  /** Parts that a screen has found. */
  cNode: Record<string, Node> = {};
  /** A close plays the second clip of the node's animation. */
  isPlayAnimation = false;
  /** Listed among the open screens. */
  isAddRemoveUI = true;

  /** The screen has been closed before. */
  ui_opened = false;
  /** Its closing clip plays. */
  ui_closeing = false;
  ui_isOpen = false;

  // What the opener has handed over: data, and who has opened the screen or what to call at its end. A screen that
  // reads one of them declares its type.
  ui_data?: unknown;
  ui_parent?: unknown;

  /** Fields of the player's record. */
  shows: readonly RecordField[] = [];

  /** What to do instead of `initUI` when a field changes that the screen `shows`, where that would be too much. */
  follow?(): void;

  /** Called before each close. */
  beforeCloseUI?(): void;

  /** Whether data that comes while the screen is open waits for its turn. Without this it is dropped. */
  mustShow?(data: unknown): boolean;

  /** Whether it waits for an answer, also when all other screens are closed for the next one. */
  mustStay?(): boolean;

  private closed: (() => void)[] = [];

  /** Screens go on while the battle below them is paused. */
  override onAttach(): void {
    this.node.unpaused = true;
  }

  /**
   * Each kind of screen is there once: others find it by the `ins` of its class, from when it first loads. One whose nodes
   * were made for another purpose, such as to see which pictures they need, never does.
   */
  override joinScene(): void {
    const kind = this.constructor as { ins?: TemplateUI | null };
    if (!this.loaded && !kind.ins?.valid) kind.ins = this;
    super.joinScene();
  }

  /** At every opening. */
  override start(): void {
    this.initUI();
  }

  initUI(): void {}

  /** The close button. */
  touchClose(): void {
    click();
    this.closeUI();
  }

  /** Closes the screen. `cb` is called when that has ended; never, if the screen is closing already. */
  closeUI(cb?: (() => void) | null): void {
    if (this.ui_closeing) return;
    UIMgr.ins.closed++;
    this.beforeCloseUI?.();
    const clip = this.getComponent(Animation)?.clips[1];
    // A clip would never end outside the scene.
    if (!clip || !this.isPlayAnimation || !this.node.live) return this.finishCloseUI(cb);
    this.ui_closeing = true;
    // What lies below answers at once.
    this.node.takesTouches = false;
    this._playClose(clip, cb);
  }

  _playClose(clip: Clip, cb?: (() => void) | null): void {
    this.getComponent(Animation)?.play(clip.name);
    this.node.once('finished', () => this.finishCloseUI(cb));
  }

  finishCloseUI(cb?: (() => void) | null): void {
    const { node } = this;
    this.ui_closeing = true;
    // A button that closes the screen hands over its touch.
    if (typeof cb === 'function') cb();
    UIMgr.ins.removeOpeningUI(node.name);
    node.detach();
    node.takesTouches = true;
    PoolMgr.put(node);
    this.ui_closeing = false;
    this.ui_opened = true;
    this.ui_isOpen = false;
    for (const call of this.closed.splice(0)) call();
  }

  /** Calls back once, when the screen has closed and can be opened anew. */
  afterClose(call: () => void): void {
    this.closed.push(call);
  }

  /** Whoever waits for the close is not called any more. */
  forgetWaiting(): void {
    this.closed = [];
  }
}

register('TemplateUI', TemplateUI);
