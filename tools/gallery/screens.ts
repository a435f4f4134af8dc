/*
 * Opens the game's own message boxes, overlays and toasts from gallery pages, and shows a list of
 * 10,000 entries. A stage loads the prefabs that a screen needs, then returns a node whose Opener
 * calls the game's code once that node is in the scene. The list page works differently: a
 * viewListView asks LongList to fill the rows.
 */
import { Component, Label, label, node, type Node, prefab, register, scrollView } from 'engine';
import { type TipsMessage, UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { showNumberTips, showReward, showTips } from 'client/Script/game/util/toasts';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { caption, cyanButton, listRow, panel } from 'content/kit';
import { loadPrefabs } from './bundles';
import { type Section, section } from './section';

/** Calls back as soon as its node is in the scene. */
class Opener extends Component {
  constructor(private readonly open: () => void = () => {}) {
    super();
  }
  override start(): void {
    this.open();
  }
}

/** A page on which the game can open a screen. */
const stage = (title: string, prefabs: string[], open: () => void): Section =>
  section(title, async () => {
    // This has to be over before the node is returned, because Opener starts the screen as soon as
    // the node is in the scene. The button calls the same function, so a screen can be opened
    // again without loading.
    await loadPrefabs(...prefabs);
    const again = cyanButton('again', { text: 'Again', y: 760, onTap: open });
    return node('Canvas', { with: [new Opener(open)] }, [again]);
  });

const question = 'You have already cleared this level and will get no reward for it. Fly there all the same?';

const messageBox = (title: string, message: string | TipsMessage) =>
  stage(title, ['YuZhiTi/UI/TipsUI'], () => UIMgr.showTipsUI(message));

const messageBoxes = [
  messageBox('Message box: notice', 'Your purchase is complete.'),
  messageBox('Message box: question', { msg: question, type: TipsEnum.OK_CANCEL }),
  messageBox('Message box: check box', {
    msg: question,
    msgTips: "Don't ask again until the next login",
    type: TipsEnum.OK_CANCEL_TIPS,
  }),
];

/**
 * If no screen comes back, the ?. skips the call, and the page shows just its button.
 */
const connectionLost = (title: string, isOffered: boolean) =>
  stage(title, ['resources/UI/netUI'], () => UIMgr.createResourceUI('netUI')?.setRetryMode(isOffered));

function showToasts(): void {
  showTips('Opens after level 30');
  showTips('This toast says rather more than most of them do, and so it needs a second line to say it all');
  showTips('Saved');
  showNumberTips('+120', null, -100);
  const rewards = [
    { id: 1, num: 5000 },
    { id: 2, num: 20 },
  ];
  showReward(rewards, null, -400);
}

const toasts = ['showTips', 'showNumber', 'showIconReward'].map((name) => `resources/UI/${name}`);

const overlays = [
  connectionLost('Connection lost: button', true),
  connectionLost('Connection lost: trying', false),
  stage('Waiting', ['resources/UI/watingUI'], () => void UIMgr.createFastResourceUI('watingUI', null, 99)),
  stage('Toasts', toasts, showToasts),
  stage('Video stand-in', ['YuZhiTi/UI/ADUI'], () => void UIMgr.createUI('ADUI')),
];

class GalleryRow extends Component {
  /**
   * The index counts from 0: 0 gives 'Row 1' and 9999 gives 'Row 10,000'.
   */
  refresh(index: number): void {
    this.node.find('lbl')!.getComponent(Label)!.text = `Row ${(index + 1).toLocaleString('en')}`;
  }
}
register('GalleryRow', GalleryRow);

/**
 * GalleryRow sits on the root of the row, which is where LongList.fill looks for it.
 */
const row = prefab('gallery_row', () =>
  listRow('gallery_row', { width: 860, height: 120, with: [new GalleryRow()] }, [
    caption('lbl', { x: -200 }),
    cyanButton('go', { text: 'Go', width: 200, x: 300 }),
  ]),
);

/** Fills the rows, and counts them. */
class LongList extends Component {
  /**
   * Named by the string 'fill' in the delegate below, so the two must be renamed together.
   */
  fill(_list: viewListView, index: number, cell: Node): void {
    cell.getComponent(GalleryRow)!.refresh(index);
  }
  override update(): void {
    // 'all' and 'sv' are the names given in longList; a change there breaks this path. Counting
    // anew at each update keeps the number in step with the rows that exist.
    const rows = this.node.find('all/sv/view/content')!.children.length;
    this.node.find('count')!.getComponent(Label)!.text = `10,000 entries, ${rows} rows`;
  }
}

function longList(): Node {
  const list = new viewListView();
  // The list gets its settings before it becomes part of the scroll view. The total is also
  // written out in the text of LongList and in the title of the page, and neither follows a change
  // made here.
  Object.assign(list, {
    prefab: row,
    poolKey: row.name,
    totalCount: 10_000,
    delegate: { operation: 'fill' },
  });
  return node('list', { with: [new LongList()] }, [
    label('count', { y: 790 }),
    panel('all', { width: 920, height: 1480 }, [
      scrollView('sv', { width: 880, height: 1440, with: [list] }),
    ]),
  ]);
}

export const screenSections = [...messageBoxes, ...overlays, section('A list of 10,000 rows', longList)];
