/*
 * Builds the plane side of the hangar: name and four figures on the left, the skill button on the
 * right, then the action buttons and the list of planes. The plane and the skill explanation are
 * made by the caller and handed in, and their parts go to the panel's component together with the
 * list. The group starts hidden. Heights are written from the screen's upper edge and become
 * heights within the panel by subtracting `planeY`.
 */
import { Label, type Node, node, part, Skeleton, sprite } from 'engine';
import { AlignmentLabel } from 'client/Tool/AlignmentLabel';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { skillTips } from 'client/Script/game/item/skillTips';
import { PlanePanel } from 'client/Script/game/ui/hangar/PlanePanel';
import {
  caption,
  cellFrame,
  cyanButton,
  frameSprite,
  goldButton,
  group,
  iconSprite,
  pictureButton,
  redDot,
  titlePlate,
} from 'content/kit';
import { list, lower, planeY } from './layout';

/**
 * Makes three nodes at one height: a chip, its icon and the number. The chip gets its place
 * afterwards through `Object.assign`, since only the size and name are passed when it is made.
 * `planeParts` lists the resulting names, such as `info_atk` and `icon_atk`, so a new name has to
 * be changed there too.
 */
const figure = (name: string, sign: string, label: string, y: number): Node[] => [
  Object.assign(frameSprite('chip', 190, 62, `info_${name}`), { x: -360, y: y - planeY }),
  iconSprite(`icon_${name}`, sign, 54, { x: -424, y: y - planeY }),
  caption(label, { look: 'number', size: 34, x: -336, y: y - planeY, width: 124 }),
];

/** What the opening clip brings in, in this order. */
export const planeParts = [
  ...['lbl_planeName', 'info_quality', 'icon_quality', 'lbl_quality', 'info_fight', 'icon_fight'],
  ...['lbl_planeFight', 'info_atk', 'icon_atk', 'lbl_planeATK', 'info_def', 'icon_def', 'lbl_planeDEF'],
  ...['btn_skill', 'btn_peiyang'],
];

/**
 * The picture and the caption are added to the finished button, so they move with it and are drawn
 * over its frame.
 */
function skillButton(): Node {
  const place = { x: 366, y: -276 - planeY };
  const made = pictureButton('btn_skill', cellFrame(0), { ...place, tap: 'touchShowSkill' });
  made.add(sprite('skillSP', { width: 124, height: 124 }));
  made.add(caption('lbl', { key: 'tips_skill', look: 'over', size: 28, y: -94, width: 170 }));
  return made;
}

export function planePanel(plane: Node, explanation: Node): Node {
  const count = caption('lbl_planePiece', { look: 'over', size: 38 });
  const shard = iconSprite('icon', 'piece', 56);
  // Neither the count nor the shard gets an x here; this part keeps them side by side. It sits on
  // the `shards` node that holds both.
  const follow = part(AlignmentLabel, { label: count.getComponent(Label), icon: shard, shifting: 8 });
  // One height for all three action buttons. The upgrade and `btn_chuzhan` buttons stand at -172
  // and 172 with 24 between them. The fuse button is centred and 380 wide, so it would cover part
  // of both if all were shown at once.
  const actions = -838 - planeY;
  const upgrade = cyanButton('btn_peiyang', {
    ...{ key: 'tips_cultivate', width: 320, x: -172, y: actions, tap: 'touchPlaneUp' },
  });
  upgrade.add(redDot('redDot_planeCulbtn', { x: 150, y: 38 }));
  const planes = list('sv_plane', 'plane_item', 'updatePlaneItem');
  // Both nodes passed in must already carry their parts, a Skeleton on `plane` and `skillTips` on
  // `explanation`, as they are read right here.
  const panel = part(PlanePanel, {
    viewListView: planes.getComponent(viewListView)!,
    PlayPlaneSp: plane.getComponent(Skeleton)!,
    skillTipsFun: explanation.getComponent(skillTips)!,
  });
  return group('planePanel', { y: planeY, active: false, with: [panel] }, [
    titlePlate('plate', { text: '', width: 560, y: -96 - planeY }),
    caption('lbl_planeName', { look: 'title', size: 42, y: -94 - planeY, width: 450 }),
    ...figure('quality', 'medal', 'lbl_quality', -230),
    ...figure('fight', 'power', 'lbl_planeFight', -310),
    ...figure('atk', 'attack', 'lbl_planeATK', -390),
    ...figure('def', 'heart', 'lbl_planeDEF', -470),
    skillButton(),
    upgrade,
    goldButton('btn_chuzhan', {
      ...{ text: '', label: 'lbl_chuzhan', width: 320, x: 172, y: actions, tap: 'touchSetPlaneDirver' },
    }),
    node('shards', { y: actions + 84, with: [follow] }, [count, shard]),
    goldButton('btn_fuse', { key: 'tips_FUSE', width: 380, y: actions, tap: 'touchConflatePlane' }),
    caption('lbl_title', { key: 'tips_listOfAircraft', look: 'heading', y: lower - 36 - planeY }),
    planes,
  ]);
}
