/*
 * Builds the popup in which a server is picked: a narrow scroll view for page cells, a wider one
 * for server cells, and a legend of three lights below. The nodes are made first, because the
 * component needs the ScrollViews and Labels on them, and then become the popup's children. No
 * cells are placed here: the component gets the two cell prefabs.
 */
import {
  Label,
  Layout,
  node,
  type Node,
  part,
  prefab,
  scrollView,
  ScrollView,
  sprite,
  ToggleGroup,
} from 'engine';
import { SelectServerUI } from 'client/Script/game/ui/SelectServerUI';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { caption, popup } from 'content/kit';
import { FitWidth } from 'content/kit/FitWidth';
import { group } from 'content/kit/group';
import { pageCell, serverCell } from '../item/servers';

/**
 * Shared by both scroll views, which also have the same y, so their top and bottom edges line up.
 */
const height = 1156;

/** A light and what it means. */
function meaning(name: string, color: string): Node[] {
  const words = caption(name, { size: 28, anchorX: 0 });
  words.addComponent(part(AlignmentArray, { nodeList: [words] }));
  return [sprite('light', { picture: `GamePictures/img_Server-Selection_${color}` }), words];
}

export const serverScreen = prefab('SelectServerUI', () => {
  const column = part(Layout, { kind: 'column', gapY: 12, resize: true });
  const menu = scrollView('svMenu', {
    ...{ width: 276, height, x: -276, y: 32 },
    content: { width: 276, with: [column, part(ToggleGroup)] },
  });
  const list = scrollView('svItem', { width: 524, height, x: 146, y: 32 });
  const busy = meaning('lbl_Busy', 'red');
  const flow = meaning('lbl_Flow', 'green');
  const maintenance = meaning('lbl_Maintenance', 'gray');
  // A function, so that each of the two gaps in the legend is a node of its own.
  const gap = () => node('gap', { width: 26 });
  // Relies on the order in which `meaning` returns its pair: the light first, the words second.
  const labelOf = ([, words]: Node[]) => words.getComponent(Label)!;
  const screen = part(SelectServerUI, {
    ...{ memuItem: pageCell, serverItem: serverCell },
    ...{ svMenu: menu.getComponent(ScrollView)!, svItem: list.getComponent(ScrollView)! },
    ...{ lbl_Busy: labelOf(busy), lbl_Flow: labelOf(flow), lbl_Maintenance: labelOf(maintenance) },
  });
  return popup(
    'SelectServerUI',
    { width: 900, height: 1400, key: 'selectServer_title', plate: 560, with: [screen] },
    [
      menu,
      list,
      group('legend', { y: -620, with: [part(FitWidth, { room: 800, gap: 12 })] }, [
        ...flow,
        gap(),
        ...busy,
        gap(),
        ...maintenance,
      ]),
    ],
  );
});
