import {
  Animation,
  Component,
  director,
  input,
  Label,
  Mask,
  type Node,
  type Point,
  type Prefab,
  type Rect,
  register,
  screen,
  type Touch,
} from 'engine';
import type { Continuation, GuideStepRecord, GuideTaskRecord } from 'client/Script/game/guide/GuideTask';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GuideBoxText } from './GuideBoxText';
import { GuideBubbleText } from './GuideBubbleText';
import { GuideCommandTs } from './GuideCommandTs';
import { GuideDarkness } from './GuideDarkness';
import { GuidePointer } from './GuidePointer';
import { GuideRecorder } from './GuideRecorder';
import { LocatorTs } from './locatorTs';
import { eachSeries } from './series';

/** The finger of simulated touches. */
const guideFinger = 98;
const touchLength = 200;
const lookTime = 2;

/**
 * Plays a task of the guide over the running screens, step by step. Its layer darkens all but the node that a step
 * points at, and lets touches through only there.
 */
export class GuideRunnerTs extends Component {
  FINGER_PREFAB: Prefab | null = null;
  /** Shines where the finger points. */
  FINGER_LIGHT: Prefab | null = null;
  TEXT_PREFAB: Prefab | null = null;
  TEXTPB_PREFAB: Prefab | null = null;
  /** Tasks play by themselves. */
  autoplay = false;
  /** Shows the panel for authors with each task. */
  debug = false;
  /** Opacity of the darkness at first. */
  bgopacity = 0;

  _task: GuideTaskRecord | null = null;
  /** The step that runs. */
  setp_num = 0;
  _targetNode: Node | null = null;
  /** All touches pass. */
  nottouch = false;
  /** A text has been cut short, and waits for the tap that moves on. */
  textSkipped = false;

  _text: GuideBoxText | null = null;
  _textpb: GuideBubbleText | null = null;
  /** Records and plays back what its author taps. */
  _debugNode: Node | null = null;
  _autorun: Label | null = null;

  /** What an author typed; nothing reads it. */
  selector = '';

  private pointer!: GuidePointer;
  private darkness: GuideDarkness | null = null;
  private sound = '';
  private readonly recorder = new GuideRecorder((node) => this.isGuideNode(node));

  override onLoad(): void {
    this.init();
  }

  init(): void {
    this.node.setSize(screen.width, screen.height);
    this.pointer = new GuidePointer(this.node, this.FINGER_PREFAB, this.FINGER_LIGHT);
    this._text = this.make(this.TEXT_PREFAB)?.getComponent(GuideBoxText) ?? null;
    this._textpb = this.make(this.TEXTPB_PREFAB)?.getComponent(GuideBubbleText) ?? null;
    const mask = this.node.getComponentInChildren(Mask);
    this.darkness = mask && new GuideDarkness(mask);
    if (this.darkness) this.darkness.opacity = this.bgopacity;
    this._debugNode = this.node.find('debug');
    this._autorun = this._debugNode?.find('autorun')?.getComponentInChildren(Label) ?? null;
    this.node.on('touchstart', this.decideTouch, this);
  }

  private make(prefab: Prefab | null): Node | null {
    const node = prefab && this.node.add(prefab.create());
    if (node) node.active = false;
    return node;
  }

  override onDestroy(): void {
    this.recorder.stop();
    director.events.off(this._task?.steps[this.setp_num]?.eventName ?? '', undefined, this);
  }

  // --- tasks and steps ---

  /** Takes a task, unless there is one. */
  setTask(task: GuideTaskRecord): void {
    if (this._task) return;
    this.setp_num = 0;
    this._task = task;
    if (this._debugNode) this._debugNode.active = this.debug;
    this.setAutorun(this.autoplay);
  }

  getTask(): GuideTaskRecord | null {
    return this._task;
  }

  /** The panel's button turns it on. */
  setAutorun(value: unknown): void {
    this.autoplay = Boolean(value);
    if (!this._task) return;
    this._task.autorun = this.autoplay;
    if (this._autorun) this._autorun.text = `自动引导(${this.autoplay ? '开' : '关'}）`;
  }

  run(callback?: Continuation): void {
    if (!this._task) return;
    eachSeries(
      this._task.steps,
      (step, next) => this.runStep(step, next),
      () => {
        this._task = null;
        if (this.darkness) this.darkness.isShown = false;
        this.hideSigns();
        callback?.();
      },
    );
  }

  runStep(step: GuideStepRecord, done: Continuation): void {
    const end = () => {
      this.hideSigns();
      this.nottouch = false;
      this.setp_num++;
      done();
    };
    const ended = () => {
      if (!this.valid) return;
      this.darkness?.close();
      this._targetNode = null;
      this.pointer.rest();
      if (step.onEnd) step.onEnd(end);
      else end();
    };
    const command = () => {
      if (this.darkness) this.darkness.isShown = true;
      this.after(step.delayTime, () => this.runCommand(step, ended));
    };
    if (step.onStart) step.onStart(command);
    else command();
  }

  runCommand(step: GuideStepRecord, done: Continuation): void {
    const command = GuideCommandTs[step.command.cmd];
    if (command) command(this, step, done);
    else done();
  }

  /** Goes on after some seconds of real time; not at all once the guide has been taken away. */
  private after(seconds: number | undefined, next: Continuation): void {
    if (seconds) director.clock.after(seconds * 1000, () => this.valid && next());
    else next();
  }

  // --- what a step shows ---

  /** Finds a node below the canvas, and opens the darkness over it. Calls back with false when there is none. */
  find(
    selector: GuideStepRecord['command']['args'],
    callback: (node: Node | false, box?: Rect) => void,
  ): void {
    this.locate(String(selector ?? ''), (node) => {
      if (node) callback(node, this.focus(node));
      else callback(false);
    });
  }

  private locate(selector: string, callback: (node?: Node) => void): void {
    const canvas = director.root!.find('Canvas')!;
    LocatorTs.locateNode(canvas, selector, (error, node) => {
      if (error) console.warn('The guide finds no node', error);
      if (this.valid) callback(node);
    });
  }

  /** Opens the darkness over a node, or over what the step lights up in its place. The node's place in the layer. */
  focus(node: Node): Rect {
    this.darkness?.close();
    const box = this.boxOf(node);
    const light = this._task?.steps[this.setp_num]?.HLNode?.args;
    if (light) this.fillHightLight(light);
    else this.fillPolygon(this.getNodePoints(box));
    return box;
  }

  /** Opens the darkness over one more node. */
  fillHightLight(selector?: string): void {
    if (!selector) return;
    this.locate(selector, (node) => node && this.fillPolygon(this.getNodePoints(this.boxOf(node))));
  }

  fillPolygon(points: Point[]): void {
    this.darkness?.open(points);
  }

  /** The corners of a rectangle that has been turned clockwise about a point. */
  getNodePoints({ x, y, width, height }: Rect, angle = 0, center: Point = { x, y }): Point[] {
    const turn = (-angle * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    const corners = [
      [x, y],
      [x + width, y],
      [x + width, y + height],
      [x, y + height],
    ];
    return corners.map((corner) => {
      const [dx, dy] = [corner[0] - center.x, corner[1] - center.y];
      return { x: dx * cos - dy * sin + center.x, y: dx * sin + dy * cos + center.y };
    });
  }

  private boxOf(node: Node): Rect {
    const { x, y, width, height } = node.worldBox;
    const corner = this.node.toLocal({ x, y });
    return { x: corner.x, y: corner.y, width, height };
  }

  setMaskOpacity(opacity: number): void {
    if (this.darkness) this.darkness.opacity = opacity || 100;
  }

  /** Light and finger on a node. */
  fingerToNode(
    node: Node | false,
    callback: Continuation,
    hasLight = true,
    hasFinger = false,
    eventName?: string,
  ): void {
    if (!this.pointer.finger || !node) return callback();
    this.pointer.show(node, hasLight, hasFinger);
    // A light alone is given time to be seen.
    if (!eventName && hasLight && !hasFinger) this.scheduleOnce(callback, lookTime);
    else this.waitFor(eventName, callback);
  }

  fingerOnNode(node: Node | null, callback: Continuation, hasLight = true): void {
    if (this.pointer.finger && node) this.pointer.show(node, hasLight, true);
    callback();
  }

  /** The finger moves from one node to the other and back, until the event comes. */
  fingerDrag(from: Node, to: Node, callback: Continuation, hasLight = true, eventName?: string): void {
    if (!this.pointer.finger) return callback();
    this.pointer.drag(from, to, hasLight);
    this.waitFor(eventName, callback);
  }

  /** Goes on with the next event of a name; at once without one. */
  waitFor(eventName: string | undefined, callback: Continuation): void {
    if (eventName) director.events.once(eventName, callback, this);
    else callback();
  }

  /** Goes on with a touch on a node, or once there is no such node any more. */
  waitForTouch(node: Node, callback: Continuation): void {
    const look = () => {
      if (!node.valid) end();
    };
    const touched = () => {
      if (!this.textSkipped) end();
    };
    const end = () => {
      this.unschedule(look);
      node.off('touchend', touched, this);
      callback();
    };
    node.on('touchend', touched, this);
    this.schedule(look);
  }

  /** Says something in the box at the bottom. A tap there calls back. */
  showText(text: string, callback: Continuation, isSlow?: boolean): void {
    this._text?.show(text, callback, isSlow);
  }

  hideText(): void {
    if (this._text) this._text.node.active = false;
  }

  /** A text is being written. */
  get runtext(): boolean {
    return this._text?.typing ?? false;
  }

  stopSlowText(): void {
    this._text?.finish();
  }

  clearShowCallBack(): void {
    if (this._text) this._text.onGo = null;
  }

  setTextCustom(isCustom: boolean): void {
    this._text?.setCustom(isCustom);
  }

  showPB(text = '', y?: number, isSlow?: boolean): void {
    this._textpb?.show(text, y, isSlow);
  }

  hidePB(): void {
    this._textpb?.close();
  }

  private hideSigns(): void {
    this.pointer.hide();
    this.hidePB();
  }

  playAudio(name: string): void {
    AudiosMgr.play(name);
    this.sound = name;
  }

  stopAudio(): void {
    if (this.sound) AudiosMgr.ins.stopEffect(this.sound);
    this.sound = '';
  }

  // --- touches ---

  /** Only the node that the step points at can be touched. The guide's own buttons keep their touches to themselves. */
  private decideTouch(touch: Touch): void {
    const own = [this._debugNode, this._text?.node ?? null];
    if (touch.nodes.some((node) => own.some((tree) => liesIn(node, tree)))) return;
    const isOpen = this.nottouch || this.recorder.isOn || !this.darkness?.isShown || this.textSkipped;
    touch.passes = isOpen || (this._targetNode?.valid === true && isInside(this._targetNode, touch));
  }

  isGuideNode(node: Node): boolean {
    return liesIn(node, this.node);
  }

  // --- for authors ---

  locateNodeByEvent({ text }: { text: string }): void {
    this.selector = text;
  }

  toggleDesk(): void {
    this.debug = !this.debug;
    if (this._debugNode) this._debugNode.active = this.debug;
  }

  startRecordNodeTouch(): void {
    if (!this._task) this.recorder.start();
  }

  stopRecordNodeTouch(): void {
    this.recorder.stop();
  }

  /** Plays what has been recorded, once. */
  playRecordNodeTouch(): void {
    this.recorder.stop();
    if (this._task || !this.recorder.steps.length) return;
    this.setTask({ name: 'recorded', debug: true, autorun: false, steps: this.recorder.steps });
    this.recorder.steps = [];
    this.run();
  }

  /** Touches a node after a second, as the player would. */
  touchSimulation(node: Node): void {
    this.scheduleOnce(() => {
      if (!node.live) return;
      const { x, y } = node.worldPosition;
      const place = screen.toPage(x, y);
      input.feedPage('start', guideFinger, place.x, place.y);
      director.clock.after(touchLength, () => input.feedPage('end', guideFinger, place.x, place.y));
    }, 1);
  }

  /** Whether a node's animation has come to its end. One that can't be found has not. */
  isAnimationOk(selector: string, callback: (isOver: boolean) => void): void {
    this.locate(selector, (node) => callback(node !== undefined && !node.getComponent(Animation)?.playing));
  }
}

function liesIn(node: Node, tree: Node | null): boolean {
  let at: Node | null = node;
  while (at && at !== tree) at = at.parent;
  return at !== null;
}

function isInside(node: Node, { x, y }: Point): boolean {
  const box = node.worldBox;
  return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
}

register('GuideRunnerTs', GuideRunnerTs);
