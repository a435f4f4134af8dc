/*
 * Builds widgets of the kit under a fresh root node and checks how they behave: a popup's motion,
 * a button's colours, the choice of tabs, the fitting of icon and text, the cut of a bar. To reach
 * a moment of a clip, a test steps the director by hand. Taps are made on the button or toggle
 * component, and a small screen component records the operations that arrive.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Animation, Component, director, Label, Node, part, ProgressBar, Sprite, Toggle } from 'engine';
import * as kit from './index';

/**
 * Widgets name their operation as text, so these fields must be called exactly what the taps ask
 * for. The second argument of a tab's operation is the text of its tap record.
 */
class Screen extends Component {
  calls: string[] = [];
  touchClose = () => this.calls.push('touchClose');
  touchTab = (_: unknown, text: string) => this.calls.push(text);
}

let root: Node;
beforeEach(() => director.run((root = new Node('root'))));

/**
 * Steps in frames of a sixtieth: 0.2 seconds take about 12 of them, enough to pass the end of the
 * closing clip at 0.16.
 */
const play = (seconds: number) => {
  for (let t = 0; t < seconds; t += 1 / 60) director.step(1 / 60);
};
const click = (node: Node | null) => node!.getComponent<kit.ColorButton>('Button')!.tap();

test('a popup grows into place, closes by its second clip, and its cross asks the screen to close', () => {
  const screen = part(Screen);
  const popup = root.add(kit.popup('Popup', { width: 600, height: 400, text: 'Title', with: [screen] }));
  const window = popup.find('all')!;
  // The opening clip starts at a scale of 0.86, and that must already hold before the first step.
  expect(window.scale).toBeLessThan(0.9);
  play(0.3);
  expect(window.scale).toBe(1);

  click(window.find('btn_close'));
  expect(screen.calls).toEqual(['touchClose']);

  const finished = vi.fn();
  popup.on('finished', finished);
  const motion = popup.getComponent(Animation)!;
  // Relies on the order in popupMotion: the opening clip comes first, the closing one second.
  motion.play(motion.clips[1].name);
  play(0.2);
  expect(finished).toHaveBeenCalledWith('close');
  expect(window.opacity).toBe(0);
});

test('a button that cannot be used is grey, and has its colour again afterwards', () => {
  const made = root.add(kit.goldButton('btn', { text: 'Go' }));
  const button = made.getComponent(kit.ColorButton)!;
  const face = made.find('face')!.getComponent(Sprite)!;
  const ink = made.find('face/lbl')!.color;
  button.interactable = false;
  expect(face.picture).toContain('button_off');
  expect(made.find('face/lbl')!.color).not.toBe(ink);
  button.interactable = true;
  expect(face.picture).toContain('button_gold');
  expect(made.find('face/lbl')!.color).toBe(ink);
});

test('a power keeps its letter in the text, where a bolt stands on the screen', () => {
  const power = root.add(kit.powerText('lbl', { size: 40, text: 'F5021' }));
  const bare = root.add(kit.caption('bare', { look: 'goldNumber', size: 40, text: '5021' }));
  expect(power.getComponent(Label)!.text).toBe('F5021');
  // Equal widths show that the hidden letter takes no room, and that the bolt, a child placed to
  // the left of the number, does not widen the node.
  expect(power.width).toBe(bare.width);
});

test('one tab is chosen at a time, and the screen hears which', () => {
  const screen = part(Screen);
  const host = root.add(new Node('host'));
  host.addComponent(screen);
  const tabs = host.add(
    kit.tabs('tabs', { width: 600, tap: 'touchTab' }, [
      { name: 'day', text: 'Day', data: '1' },
      { name: 'story', text: 'Story', data: '2' },
    ]),
  );
  const chosen = () => tabs.children.map((tab) => tab.getComponent(Toggle)!.checked);
  expect(chosen()).toEqual([true, false]);
  tabs.find('story')!.getComponent(Toggle)!.tap();
  expect(chosen()).toEqual([false, true]);
  // Only the tap is reported: neither the first choice, made while building, nor the tab that goes
  // off calls the screen.
  expect(screen.calls).toEqual(['2']);
});

test('icon and text stay centred together, and shrink when the text outgrows its room', () => {
  const group = root.add(kit.iconText('price', { icon: 'gold', text: '5', room: 120 }));
  // Gives the outer edges in the group's own units, before its scale. It counts on the icon being
  // the first child and on both children being anchored in their middle.
  const edges = () => {
    const [icon, text] = group.children;
    return [icon.x - icon.width / 2, text.x + text.width / 2];
  };
  expect(edges()[0]).toBeCloseTo(-edges()[1]);
  expect(group.scale).toBe(1);
  group.find('lbl')!.getComponent(Label)!.text = '5,000,000,000';
  expect(edges()[0]).toBeCloseTo(-edges()[1]);
  expect((edges()[1] - edges()[0]) * group.scale).toBeCloseTo(120);
});

test('a bar is cut at its progress, whatever its size', () => {
  const bar = root.add(kit.progress('hp', { width: 300, height: 24, progress: 0.5 }));
  const fill = bar.find('bar')!.getComponent(Sprite)!;
  expect(fill.fill).toBe(0.5);
  // Progress above 1 is held at 1.
  bar.getComponent(ProgressBar)!.progress = 1.5;
  expect(fill.fill).toBe(1);
});
