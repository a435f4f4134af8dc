import { Component, Label, label, node, type Node, prefab, register, scrollView } from 'engine';
import type { netUI } from 'client/Script/game/ui/netUI';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TipsEnum } from 'client/Script/game/type/Enum';
import { showNumberTips, showReward, showTips } from 'client/Script/game/util/toasts';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { caption, cyanButton, listRow, panel } from 'content/kit';
import { loadFolders } from './bundles';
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

/** A page on which the game can open its screens. */
const stage = (title: string, open: () => void): Section =>
  section(title, async () => {
    await loadFolders(['YuZhiTi', 'UI'], ['YuZhiTi', 'item'], ['resources', 'UI']);
    const again = cyanButton('again', { text: 'Again', y: 760, onTap: open });
    return node('Canvas', { with: [new Opener(open)] }, [again]);
  });

const question = 'You have already cleared this level and will get no reward for it. Fly there all the same?';

const messageBoxes = [
  stage('Message box: notice', () => UIMgr.showTipsUI('Your purchase is complete.')),
  stage('Message box: question', () => UIMgr.showTipsUI({ msg: question, type: TipsEnum.OK_CANCEL })),
  stage('Message box: check box', () =>
    UIMgr.showTipsUI({
      msg: question,
      msgTips: "Don't ask again until the next login",
      type: TipsEnum.OK_CANCEL_TIPS,
    }),
  ),
];

const retry = (isOffered: boolean) => () => UIMgr.createResourceUI<netUI>('netUI')?.setRetryMode(isOffered);

const overlays = [
  stage('Connection lost: button', retry(true)),
  stage('Connection lost: trying', retry(false)),
  stage('Waiting', () => void UIMgr.createFastResourceUI('watingUI', null, 99)),
  stage('Toasts', () => {
    showTips('Opens after level 30');
    showTips('This toast says rather more than most of them do, and so it needs a second line to say it all');
    showTips('Saved');
    showNumberTips('+120', null, -100);
    showReward(
      [
        { id: 1, num: 5000 },
        { id: 2, num: 20 },
      ],
      null,
      -400,
    );
  }),
];

class GalleryRow extends Component {
  refresh(index: number): void {
    this.node.find('lbl')!.getComponent(Label)!.text = `Row ${(index + 1).toLocaleString('en')}`;
  }
}
register('GalleryRow', GalleryRow);

const row = prefab('gallery_row', () =>
  listRow('gallery_row', { width: 860, height: 120, with: [new GalleryRow()] }, [
    caption('lbl', { x: -200 }),
    cyanButton('go', { text: 'Go', width: 200, x: 300 }),
  ]),
);

/** Fills the rows, and counts them. */
class LongList extends Component {
  fill(_list: viewListView, index: number, cell: Node): void {
    cell.getComponent(GalleryRow)!.refresh(index);
  }
  override update(): void {
    const rows = this.node.find('all/sv/view/content')!.children.length;
    this.node.find('count')!.getComponent(Label)!.text = `10,000 entries, ${rows} rows`;
  }
}

function longList(): Node {
  const list = new viewListView();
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
