import {
  Animation,
  Component,
  director,
  input,
  Mask,
  type Node,
  type Point,
  type Prefab,
  register,
  screen,
  stopTweens,
  type Touch,
  tween,
} from 'engine';
import type { Continuation, GuideStepRecord, GuideTaskRecord } from 'client/Script/game/guide/GuideTask';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GuideBubbleText } from './GuideBubbleText';
import { GuideCommandTs } from './GuideCommandTs';
import { LocatorTs } from './locatorTs';
import { eachSeries } from './series';

/** The finger of simulated touches. */
const guideFinger = 98;
const touchLength = 200;

/**
 * Plays a task of the guide over the running screens, step by step. Its layer darkens all but the node that a step
 * points at, and lets touches through only there.
 */
export class GuideRunnerTs extends Component {
  FINGER_PREFAB: Prefab | null = null;
  /** Shines where the finger points. */
  FINGER_LIGHT: Prefab | null = null;
  TEXTPB_PREFAB: Prefab | null = null;
  /** Tasks play by themselves. */
  autoplay = false;
  /** Opacity of the darkness at first. */
  bgopacity = 0;

  _task: GuideTaskRecord | null = null;
  /** The step that runs. */
  setp_num = 0;
  _targetNode: Node | null = null;
  /** All touches pass. */
  nottouch = false;

  _finger: Node | null = null;
  _fingerLight: Node | null = null;
  _textpb: GuideBubbleText | null = null;
  _mask: Mask | null = null;

  private sound = '';

  override onLoad(): void {
    this.init();
  }

  init(): void {
    this.node.setSize(screen.width, screen.height);
    this._fingerLight = this.make(this.FINGER_LIGHT);
    this._finger = this.make(this.FINGER_PREFAB);
    this._textpb = this.make(this.TEXTPB_PREFAB)?.getComponent(GuideBubbleText) ?? null;
    this._mask = this.node.getComponentInChildren(Mask);
    if (this._mask) {
      this._mask.inverted = true;
      this._mask.node.active = false;
      this._mask.node.find('bg')!.opacity = this.bgopacity;
    }
    this.node.on('touchstart', this.decideTouch, this);
  }

  private make(prefab: Prefab | null): Node | null {
    const node = prefab && this.node.add(prefab.create());
    if (node) node.active = false;
    return node;
  }

  override onDestroy(): void {
    director.events.off(this._task?.steps[this.setp_num]?.eventName ?? '', undefined, this);
  }

  // --- tasks and steps ---

  /** Takes a task, unless there is one. */
  setTask(task: GuideTaskRecord): void {
    if (this._task) return;
    this.setp_num = 0;
    this._task = task;
    task.autorun = this.autoplay;
  }

  getTask(): GuideTaskRecord | null {
    return this._task;
  }

  setAutorun(isOn: boolean): void {
    this.autoplay = isOn;
    if (this._task) this._task.autorun = isOn;
  }

  run(callback?: Continuation): void {
    if (!this._task) return;
    eachSeries(
      this._task.steps,
      (step, next) => this.runStep(step, next),
      () => {
        this._task = null;
        if (this._mask) this._mask.node.active = false;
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
      this.clearHole();
      this._targetNode = null;
      if (this._finger) stopTweens(this._finger);
      if (step.onEnd) step.onEnd(end);
      else end();
    };
    const command = () => {
      if (this._mask) this._mask.node.active = true;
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

  /** Finds a node below the canvas, and opens the darkness over it. */
  find(selector: string | undefined, callback: (node: Node | null) => void): void {
    LocatorTs.locateNode(director.root!.find('Canvas')!, selector ?? '', (node) => {
      if (!this.valid) return;
      if (node) this.focus(node);
      callback(node);
    });
  }

  private focus(node: Node): void {
    const { x, y, width, height } = node.worldBox;
    const corners = [
      { x, y },
      { x: x + width, y },
      { x: x + width, y: y + height },
      { x, y: y + height },
    ];
    if (this._mask) this._mask.shape = corners.map((corner) => this._mask!.node.toLocal(corner));
  }

  private clearHole(): void {
    if (this._mask) this._mask.shape = [];
  }

  setMaskOpacity(opacity: number): void {
    const darkness = this._mask?.node.find('bg');
    if (darkness) darkness.opacity = opacity || 100;
  }

  /** The finger moves from one node to the other and back, until the event comes. */
  fingerDrag(from: Node, to: Node, callback: Continuation, hasLight = true, eventName?: string): void {
    const { _finger: finger, _fingerLight: light } = this;
    if (!finger) return callback();
    finger.active = true;
    if (light) {
      light.active = hasLight;
      finger.add(light, 0).setPosition(0, 0);
    }
    const [start, end] = [this.placeOf(from), this.placeOf(to)];
    finger.setPosition(start);
    tween(finger).to(1, { x: end.x, y: end.y }).to(1, { x: start.x, y: start.y }).forever().start();
    if (eventName) director.events.once(eventName, callback, this);
    else callback();
  }

  private placeOf(node: Node): Point {
    const { x, y } = this.node.toLocal(node.worldPosition);
    return { x, y };
  }

  showPB(text = '', y?: number, isSlow?: boolean): void {
    this._textpb?.show(text, y, isSlow);
  }

  hidePB(): void {
    this._textpb?.close();
  }

  private hideSigns(): void {
    if (this._finger) this._finger.active = false;
    if (this._fingerLight) this._fingerLight.active = false;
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

  /** Only the node that the step points at can be touched. */
  private decideTouch(touch: Touch): void {
    const isOpen = this.nottouch || !this._mask?.node.active;
    touch.passes = isOpen || (this._targetNode?.valid === true && isInside(this._targetNode, touch));
  }

  /** Touches a node after a second, as the player would. */
  touchSimulation(node: Node): void {
    this.scheduleOnce(() => {
      const { x, y } = node.worldPosition;
      const place = screen.toPage(x, y);
      input.feedPage('start', guideFinger, place.x, place.y);
      director.clock.after(touchLength, () => input.feedPage('end', guideFinger, place.x, place.y));
    }, 1);
  }

  /** Whether a node's animation has come to its end. One that can't be found has not. */
  isAnimationOk(selector: string, callback: (isOver: boolean) => void): void {
    LocatorTs.locateNode(director.root!.find('Canvas')!, selector, (node) => {
      callback(node !== null && !node.getComponent(Animation)?.playing);
    });
  }
}

function isInside(node: Node, { x, y }: Point): boolean {
  const box = node.worldBox;
  return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
}

register('GuideRunnerTs', GuideRunnerTs);
