/*
 * Runs the real message box through UIMgr on a fresh canvas, with time moved on by hand. Messages
 * go in through show, which also waits for the box to open; answers go in as direct taps or as fed
 * finger input. The checks read the words on screen and the calls of the callback, which together
 * tell which message is open, which has waited and which was dropped.
 */
import { Button, director, input, Label, node, type Node, Toggle } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { type TipsCallback, type TipsMessage, UIMgr } from 'client/Script/game/manager/UIMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { messageBox } from 'content/YuZhiTi/ui/TipsUI';
import { beforeEach, expect, test, vi } from 'vitest';

let canvas: Node;
vi.spyOn(console, 'warn').mockReturnValue();
vi.spyOn(console, 'log').mockReturnValue();

/**
 * An empty path means the box itself. The result can be missing despite the assertion, and text
 * relies on that.
 */
const box = (path: string) => canvas.find(`TipsUI/${path}`)!;
/**
 * Goes straight to the button, without a finger or a position on the screen.
 */
const tap = (path: string) => box(path).getComponent(Button)!.tap();
/** Fingers hold some buttons, and lift one after another. */
const press = (...paths: string[]) => {
  for (const kind of ['start', 'end'] as const)
    paths.forEach((path, finger) => input.feed(kind, finger, box(path).worldPosition));
  director.step(0);
};
/**
 * Null means that no box is there, while an empty string means a box without words.
 */
const text = () => (box('') ? box('all/lbl_msg').getComponent(Label)!.text : null);
const wait = () => director.advance(0.5);

function show(message: string | TipsMessage, cb?: TipsCallback): void {
  UIMgr.showTipsUI(message, null, cb);
  wait();
}

beforeEach(async () => {
  // The pools are shared by all tests, so they are emptied before each one.
  PoolMgr.ins.clearAllPools();
  canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  await fillBundles({ YuZhiTi: { 'UI/TipsUI': messageBox } });
});

test.each([
  ['Saved', ['btn_ok 0']],
  [{ msg: 'Saved', type: TipsEnum.OK_CANCEL }, ['btn_cancel -200', 'btn_ok 200']],
  [
    { msg: 'Saved', msgTips: 'Always', type: TipsEnum.OK_CANCEL_TIPS },
    ['tg_btn', 'btn_cancel -200', 'btn_ok 200'],
  ],
])('%j', (message, shown) => {
  show(message);
  const parts = ['tg_btn', 'btn_cancel', 'btn_ok'].map((name) => box(`all/${name}`));
  // The check box is listed by name alone, as its position doesn't depend on the layout.
  const place = ({ name, x }: Node) => (name === 'tg_btn' ? name : `${name} ${x}`);
  expect([text(), parts.filter(({ active }) => active).map(place)]).toEqual(['Saved', shown]);
});

test('one opening gets one answer, and tells whether the box was ticked', () => {
  const answer = vi.fn();
  show({ msg: 'Pay?', type: TipsEnum.OK_CANCEL_TIPS }, answer);
  box('all/tg_btn').getComponent(Toggle)!.tap();
  // Both buttons are held, and Cancel is lifted first. Its false is the one answer; neither the
  // lift of OK nor the later press may add another.
  press('all/btn_cancel', 'all/btn_ok');
  press('all/btn_ok');
  wait();
  expect([answer.mock.calls, text()]).toEqual([[[false, true]], null]);

  show({ msg: 'Pay more?', type: TipsEnum.OK_CANCEL }, answer);
  // A touch beside this question closes it unanswered, and OK pressed while it closes must not
  // call back: the count stays at 1.
  tap('dim');
  press('all/btn_ok');
  wait();
  expect([answer.mock.calls.length, text()]).toEqual([1, null]);

  // Empty words are not written to the label, so this passes only if closing has cleared the last
  // message.
  show('');
  expect(text()).toBe('');
});

test('a box that must be answered waits for its turn, and stays; others are dropped', () => {
  const restart = vi.fn();
  const lost = { msg: 'Connection lost', isTouchBgClose: true };
  show(lost.msg);
  show('Dropped');
  // Has the words of the open notice, but that one is a plain string that needs no button, so this
  // one queues.
  show(lost, restart);
  show({ msg: 'Kicked out', isTouchBgClose: true });
  expect(text()).toBe('Connection lost');
  tap('dim');
  UIMgr.showTipsUI('Dropped too');
  wait();
  // Now the same message is open and must be answered, so it isn't queued again. The null at the
  // end proves it.
  show(lost, restart);
  expect(text()).toBe('Connection lost');
  tap('dim');
  UIMgr.ins.closeOtherUI();
  wait();
  tap('all/btn_ok');
  wait();
  expect([restart.mock.calls.length, text()]).toEqual([1, 'Kicked out']);
  tap('all/btn_ok');
  wait();
  expect(text()).toBeNull();
});

test('a question goes with the screen that has asked it', () => {
  show({ msg: 'Dismantle?', type: TipsEnum.OK_CANCEL_TIPS, isTouchBgClose: true });
  tap('dim');
  expect(text()).toBe('Dismantle?');
  // The touch beside it was ignored, but a box with Cancel doesn't stay when the other screens are
  // closed.
  UIMgr.ins.closeOtherUI();
  wait();
  expect(text()).toBeNull();
});

test('an answer that leads into a battle leaves what must be answered', () => {
  show({ msg: 'Fly?', type: TipsEnum.OK_CANCEL }, () => {
    // The callback closes the box itself, and the waiting message takes its place. The answer must
    // then not close that one as well.
    canvas.find('TipsUI')!.active = false;
    UIMgr.closeUIByName('TipsUI');
  });
  show({ msg: 'Kicked out', isTouchBgClose: true });
  tap('all/btn_ok');
  wait();
  expect(text()).toBe('Kicked out');
});
