/*
 * Shows one of two panels at a time and switches between them by tabs. panelIndex is the shared
 * state: it picks the entry clip, the panel that initUI activates and fills, and the news flag
 * that is cleared. Both start and turnTo therefore set it first, then play the clip, then call
 * initUI. Apart from that, the list heights follow the screen, and effects and plane selection are
 * handed on to the panels.
 */
import { Animation, type Node, register, screen, Toggle } from 'engine';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { isUnlock, showUnlockTips } from 'client/Script/game/manager/game/unlocks';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { toggleImg } from 'client/Script/game/util/toggleImg';
import { EquipPanel } from './hangar/EquipPanel';
import { PlanePanel } from './hangar/PlanePanel';
import { TemplateUI } from './TemplateUI';

/**
 * The values double as indexes into the entry clips and into the children of the tab bar, so a
 * change of order here has to be made in both of those too.
 */
export enum EquipPanelEnum {
  EquipPanel = 0,
  PlanePanel = 1,
}

/** The clip that brings in each panel. */
const entries = ['equipUI_icon_equip', 'equipUI_icon_plane'];

/** The hangar: a page of the hall with two panels, one for the equipment and one for the planes. */
export class EquipUI extends TemplateUI {
  static ins: EquipUI;

  /**
   * Only narrows the type: without "declare", a class field could be set to undefined after the
   * base constructor has run.
   */
  declare ui_data?: EquipPanelEnum;
  override shows = ['itemPackage', 'playerEquipInfos', 'planeInfos'] as const;

  panelIndex = EquipPanelEnum.EquipPanel;
  maxWinHeight = 2085;
  /** Height of the lower part on the tallest screen. */
  baseHeight = 960;

  equipPanel!: EquipPanel;
  planePanel!: PlanePanel;
  di!: Node;
  /** The tabs of the panels. */
  tc!: Node;
  btn_stop!: Node;
  anition!: Animation;

  override onLoad(): void {
    this.di = this.at('top/img_yangcheng_di');
    this.equipPanel = this.at('top/equipPanel', EquipPanel);
    this.planePanel = this.at('top/planePanel', PlanePanel);
    this.tc = this.at('bottom/tc');
    this.btn_stop = this.at('bottom/btn_stop');
    this.anition = this.getComponent(Animation)!;
  }

  override onEnable(): void {
    screen.on('resize', this.fitHeight, this);
  }

  override onDisable(): void {
    screen.off('resize', undefined, this);
  }

  override beforeCloseUI(): void {
    this.equipPanel.closeEff();
  }

  override start(): void {
    this.planePanel.hideSkillTips();
    this.fitHeight();
    // The opener may ask for a panel; otherwise the current one stays. Panel 0 is a valid wish,
    // hence ?? and not ||. This has to come before playEntry, which picks its clip by the index.
    this.panelIndex = this.ui_data ?? this.panelIndex;
    this.playEntry();
    this.initUI();
  }

  /** The lists take what a taller screen has more. */
  fitHeight(): void {
    // What the screen lacks of the full height is cut from the lists. At 1685 the cut is 400 and
    // the height 560: both lists get 460, their views 379 and 460, and they sit at -1020 and
    // -1090. A screen above 2085 makes the cut negative, so the lists grow.
    const cut = this.maxWinHeight - screen.height;
    const height = this.baseHeight - cut;
    this.di.height = height;
    resize(this.at('top/equipPanel/sv_equip'), height - 100, height - 181, cut / 2 - 1220);
    resize(this.at('top/planePanel/sv_plane'), height - 100, height - 100, cut / 2 - 1290);
  }

  override initUI(): void {
    this.updateUIUnlock();
    const isEquip = this.panelIndex === EquipPanelEnum.EquipPanel;
    this.equipPanel.node.active = isEquip;
    this.planePanel.node.active = !isEquip;
    this.clearNews();
    for (const name of ['tcmenu', 'btn_disassemble']) this.at(`bottom/${name}`).active = isEquip;
    (isEquip ? this.equipPanel : this.planePanel).show();
  }

  /** Whoever looks has seen what was new. */
  private clearNews(): void {
    if (this.panelIndex === EquipPanelEnum.EquipPanel) DataMgr.ins.setNewEquip(false);
    else DataMgr.ins.setNewPlane(false);
    // Comes after the flag is cleared, so that the dot is worked out anew without it.
    RedDotMgr.ins.reFashPathRedDotIsShow(RedPathEnum.Root_Equip);
  }

  // --- the two tabs ---

  touchTapEqiuip(): void {
    this.turnTo(EquipPanelEnum.EquipPanel);
  }

  touchTapPlane(): void {
    this.turnTo(EquipPanelEnum.PlanePanel);
  }

  private turnTo(panel: EquipPanelEnum): void {
    click();
    this.panelIndex = panel;
    this.playEntry();
    // Sets the tab from code as well, so that it agrees with panelIndex however the switch was
    // called.
    this.tc.children[panel].getComponent(Toggle)?.setChecked(true);
    this.checkOtherToggle();
    this.planePanel.hideSkillTips();
    this.initUI();
  }

  checkOtherToggle(): void {
    for (const tab of this.tc.children) tab.getComponent(toggleImg)?.show();
  }

  /** Until the clip brings them in, the parts can hardly be seen. */
  private playEntry(): void {
    this.setAniPlayNodeActive(1);
    this.anition.play(entries[this.panelIndex]);
  }

  setAniPlayNodeActive(opacity: number): void {
    // Takes the nodes of all clips, not just of the one about to play, so parts that only the
    // other clip moves are dimmed too. Each track's path must lead to a node below this one.
    const tracks = this.anition.clips.flatMap((clip) => clip.tracks);
    for (const { path } of tracks) this.at(path).opacity = opacity;
  }

  updateUIUnlock(): void {
    // The button is there only while the planes are locked; a touch on it tells how to unlock
    // them.
    this.btn_stop.active = !isUnlock(GameUnlockEnum.Equip_PlaneUI);
  }

  // --- what answers show ---

  playEquipFlyEffect(slot: string): void {
    this.equipPanel.playEquipFlyEffect(slot, this.node);
  }

  setSelectPlaneDrive(): void {
    this.planePanel.setSelectPlaneDrive();
  }

  playPlaneConflateEffect(): void {
    ResUtil.playEffectOver('equipUI_fuse', this.node, this.at('top/planePanel/btn_fuse'));
  }

  // --- taps ---

  touchDelete(): void {
    click();
    UIMgr.SubSubUI('DecomposeEquipUI', { opener: this });
  }

  touchStop(): void {
    showUnlockTips(GameUnlockEnum.Equip_PlaneUI);
  }

  touchEnd(): void {
    this.closeUI();
  }
}

function resize(list: Node, height: number, viewHeight: number, y: number): void {
  list.height = Math.floor(height);
  list.y = y;
  list.at('view').height = viewHeight;
}

register('EquipUI', EquipUI);
