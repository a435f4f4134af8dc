/*
 * Drives the loading scene by hand: the load is replaced by a spy, and the test itself calls the
 * progress and end callbacks it was given, then steps update() frame by frame.
 */
import { Label, node, part, ProgressBar } from 'engine';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { GameEventEnum } from 'client/Script/game/type/Enum';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { expect, test, vi } from 'vitest';
import { LoadingScene } from './LoadingScene';

test('the text follows the load at once, the bar in steps', () => {
  const load = vi.spyOn(ResMgr.ins, 'preloadResPackage').mockResolvedValue();
  const record = vi.spyOn(WskMgr.ins, 'sendPlayerClickRecord').mockResolvedValue();
  const scene = part(LoadingScene, { ProgressBar: new ProgressBar(), tipsLabel: new Label() });
  node('bar', { with: [scene.ProgressBar] });
  node('tips', { with: [scene.tipsLabel] });
  const ended = vi.fn();
  GameEvent.once(GameEventEnum.Loading_ok, ended);

  scene.startLoading();
  scene.startLoading();
  expect([load.mock.calls.length, record.mock.calls.length]).toEqual([1, 1]);
  const [, progress, end] = load.mock.calls[0];
  // Percentages are rounded down after a floating-point division: 29 / 100 * 100 falls just short
  // of 29 and shows as 28%.
  const texts = [1, 29, 57, 100].map((done) => {
    progress!(done, 100);
    return scene.tipsLabel.text;
  });
  expect(texts).toEqual(['1%', '28%', '56%', '100%']);

  progress!(1, 2);
  for (let i = 0; i < 9; i++) scene.update();
  expect(scene.ProgressBar.progress).toBeCloseTo(0.5);
  end!();
  for (let i = 0; i < 9; i++) scene.update();
  // Steps of 0.1 do not add up exactly, so the bar may end a little above 1.
  expect(scene.ProgressBar.progress).toBeGreaterThanOrEqual(1);
  expect(ended).toHaveBeenCalledExactlyOnceWith('ok');
});
