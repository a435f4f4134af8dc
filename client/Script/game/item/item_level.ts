/*
 * Draws a level on the map according to its kind and to how far the player has come.
 * `initLevelNode` first clears what the node showed before, then sets frame and font, then the
 * bosses, and last the locked, open or current state. A touch hands the number written on the
 * label to the level screen.
 */
import { Animation, Label, type Node, register, Sprite } from 'engine';
import { setAllDark, setAllGrey } from 'client/Tool/define/nodes';
import { portraitAt } from 'client/Script/data/battle/returns';
import BossExcel from 'client/Script/data/BossExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { setPicture, showPicture } from 'client/Script/game/util/showAsset';

/** What the map shows at a level, by its `levelType`. */
enum Kind {
  normal = 1,
  boss = 2,
  smallBoss = 3,
}

/** Picture of a level, and how high its number stands on it. */
export interface LevelFrame {
  picture: string;
  numberY: number;
}

/** How a level's number is written. */
export type NumberFont = Pick<Label, 'font' | 'size'>;

const white = 0xffffff;
const grey = 0x808080;
const faint = 150;

/** A level on the map. Nodes are used again for other levels, so every look is set anew. */
export class item_level extends NodeHelper {
  /** Normal, boss, small boss. */
  bgFrame: LevelFrame[] = [];
  /** Normal and small boss, boss. */
  fontFrame: NumberFont[] = [];
  /** Shows the level's boss. */
  smallBoss!: Sprite;

  bg!: Node;
  bossbg!: Node;
  thing!: Node;
  effect!: Node;
  lbl!: Node;
  smallBossNode!: Node;
  lbl_boss!: Node;
  level!: Node;

  /**
   * Has to run before `initLevelNode`, which touches all of these parts.
   */
  override onLoad(): void {
    this.bg = this.at('bg');
    this.bossbg = this.at('bossbg');
    this.thing = this.at('thing');
    this.effect = this.at('effect');
    this.lbl = this.at('lbl');
    this.smallBossNode = this.at('img_boss');
    this.lbl_boss = this.at('lbl_boss');
    this.level = this.at('level');
  }

  initLevelNode(kind: Kind, level: number): void {
    const { thing, bossbg, lbl_boss, smallBossNode, effect } = this;
    for (const part of [thing, bossbg, lbl_boss, smallBossNode, this.level, effect]) part.active = false;
    // Cleared for every kind, so that the last level's boss can't remain when no new picture is
    // set.
    setPicture(this.smallBoss, '');
    this.dress(kind);
    // A small boss gets only its own frame and clip; portrait and boss plate are for `Kind.boss`.
    if (kind === Kind.boss) {
      thing.active = true;
      this.showBosses(level);
    }
    this.showState(kind, level);
  }

  private dress(kind: Kind): void {
    const frame = this.bgFrame[{ [Kind.normal]: 0, [Kind.boss]: 1, [Kind.smallBoss]: 2 }[kind]];
    if (frame) {
      this.bg.getComponent(Sprite)!.picture = frame.picture;
      this.lbl.y = frame.numberY;
    }
    // Copies font and size onto the label. A missing entry changes nothing, so the label would
    // keep those of the level shown before.
    Object.assign(this.lbl.getComponent(Label)!, this.fontFrame[kind === Kind.boss ? 1 : 0]);
  }

  /** Enemies that are no bosses are passed over. */
  private showBosses(level: number): void {
    for (const { enemyID } of DataMgr.ins.getLevelInfoArray(level) ?? []) {
      const plane = PlaneExcel.plane[enemyID];
      // The plane table goes first: an id found there counts only if `isBoss` is set, even if the
      // boss table has it as well. Other ids need a row in the boss table.
      if (plane ? !plane.isBoss : !BossExcel.boss[enemyID]) continue;
      this.bossbg.active = this.smallBossNode.active = this.lbl_boss.active = true;
      // All bosses of a level share this one sprite, so each further one sets its picture over the
      // one before.
      showPicture(this.smallBoss, portraitAt(level, (plane ?? BossExcel.boss[enemyID])?.small_res));
    }
  }

  private showState(kind: Kind, level: number): void {
    const next = GameMgr.ins.level;
    // If `next` is 5, levels 1 to 4 look open, 5 is also highlighted, and 6 onwards are locked.
    const isLocked = level > next;
    // Called for open levels too, with false, because the node may have been darkened for a locked
    // one.
    setAllDark(this.node, isLocked);
    for (const part of [this.bossbg, this.smallBossNode]) setAllGrey(part, isLocked);
    this.lbl_boss.color = isLocked ? grey : white;
    this.lbl.opacity = isLocked ? faint : 255;
    if (level === next) this.highlight(kind);
  }

  private highlight(kind: Kind): void {
    const clip = { [Kind.normal]: 'normal', [Kind.boss]: 'boss', [Kind.smallBoss]: 'xiao_boss' }[kind];
    // Both parts were switched off in `initLevelNode`, so they show on the current level alone. A
    // part without an `Animation` is merely shown.
    for (const part of [this.effect, this.level]) {
      part.active = true;
      part.getComponent(Animation)?.play(`item_level_${clip}`);
    }
  }

  clickButton(): void {
    // The label's text is the only record of which level this is. Whoever fills it must write a
    // plain number, as other text would pass on NaN.
    liveScreen('LevelUI')?.touchLevel(Number(this.lbl.getComponent(Label)?.text));
  }
}

register('item_level', item_level);
