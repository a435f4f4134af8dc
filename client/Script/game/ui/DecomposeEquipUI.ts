import { Label, type Node, register, Sprite, Toggle } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { showList } from 'client/Tool/GridList/showList';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { delequip_item } from 'client/Script/game/item/delequip_item';
import { playerRecord } from 'client/Script/game/manager/record';
import { say } from 'client/Script/game/util/say';
import { showPicture } from 'client/Script/game/util/showAsset';
import { askToDecompose } from './hangar/askToDecompose';
import { equipOrder } from './hangar/listOrder';
import { TemplateUI } from './TemplateUI';

export enum EquipQualityEnum {
  None = 0,
  grey = 1,
  blue = 2,
  violet = 3,
  orange = 4,
}

const qualities = [
  EquipQualityEnum.grey,
  EquipQualityEnum.blue,
  EquipQualityEnum.violet,
  EquipQualityEnum.orange,
];

/** Where something that the player gets back is shown. */
interface ReturnSlot {
  di: Node;
  res: Sprite;
  lbl: Label;
}

/** Takes pieces apart that nobody needs. They are chosen one by one, or all fresh ones of a quality at once. */
export class DecomposeEquipUI extends TemplateUI {
  override shows = ['playerEquipInfos'] as const;

  nowEquipList: EquipInfo[] = [];
  /** Ids of the chosen pieces, in the order of the choice. */
  choseList: number[] = [];
  /** Those that the player has tapped: they stay when a quality is left out again. */
  choseMyAddList: number[] = [];
  /** Qualities that are chosen as a whole. */
  useColorList: Record<number, boolean> = { 1: false, 2: false, 3: false, 4: false };
  /** What the player gets back, by item. */
  allres: Record<number, { count: number }> = {};
  resShowList: ReturnSlot[] = [];
  checkDecomposeOK = false;
  viewListView!: viewListView;

  override onLoad(): void {
    this.viewListView = this.at('all/sv_equip', viewListView);
    this.resShowList = [1, 2].map((i) => {
      const di = this.at(`all/img_black_di${i}`);
      return { di, res: di.at(`sp_res${i}`, Sprite), lbl: di.at(`lbl_res${i}`, Label) };
    });
  }

  override start(): void {
    this.reSetUI();
  }

  /** Begins anew, with nothing chosen. */
  reSetUI(): void {
    for (const quality of qualities) {
      this.useColorList[quality] = false;
      this.toggleOf(quality).checked = false;
    }
    this.choseList = [];
    this.choseMyAddList = [];
    this.countGetRes();
    this.initUI();
  }

  /** Once chosen pieces are gone, the choice begins anew. */
  override follow(): void {
    if (this.choseList.every((specialId) => AlgoMath.getEquipForSpecialId(specialId))) this.initUI();
    else this.reSetUI();
  }

  override initUI(): void {
    this.setEquipList(playerRecord().playerEquipInfos.equipInfo);
  }

  private toggleOf(quality: number): Toggle {
    return this.at(`all/layout/btn_color${quality}`, Toggle);
  }

  // --- the list ---

  setEquipList(list: readonly EquipInfo[] = []): void {
    this.nowEquipList = list.filter(({ dress }) => !dress);
    this.sortEquipList();
    showList(this.viewListView, this.nowEquipList.length);
  }

  sortEquipList(): void {
    this.nowEquipList.sort(equipOrder);
  }

  updateItem(_list: viewListView, index: number, cell: Node): void {
    const piece = this.nowEquipList[index];
    if (piece) cell.getComponent(delequip_item)?.refresh(piece, this.choseList.includes(piece.specialId));
  }

  // --- the choice ---

  /** Takes a piece into the choice or out of it. */
  choseItem(specialId: number): void {
    const isChosen = this.choseList.includes(specialId);
    const isOwnChoice = this.choseMyAddList.includes(specialId);
    if (isChosen) this.choseList = without(this.choseList, specialId);
    else this.choseList.push(specialId);
    if (isOwnChoice) this.choseMyAddList = without(this.choseMyAddList, specialId);
    else if (!isChosen) this.choseMyAddList.push(specialId);
    this.countGetRes();
  }

  /** All fresh pieces of a quality. The best are worth a question. */
  touchColor(_toggle: unknown, data: string): void {
    const quality = Number(data);
    const toggle = this.toggleOf(quality);
    if (quality !== EquipQualityEnum.orange || !toggle.checked) return this.touchColorOK(quality);
    askToDecompose((isSure) => {
      if (isSure) this.touchColorOK(quality);
      else toggle.checked = false;
    });
  }

  touchColorOK(quality: number): void {
    const isChosen = (this.useColorList[quality] = !this.useColorList[quality]);
    const isMeant = (piece: EquipInfo) => piece.quality === quality && piece.lv === 1 && piece.star === 1;
    // Other qualities stay as they are: the player may have left some of their pieces out.
    const own = (piece: EquipInfo) => (isMeant(piece) ? this.choseMyAddList : this.choseList);
    this.choseList = this.nowEquipList
      .filter((piece) => (isChosen && isMeant(piece)) || own(piece).includes(piece.specialId))
      .map(({ specialId }) => specialId);
    for (const cell of this.viewListView.itemVisibleList.values()) {
      const item = cell.getComponent(delequip_item);
      if (item?.EquipInfo) item.refresh(item.EquipInfo, this.choseList.includes(item.EquipInfo.specialId));
    }
    this.countGetRes();
  }

  // --- what comes of it ---

  countGetRes(): void {
    this.allres = {};
    for (const specialId of this.choseList) {
      const piece = AlgoMath.getEquipForSpecialId(specialId);
      for (const { id, num } of amountsOf(EquipExcel.equip[piece?.id ?? 0]?.repeatToItemList)) {
        (this.allres[id] ??= { count: 0 }).count += num;
      }
    }
    this.showReturns();
  }

  private showReturns(): void {
    const returns = Object.entries(this.allres);
    this.resShowList.forEach(({ di, res, lbl }, i) => {
      const [id, { count }] = returns[i] ?? ['', { count: 0 }];
      di.active = count > 0;
      di.x = returns.length === 1 ? 0 : i ? 150 : -150;
      lbl.text = count;
      showPicture(res, ItemExcel.item[id]?.res ?? '');
    });
  }

  touchDecompose(): void {
    if (!this.choseList.length) return say('tips_decomposeEquipSelect');
    void WskMgr.ins.sendEquipDecompose(this.choseList, this.checkDecomposeOK);
  }

  touchEnd(): void {
    this.touchClose();
  }
}

const without = (list: readonly number[], id: number): number[] => list.filter((other) => other !== id);

register('DecomposeEquipUI', DecomposeEquipUI);
