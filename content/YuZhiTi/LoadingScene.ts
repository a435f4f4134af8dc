/*
 * Builds the loading screen. The bar and the two captions are made first, since the LoadingScene
 * component is given their parts, and the same nodes then go into the foot of the tree.
 */
import { Align, Label, node, part, prefab, ProgressBar } from 'engine';
import { LoadingScene } from 'client/Script/LoadingScene';
import { caption, gameTitle, loadingBar, loginBackdrop } from 'content/kit';
import { group } from 'content/kit/group';

/** The same picture as the login's: only the words on it change. */
export const loadingScene = prefab('LoadingScene', () => {
  // Heights count upwards from the lower edge, where the foot is anchored: version at 56, bar at
  // 262, tips at 322.
  const bar = loadingBar('ProgressBar', { width: 640, y: 262 });
  const tips = caption('tipsLabel', { look: 'over', size: 34, y: 322 });
  const version = caption('versionLabel', { look: 'small', text: 'Version 1.0.0', y: 56 });
  const screen = part(LoadingScene, {
    ProgressBar: bar.getComponent(ProgressBar)!,
    tipsLabel: tips.getComponent(Label)!,
    versionLabel: version.getComponent(Label)!,
  });
  const fill = part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  return node('LoadingScene', { with: [fill, screen] }, [
    loginBackdrop(),
    gameTitle('title', { at: { top: 36, centerX: 0 } }),
    group('foot', { anchorY: 0, at: { bottom: 0, centerX: 0 } }, [bar, tips, version]),
  ]);
});
