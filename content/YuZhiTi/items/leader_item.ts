/*
 * Builds the rows of a leaderboard: rank, avatar, name, and a value with its icon. leaderRow takes
 * the name and the frame from its caller, so one layout serves rows of different looks, and
 * leaderCell is the one on the plain frame. The value comes from a helper that returns loose
 * nodes, which the row must add itself.
 */
import { Label, type Node, part, prefab, Sprite } from 'engine';
import { AlignmentLabel } from 'client/Tool/AlignmentLabel';
import { leader_item } from 'client/Script/game/item/leader_item';
import { avatar, caption, type FrameName, framed, icon, iconSprite } from 'content/kit';

/** What the leaderboards compare, by tab: power and levels. */
export const valueIcons = [icon('power'), icon('flag')];

/** A value with its icon to the left. */
export function value(x: number, y: number, size: number): { node: Node; sign: Node; line: AlignmentLabel } {
  // The icon gets a y but no x: its place beside the number is left to the AlignmentLabel, which
  // holds both and sits on the number's node.
  const node = caption('lbl_num', { look: 'goldNumber', size, x, y });
  const sign = iconSprite('icon_fight', 'power', size * 1.2, { y });
  const line = part(AlignmentLabel, { label: node.getComponent(Label), icon: sign, shifting: 4 });
  node.addComponent(line);
  return { node, sign, line };
}

export function leaderRow(name: string, frame: FrameName): Node {
  const { node: number, sign, line } = value(306, 0, 34);
  const rank = caption('lbl_leader', { look: 'number', size: 36, x: -358, width: 100 });
  const head = avatar('avatar', { x: -240, scale: 0.78 });
  const who = caption('lbl_name', { anchorX: 0, align: 'left', size: 32, x: -176, width: 340 });
  // lbl_num takes the AlignmentLabel and not the Label under it. The sign starts with the power
  // icon, the first of valueIcons.
  const cell = part(leader_item, {
    lbl_name: who.getComponent(Label)!,
    lbl_num: line,
    lbl_leader: rank.getComponent(Label)!,
    icon_fight: sign.getComponent(Sprite)!,
    icon_sprite: valueIcons,
  });
  return framed(name, frame, { width: 856, height: 108, with: [cell] }, [rank, head, who, sign, number]);
}

export const leaderCell = prefab('leader_item', () => leaderRow('leader_item', 'row'));
