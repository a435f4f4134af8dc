/*
 * Builds the settings popup from rows placed by their distance from the top edge: profile, two
 * volume sliders, language, account buttons, then up to two rows that depend on the operator's
 * links. The popup's height is worked out first, as every row's position follows from it. The
 * language list and the key binding panel are built hidden and come last, so they open over the
 * rows.
 */
import {
  BlockInput,
  button,
  Layout,
  type Node,
  part,
  plain,
  prefab,
  type Props,
  scrollView,
  sprite,
} from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import CommonExcel from 'client/Script/data/CommonExcel';
import { settingBind } from 'client/Script/game/ui/settingBind';
import { SettingUI } from 'client/Script/game/ui/SettingUI';
import {
  caption,
  closeButton,
  cyanButton,
  frameSprite,
  iconSprite,
  popup,
  powerText,
  redButton,
  slider,
  squareButton,
  titlePlate,
  well,
} from 'content/kit';
import { group } from 'content/kit/group';

const width = 740;
/**
 * Left edge of the rows, -370. Texts and icons measure from it, so a change of width moves them
 * along.
 */
const left = -width / 2;
/**
 * Two such buttons at x -190 and 190 leave a gap of 20 and end exactly at the edges of the 740
 * wide row.
 */
const half = { width: 360, size: 34 };
const start = { anchorX: 0, align: 'left' } as const;

/**
 * Takes the y of the plate's centre, and everything on it is offset from that.
 */
function profile(y: number): Node[] {
  const at = { x: left + 94, y };
  const portrait = { ...at, width: 162, height: 162 };
  return [
    well('profile', { width, height: 180, y }),
    sprite('head', { ...portrait, picture: 'GamePictures/icon_head_1' }),
    sprite('frame', { ...portrait, picture: 'GamePictures/icon_head_frame_1' }),
    // Where developers tap.
    button('btn_test', { width: 130, height: 130, ...at, press: 'none', tap: 'touchTestEnd' }),
    caption('lbl_name', { look: 'heading', size: 40, ...start, x: left + 190, y: y + 38, width: 440 }),
    caption('lbl_ID', { size: 28, color: 0x8fa9cc, ...start, x: left + 190, y: y - 36, width: 240 }),
    powerText('lbl_fight', { size: 42, ...start, x: 152, y: y - 36, width: 200 }),
    squareButton('btn_Set_sditor', { icon: 'edit', size: 76, x: 310, y: y + 34, tap: 'touchChangeName' }),
  ];
}

/**
 * The icon pair holds the node's name first and the picture's sign second.
 */
const volume = (name: string, icon: [name: string, sign: string], y: number, tap: string): Node[] => [
  iconSprite(...icon, 72, { x: left + 44, y }),
  slider(name, { width: 590, x: 56, y, tap }),
];

/**
 * The list of languages, hidden until it is opened. Its column grows with the rows put into it.
 */
function languages(place: Props): Node {
  const size = { width: 400, height: 500 };
  const column = part(Layout, { kind: 'column', gapY: 10, resize: true });
  const list = scrollView('sv', {
    ...size,
    ...place,
    active: false,
    content: { width: 400, with: [column] },
  });
  // Larger than the list by 32 both ways, so it shows as a border of 16 on every side.
  const frame = frameSprite('toast', size.width + 32, size.height + 32, 'frame');
  // The open list covers buttons further down the popup; this keeps a touch on its background from
  // reaching them.
  frame.addComponent(new BlockInput());
  // Put in at index 0 to lie behind the rows; added at the end, it would cover them.
  list.add(frame, 0);
  return list;
}

/** Over the rest of the settings. */
function binding(): Node {
  const way = { poolKey: 'item_bind', spaceX: 0, spaceY: 16, delegate: { operation: 'updateItem' } };
  // Made ahead of the group because it's used twice: settingBind holds it as a reference and the
  // scroll view carries it as a component.
  const viewList = part(viewListView, way);
  const size = { width: 760, height: 300 };
  // The dim sheet is larger than the popup and blocks input, so nothing behind the panel can be
  // tapped while it is open.
  return group('bindNode', { active: false, with: [part(settingBind, { viewListView: viewList })] }, [
    sprite('dim', {
      ...{ picture: plain, color: 0x050b1c, opacity: 170, width: 960, height: 2400 },
      with: [new BlockInput()],
    }),
    frameSprite('popup', size.width, size.height),
    titlePlate('title', { key: 'tips_SettingBindTitle', width: 480, y: size.height / 2 - 4 }),
    scrollView('sv_bind', { width: 680, height: 170, y: -20, with: [viewList] }),
    closeButton('btn_close', { x: size.width / 2 - 24, y: size.height / 2 - 8, tap: 'hide' }),
  ]);
}

/**
 * Builds the nodes of one row for a given y, so a row needn't know which other rows are shown.
 */
type Row = (y: number) => (Node | null)[];

const privacy: Row = (y) => [
  caption('lbl_privacy', { key: 'tips_SettingBtn', size: 34, ...start, x: left + 10, y, width: 340 }),
  cyanButton('btn_privacy', {
    ...{ ...half, key: 'tips_SettingCheckBtn', label: 'lbl_check', x: 190, y, tap: 'touchUrl' },
  }),
];
const deletion: Row = (y) => [
  redButton('btn_delete', { ...half, key: 'tips_SettingDelete', y, tap: 'touchDelete' }),
];

/** What leads to pages of the operator, where there are such pages. */
function pages(): Row[] {
  // Read while the popup is being built and not on import, so the common table has to be loaded by
  // then.
  const { urlPrivacyAgreement, urlDeleteAccount } = CommonExcel.common;
  // An empty link drops its row. With just the deletion link, that row moves up into the first
  // place and leaves no gap.
  return [...(urlPrivacyAgreement ? [privacy] : []), ...(urlDeleteAccount ? [deletion] : [])];
}

export const settings = prefab('SettingUI', () => {
  const more = pages();
  // Each extra row adds 116, the same step by which the rows are placed: 766 with none, 882 with
  // one, 998 with two. The last row's centre thus stays 100 above the bottom edge.
  const height = 766 + more.length * 116;
  // Turns a distance from the top into a y from the centre. At height 998 the profile, 166 down,
  // is at y 333; at height 766 it is at 217.
  const at = (fromTop: number) => height / 2 - fromTop;
  return popup(
    'SettingUI',
    {
      ...{ width: 840, height, key: 'tips_SettingTile', label: 'lbl_tips', plate: 520 },
      with: [new SettingUI()],
    },
    [
      ...profile(at(166)),
      ...volume('slider_music', ['img_yinyue', 'music'], at(322), 'sliderMusicListen'),
      ...volume('slider_sound', ['img_shengyin', 'sound'], at(426), 'sliderSoundListen'),
      caption('lbl_language', {
        ...{ key: 'tips_SettingLan', size: 34, ...start, x: left + 10, y: at(550), width: 340 },
      }),
      cyanButton('btn_language', {
        ...{ ...half, key: 'tips_SettingLanguage', label: 'lbl_uselanguage', icon: 'server' },
        ...{ x: 190, y: at(550), tap: 'touchLanguageEnd' },
      }),
      cyanButton('btn_bind', { ...half, key: 'tips_SettingBind', x: -190, y: at(666), tap: 'touchBind' }),
      cyanButton('btn_accounts', {
        ...{ ...half, key: 'tips_SettingSwitch', x: 190, y: at(666), tap: 'touchSwitchAccount' },
      }),
      ...more.flatMap((row, i) => row(at(782 + i * 116))),
      languages({ x: 190, y: at(550) - 320 }),
      binding(),
    ],
  );
});
