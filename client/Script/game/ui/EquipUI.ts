import { Animation, Label, type Node, register, screen, Skeleton, Toggle } from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { skillTips } from 'client/Script/game/item/skillTips';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { AudioEnum, GameUnlockEnum } from 'client/Script/game/type/Enum';
import { toggleImg } from 'client/Script/game/util/toggleImg';
import { EquipTypeEnum, slotFrames } from './hangar/EquipPanel';
import { PlanePanel } from './hangar/PlanePanel';

export { EquipTypeEnum };

export enum EquipPanelEnum {
  EquipPanel = 0,
  PlanePanel = 1,
}

/** The clip that brings in each panel. */
const entries = ['equipUI_icon_equip', 'equipUI_icon_plane'];

/** What the clips bring in, besides the slots. */
const planeParts = [
  ...['info_quality', 'info_fight', 'info_atk', 'info_def', 'lbl_planeName', 'lbl_planeFight'],
  ...['lbl_planeATK', 'lbl_planeDEF', 'icon_fight', 'icon_atk', 'icon_def', 'btn_peiyang', 'lbl_quality'],
  'btn_skill',
];

/** The hangar: a page of the hall with two panels, one for the equipment and one for the planes. */
export class EquipUI extends PlanePanel {
  static ins: EquipUI;

  panelIndex = EquipPanelEnum.EquipPanel;
  maxWinHeight = 2085;
  /** Height of the lower part on the tallest screen. */
  baseHeight = 960;

  di: Node | null = null;
  sv_equip: Node | null = null;
  sv_plane: Node | null = null;
  tc: Node | null = null;
  btn_stop: Node | null = null;
  anition: Animation | null = null;

  override onLoad(): void {
    if (EquipUI.ins?.valid) return this.destroy();
    EquipUI.ins = this;
    this.di = this.f('top/img_yangcheng_di');
    this.equipPanel = this.f('top/equipPanel');
    this.planePanel = this.f('top/planePanel');
    this.sv_equip = this.f('top/equipPanel/sv_equip');
    this.sv_plane = this.f('top/planePanel/sv_plane');
    this.viewListView = this.fc('top/equipPanel/sv_equip', viewListView);
    this.viewListView2 = this.fc('top/planePanel/sv_plane', viewListView);
    this.lbl_power = this.fc('top/equipPanel/lbl_power', Label);
    this.PlayPlaneSp = this.fc('top/PlayPlaneSp', Skeleton);
    this.skillTipsFun = this.fc('top/skillTips', skillTips);
    this.tc = this.f('bottom/tc');
    this.tcmenu = this.f('bottom/tcmenu');
    this.btn_stop = this.f('bottom/btn_stop');
    this.anition = this.getComponent(Animation);
  }

  override onEnable(): void {
    screen.on('resize', this.fitHeight, this);
  }

  override onDisable(): void {
    screen.off('resize', undefined, this);
  }

  override start(): void {
    this.hideSkillTips();
    this.fitHeight();
    if (this.ui_data !== undefined) this.panelIndex = Number(this.ui_data);
    this.playEntry();
    this.initUI();
  }

  /** The lists take what a taller screen has more. */
  fitHeight(): void {
    const cut = this.maxWinHeight - screen.height;
    const height = this.baseHeight - cut;
    this.di!.height = height;
    resize(this.sv_equip!, height - 100, height - 181, cut / 2 - 1220);
    resize(this.sv_plane!, height - 100, height - 100, cut / 2 - 1290);
  }

  initUI(): void {
    this.updateUIUnlock();
    const isEquip = this.panelIndex === EquipPanelEnum.EquipPanel;
    this.equipPanel!.active = isEquip;
    this.planePanel!.active = !isEquip;
    this.clearNews();
    for (const part of [this.tcmenu, this.f('bottom/btn_disassemble')]) part!.active = isEquip;
    if (isEquip) this.showEquipPanel();
    else this.showPlanePanel();
  }

  /** Whoever looks has seen what was new. */
  private clearNews(): void {
    if (this.panelIndex === EquipPanelEnum.EquipPanel) DataMgr.ins.setNewEquip(false);
    else DataMgr.ins.setNewPlane(false);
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
    AudiosMgr.play(AudioEnum.sound_touch);
    this.panelIndex = panel;
    this.playEntry();
    this.tc!.children[panel].getComponent(Toggle)?.setChecked(true);
    this.checkOtherToggle();
    this.hideSkillTips();
    this.initUI();
  }

  checkOtherToggle(): void {
    for (const tab of this.tc!.children) tab.getComponent(toggleImg)?.show();
  }

  /** What the clip brings in waits for it nearly unseen. */
  private playEntry(): void {
    this.setAniPlayNodeActive(1);
    this.anition?.play(entries[this.panelIndex]);
  }

  setAniPlayNodeActive(opacity: number): void {
    for (const name of slotFrames) this.equipPanel!.find(name)!.opacity = opacity;
    for (const name of planeParts) {
      const part = this.part(name);
      if (part) part.opacity = opacity;
    }
  }

  updateUIUnlock(): void {
    this.btn_stop!.active = !GameMgr.ins.isUnlock(GameUnlockEnum.Equip_PlaneUI);
  }

  touchStop(): void {
    GameMgr.ins.showUnlockTips(GameUnlockEnum.Equip_PlaneUI);
  }

  touchClose(): void {
    AudiosMgr.play(AudioEnum.sound_touch);
    this.closeUI();
  }

  touchEnd(): void {
    this.closeUI();
  }
}

function resize(list: Node, height: number, viewHeight: number, y: number): void {
  list.height = Math.floor(height);
  list.y = y;
  list.find('view')!.height = viewHeight;
}

register('EquipUI', EquipUI);
