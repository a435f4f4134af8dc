/*
 * Draws the worn equipment in its slots and the rest in a filtered, sorted list, and flies lights
 * into a slot. show reads the player's record and feeds both halves: setEquipList builds
 * nowEquipList, from which updateItem fills the cells, and setAllEquipped draws the slots and the
 * power figures. Taps open a worn piece in EquipUpUI or change selectEquipType, which rebuilds the
 * list. Lights in flight stay in flyNode until they land or closeEff returns them to the pool.
 */
import {
  Component,
  Label,
  type Node,
  register,
  type Skeleton,
  Sprite,
  stopTweens,
  Toggle,
  tween,
} from 'engine';
import { getBezierArr } from 'client/Tool/define/geometry';
import { randomNumber } from 'client/Tool/dice';
import { showList } from 'client/Tool/GridList/showList';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { EquipInfo, EquipWearIds } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { type EquipLook, showEquip, writeFigure } from 'client/Script/game/item/equipLook';
import type { equip_item } from 'client/Script/game/item/equip_item';
import { showGlow } from 'client/Script/game/item/showGlow';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { click } from 'client/Script/game/util/click';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { setPicture, showPlane } from 'client/Script/game/util/showAsset';
import { equipOrder } from './listOrder';

/** What the list of equipment shows. The other types are the slots' numbers. */
export enum EquipTypeEnum {
  /**
   * Stands for no slot: setEquipList reads it as no filter, and touchEquipInfo turns negative
   * numbers away.
   */
  All = -1,
  Weapon = 0,
  Shield = 1,
  Wingman = 2,
  Missile = 3,
  Skill = 4,
}

/** Frames of a slot: the wing men have two. */
const framesOf = (slot: number): string[] =>
  slot === 3 ? ['icon_frame3_1', 'icon_frame3_2'] : [`icon_frame${slot}`];

/**
 * Seconds that a light needs to reach its slot.
 */
const flight = 0.5;

/** What the player wears, and a list of what he doesn't. */
export class EquipPanel extends Component {
  /** Pictures of empty slots, from the first one on, and of their frame. */
  equip_defIcon: string[] = [];
  equip_defbg = '';

  /**
   * Outlives a call of show, so the list comes back with the filter chosen last.
   */
  selectEquipType: number = EquipTypeEnum.All;
  nowEquipList: EquipInfo[] = [];
  /** Lights on their way into a slot. */
  flyNode: (Node | null)[] = [];

  /** What the equipment is worth, what the plane adds, and the player's power: both together. */
  lbl_power!: Label;
  lbl_plane!: Label;
  lbl_total!: Label;
  /** The filters of the list. */
  tcmenu!: Node;
  viewListView!: viewListView;
  PlayPlaneSp!: Skeleton;

  /**
   * Read from the record at each use, so that no old list of pieces is kept here.
   */
  protected get equips() {
    return playerRecord().playerEquipInfos;
  }

  show(): void {
    this.setEquipList(this.equips.equipInfo);
    this.setAllEquipped(this.equips.equipWearIds);
    showPlane(this.PlayPlaneSp, AlgoMath.getDrivePlaneId());
  }

  // --- the list ---

  setEquipList(list: readonly EquipInfo[]): void {
    const { selectEquipType: type } = this;
    const isListed = (piece: EquipInfo) => type === EquipTypeEnum.All || piece.type === type;
    // filter makes a new array. The sorting that follows therefore leaves the order of the
    // player's record alone.
    this.nowEquipList = list.filter((piece) => !piece.dress && isListed(piece));
    this.sortEquipList();
    showList(this.viewListView, this.nowEquipList.length);
  }

  sortEquipList(): void {
    this.nowEquipList.sort(equipOrder);
  }

  /**
   * Fills one cell by its place in nowEquipList; an index beyond the list leaves the cell as it
   * is.
   */
  updateItem(_list: viewListView, index: number, cell: Node): void {
    const piece = this.nowEquipList[index];
    if (piece) cell.getComponent<equip_item>('equip_item')?.refresh(piece);
  }

  // --- the slots ---

  setAllEquipped(worn: readonly EquipWearIds[]): void {
    // Slots without an entry aren't redrawn. A slot that has become empty needs an entry without
    // specialId to be cleared.
    for (const entry of worn) this.setEquipped(entry.post, entry);
    this.lbl_power.text = `F${AlgoMath.getAllEquipPower(worn)}`;
    const plane = AlgoMath.getDrivePlaneId();
    const name = i18nMgr.t(PlayerPlaneExcel.plane[plane]?.name);
    this.lbl_plane.text = `${name} +${AlgoMath.getPlanePower(plane)}`;
    this.lbl_total.text = AlgoMath.getPower();
  }

  setEquipped(slot: number, { specialId }: EquipWearIds): void {
    // A piece that can't be found by its specialId is treated like none: the slot is drawn faint
    // and empty.
    const piece = specialId ? AlgoMath.getEquipForSpecialId(specialId) : undefined;
    for (const name of framesOf(slot)) {
      const look = this.lookOf(name);
      look.icon.node.opacity = piece ? 255 : 90;
      if (piece) showEquip(look, piece);
      else this.showEmpty(look, slot);
    }
  }

  private showEmpty(look: EquipLook, slot: number): void {
    setPicture(look.bg, this.equip_defbg);
    // Slots count from 1 here and pictures from 0: slot 2 takes equip_defIcon[1].
    setPicture(look.icon, this.equip_defIcon[slot - 1]);
    // The frame may have shown a piece before, so its star, level and glow must be cleared too.
    for (const label of [look.lbl_star, look.lbl_lv]) writeFigure(label, '');
    showGlow(look.effect_item, undefined);
  }

  private lookOf(name: string): EquipLook {
    const frame = this.node.at(name);
    return {
      bg: frame.at('bg', Sprite),
      icon: frame.at('img_equipIcon', Sprite),
      lbl_star: frame.at('lbl_star', Label),
      lbl_lv: frame.at('corner/lbl_lv', Label),
      effect_item: [1, 2, 3, 4, 5].map((i) => frame.at(`effect_item_${i}`, Sprite)),
    };
  }

  // --- taps ---

  /** A tap on a slot: opens the piece in it, or lists what would fit. */
  touchEquipInfo(event: unknown, data: string): void {
    const slot = Number(data);
    // Written this way round, the test also stops NaN, which slot < 0 would let through.
    if (!(slot >= 0)) return;
    // An entry without specialId is an empty slot, and the tap then filters the list instead.
    const worn = this.equips.equipWearIds.find(({ post, specialId }) => post === slot && specialId);
    if (!worn) return this.touchEquip(event, data);
    click();
    UIMgr.SubUI('EquipUpUI', { data: worn.specialId, opener: this });
  }

  touchEquip(_event: unknown, data: string): void {
    click();
    const type = Number(data);
    if (type === this.selectEquipType) return;
    // Set before the toggle changes: should that call this method again, the type is already equal
    // and it returns at once.
    this.selectEquipType = type;
    this.setEquipList(this.equips.equipInfo);
    // The filters stand in the order of the type numbers. For All, children[-1] is undefined and
    // no toggle is set.
    this.tcmenu.children[type]?.getComponent(Toggle)?.setChecked(true);
  }

  // --- a new piece flies into its slot ---

  /** Over everything on the screen. */
  playEquipFlyEffect(slot: string, screen: Node): void {
    const button = liveScreen('EquipUpUI')?.btn_equip;
    if (!button) return;
    framesOf(Number(slot)).forEach((name, i) => {
      // Both ends are converted to the space of the screen, since the light is played there and
      // not in this panel.
      const start = screen.toLocal(button.worldPosition);
      const target = screen.toLocal(this.node.at(name).worldPosition);
      const light = ResUtil.playEffect('equipUI_fly', screen, false, start);
      if (!light) return;
      this.flyNode[i] = light;
      // The two draws vary the path: 500 and 100, for example, give 100 and -200.
      const way = getBezierArr(start, target, randomNumber(0, 800) - 400, randomNumber(0, 300) - 300);
      tween(light)
        .bezier(flight, ...way)
        .call(() => {
          ResUtil.playEffect('equipUI_arrive', screen, true, target);
          PoolMgr.put(light);
          this.flyNode[i] = null;
        })
        .start();
    });
  }

  closeEff(): void {
    // Tweens are stopped first, or the landing step would put a light into the pool a second time.
    // Landed lights are null here and are skipped.
    for (const light of this.flyNode) {
      if (!light?.valid) continue;
      stopTweens(light);
      PoolMgr.put(light);
    }
    this.flyNode = [];
  }
}

register('EquipPanel', EquipPanel);
