/*
 * Builds the level map: a background held to the bottom, a scrolling map over the whole screen,
 * and the top bar, back and shop buttons above it.
 */
import { Align, Mask, node, part, prefab, ScrollView } from 'engine';
import { LevelUI } from 'client/Script/game/ui/LevelUI';
import { group, roundButton, squareButton } from 'content/kit';
import { topBar } from './topBar';

const covers = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** The map counts from its lower left corner. */
function map() {
  // This node is used twice: as the child of the view and as the content the ScrollView moves.
  // Both must be the same node.
  const content = node('content', { width: 960, anchorX: 0, anchorY: 0 });
  const tall = part(Align, { top: 0, bottom: 0, centerX: 0 });
  // The view keeps its width of 960, centred, and stretches to the screen's height; the mask cuts
  // off the map beyond it.
  const view = node('view', { width: 960, anchorX: 0, anchorY: 0, with: [new Mask(), tall] }, [content]);
  return node('sv', { with: [covers(), part(ScrollView, { content })] }, [view]);
}

export const levelMap = prefab('LevelUI', () =>
  node('LevelUI', { with: [covers(), new LevelUI()] }, [
    group('bg', { at: { bottom: 0, centerX: 0 } }),
    map(),
    topBar({ with: [covers()] }),
    squareButton('btn_back', { icon: 'back', size: 110, tap: 'touchBack', at: { left: 32, bottom: 32 } }),
    roundButton('btn_shop', { icon: 'shop', tap: 'jumpToShop', at: { right: 24, bottom: 24 } }),
  ]),
);
