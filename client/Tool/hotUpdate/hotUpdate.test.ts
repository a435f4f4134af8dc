import { director, Label, node, part, ProgressBar } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { LoadingScene } from 'client/Script/LoadingScene';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { expect, test, vi } from 'vitest';
import { compareVersions } from './HotUpdate';
import { type FileUpdater, UpdateEvent, updates } from './UpdateHost';

/** A host with one newer version, which the test lets arrive or fail. */
class PretendedHost implements FileUpdater {
  isReady = true;
  manifest = { version: '1.0.9', searchPaths: ['new'] };
  searchPaths = ['old'];
  writableFolder = '/';
  remote = '1.0.10';
  compare!: FileUpdater['compare'];
  accepts!: FileUpdater['accepts'];
  hear: FileUpdater['hear'] = null;
  restart = vi.fn();
  end = vi.fn();
  download = vi.fn();
  open = () => this;
  check(): void {
    const isNew = this.compare(this.manifest.version, this.remote) < 0;
    this.hear!(
      isNew
        ? { event: UpdateEvent.newVersion, totalBytes: 3 * 1024 * 1024 }
        : { event: UpdateEvent.upToDate },
    );
  }
}

test.each([
  ['1.0.9', '1.0.10', -1],
  ['1.0.10', '1.0.9', 1],
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 0],
])('%s against %s', (local, remote, result) => expect(compareVersions(local, remote)).toBe(result));

test('a new version is offered, fails, is tried again and restarts the game; without one the start goes on', async () => {
  const host = new PretendedHost();
  updates.host = host;
  LocalManager.storage = new MemoryStorage();
  const boxes = vi.spyOn(UIMgr, 'showTipsUI').mockReturnValue(undefined as never);
  const answer = (yes: boolean) => boxes.mock.lastCall![2]!(yes, false);
  const [tips, version, bar] = [part(Label, {}), part(Label, {}), part(ProgressBar, {})];
  node('labels', {}, [
    node('a', { with: [tips] }),
    node('b', { with: [version] }),
    node('c', { with: [bar] }),
  ]);
  const scene = part(LoadingScene, { tipsLabel: tips, versionLabel: version, ProgressBar: bar });
  node('scene', { with: [scene] });
  const launch = part(GameLanch, { isHotUpdate: true, manifest: 'project', LoadingScenes: scene });
  vi.spyOn(launch, 'initGame').mockResolvedValue();
  director.run(node('root', { with: [launch] }));

  const over = vi.fn();
  void launch.checkHotUpdate().then(over);
  expect([version.text, tips.text]).toEqual(['ver:1.0.9 -> ver:1.0.10', 'New Version']);
  answer(true);
  host.hear!({ event: UpdateEvent.progress, files: 1, totalFiles: 4 });
  expect([bar.progress, tips.text]).toEqual([0.25, 'Game Updating..25.00']);
  host.hear!({ event: UpdateEvent.failed, code: 7 });
  answer(true);
  answer(true);
  host.hear!({ event: UpdateEvent.finished });
  expect(LocalManager.readObject('HotUpdateSearchPaths')).toEqual(['new', 'old']);
  expect(host.download).toHaveBeenCalledTimes(2);
  expect(host.accepts(new Uint8Array(3), { path: 'x', size: 3, digest: '00' })).toBe(false);
  expect(over).not.toHaveBeenCalled();

  host.remote = '1.0.9';
  void launch.checkHotUpdate().then(over);
  director.step(1 / 60);
  director.step(1 / 60);
  await vi.waitFor(() => expect(over).toHaveBeenCalled());
  expect(tips.text).toBe('No Need Update');
  updates.host = null;
});
