import { pageStore } from '../bundles/PageStore';
import { input, type TouchKind } from '../input/Input';
import { screen } from '../screen';
import { director } from '../time/Director';
import { EditBox } from '../widgets/EditBox';
import { loadFonts } from './fonts';
import { Pacer } from './Pacer';
import { PageKeyboard } from './PageKeyboard';
import { openStage } from './openStage';
import { isSeen, joinPresence } from './presence';
import type { Stage } from './Stage';

const frameRate = 59.99;

const lineHeight = 40;
/** Pixels at the page's edges where browsers have gestures of their own. */
const edge = 20;

const touches: Record<string, TouchKind> = {
  pointerdown: 'start',
  pointermove: 'move',
  pointerup: 'end',
  pointercancel: 'cancel',
};

/** Shows the game in an element of the page: a portrait frame in its middle, and begins to play frames. */
export async function startPage(parent: HTMLElement): Promise<Stage> {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'position:absolute;touch-action:none;user-select:none;outline:none';
  const [stage] = await Promise.all([openStage(canvas), loadFonts()]);
  // Not earlier: until something is drawn it is black.
  parent.append(canvas);
  const keyboard = new PageKeyboard(parent);
  EditBox.keyboard = keyboard;
  fitWindow(parent, canvas, stage, keyboard);
  joinTouches(parent, canvas);
  joinKeys();
  joinPresence();
  document.fonts.addEventListener('loadingdone', () => stage.refreshTexts());
  director.output = stage;
  pageStore.current = stage.pages;
  playFrames();
  return stage;
}

function fitWindow(
  parent: HTMLElement,
  canvas: HTMLCanvasElement,
  stage: Stage,
  keyboard: PageKeyboard,
): void {
  let width = 0;
  let density = 0;
  const fit = () => {
    const { clientWidth, clientHeight } = parent;
    // Keys that a device shows over the page leave the game as it is.
    if (!clientWidth || !clientHeight || (keyboard.isOpen && clientWidth === width)) return;
    width = clientWidth;
    const { paddingTop, paddingBottom } = getComputedStyle(parent);
    screen.resize(clientWidth, clientHeight, {
      top: parseFloat(paddingTop),
      bottom: parseFloat(paddingBottom),
    });
    canvas.style.left = `${screen.frame.left}px`;
    canvas.style.top = `${screen.frame.top - screen.strips.top}px`;
    density = window.devicePixelRatio;
    stage.resize(density || 1);
  };
  new ResizeObserver(fit).observe(parent);
  window.addEventListener('resize', fit);
  // On another screen the page may have other pixels at the same size, and hears of nothing.
  director.beforeFrame.push(() => {
    if (window.devicePixelRatio !== density) fit();
  });
  fit();
}

function joinTouches(parent: HTMLElement, canvas: HTMLCanvasElement): void {
  const feed = (event: PointerEvent) => {
    if (event.pointerType === 'mouse' && event.type === 'pointerdown' && event.button !== 0) return;
    if (event.type === 'pointerdown') canvas.setPointerCapture(event.pointerId);
    const { left, top } = parent.getBoundingClientRect();
    input.feedPage(touches[event.type], event.pointerId, event.clientX - left, event.clientY - top);
    if (event.type === 'pointerup') input.deliver();
  };
  for (const type of Object.keys(touches)) canvas.addEventListener(type, feed as EventListener);
  const turn = (event: WheelEvent) => {
    // That is how one zooms the page.
    if (event.ctrlKey) return;
    event.preventDefault();
    const { left, top } = parent.getBoundingClientRect();
    // Some mice count lines.
    const step = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : lineHeight;
    const way = { x: event.deltaX * step, y: event.deltaY * step };
    input.turnPage(event.clientX - left, event.clientY - top, way);
  };
  canvas.addEventListener('wheel', turn, { passive: false });
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // A drag from there would leave the page.
  const keep = (event: TouchEvent) => {
    const isAtEdge = ({ clientX, clientY }: Touch) =>
      Math.min(clientX, clientY, innerWidth - clientX, innerHeight - clientY) < edge;
    if ([...event.changedTouches].some(isAtEdge)) event.preventDefault();
  };
  window.addEventListener('touchstart', keep, { passive: false });
}

function joinKeys(): void {
  window.addEventListener('keydown', ({ key }) => director.events.emit('keydown', key));
}

function playFrames(): void {
  const pacer = new Pacer(frameRate);
  let last = performance.now();
  const refresh = (time: number) => {
    requestAnimationFrame(refresh);
    if (!pacer.isFrame(time)) return;
    const passed = Math.max(0, time - last) / 1000;
    last = time;
    if (isSeen()) director.step(passed);
  };
  requestAnimationFrame(refresh);
}
