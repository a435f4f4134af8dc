import type { CountFrom, Deed, MissionType } from '../MissionExcel';

/**
 * Cells: an item list is "id=count;id=count", a weighted list "id=min_max=weight;…", an id list "1;2".
 * Names, titles and descriptions are text keys.
 */

/** A bundle gives each entry on its own chance out of 10000, one that is drawn by weight, or all of an item list. */
export enum AwardType {
  each = 1,
  one = 2,
  all = 3,
}

export interface AwardRow {
  type: AwardType;
  awards: string;
}

export enum ItemType {
  /** Money and materials. */
  goods = 1,
  plane = 2,
  shard = 3,
  equipment = 4,
  /** Raises the chance of a star. */
  booster = 5,
  /** Saves stars when a try fails. */
  keeper = 6,
  box = 7,
}

export interface ItemRow {
  quality: number;
  /** Bag tab; 3 holds plane shards. */
  tabType?: number;
  /** 1: the bag never lists it. */
  isExhibit?: number;
  useType?: number;
  type: ItemType;
  value?: number | string;
  /** The plane that a shard belongs to. */
  value2?: number;
  price?: string;
  jump?: number | string;
  /** Picture of a cell. */
  icon: string;
  /** Small picture beside a count. */
  res: string;
  name: string;
  desc: string;
}

export interface JumpRow {
  name: string;
  num: number;
  FunctionUnlockId?: number;
}

export interface UnlockRow {
  type: number;
  condition: number | string;
  param: number | string;
  floatWords: string;
}

export interface EquipRow {
  quality: number;
  /** The slot: 1 main gun, 2 armour, 3 wing man, 4 missile, 5 skill. */
  type: number;
  /** 1 levels, 2 stars, 3 both. */
  typeUp: number;
  emitterId?: string;
  gunId?: string | number;
  repeatToItemList: string;
  atk?: number;
  hp?: number;
  /** What a new piece may roll on top, in 1/10000 of `atk` or `hp`: "n=min_max=weight;…". */
  rangeAtk?: string;
  rangeHp?: string;
  lvUpTemp?: number;
  starUpTemp?: number;
  icon: string;
  name: string;
  desc: string;
  /** Prefab of a wing man. */
  res?: string;
  defaultEquip?: number;
  isNoWeaing?: number;
}

/** `power` and `hp` are in 1/10000 of the piece's `atk` and `hp`; the cost is that of reaching this level. */
export interface EquipLvUpRow {
  lvUpTemp: number;
  lv: number;
  power?: number;
  hp?: number;
  costList: string;
}

export interface EquipStarUpRow {
  starUpTemp: number;
  star: number;
  power: number;
  skillId?: number;
  costList: string;
  successProbability: number;
  probItemId: number;
  protectItemId: number;
  starLoss: number;
}

export interface PlayerPlaneRow {
  name: string;
  quality: number;
  atk: number;
  hp: number;
  mergeItemList: string;
  /** What a second copy turns into. */
  breakItemList: string;
  modelSkillCastTime: number;
  defaultPlane?: number;
  die_effect: string;
  model: string;
  die_sound: string;
  icon: string;
}

export interface PlaneStarUpRow {
  planeId: number;
  star: number;
  attributeId: number;
  num: number;
  costList: string;
}

export interface AttributeRow {
  /** 1 counts on the flown plane, 2 on every owned one. */
  addType: number;
  /** 1 an amount, 2 in 1/10000, 3 a skill. */
  numType: number;
  desc: string;
}

export interface MissionRow {
  type: MissionType;
  /** Chapter of a story mission. */
  mainId?: number;
  /** The mission whose claim shows this one; 0 none. */
  unlockId?: number;
  missionTypeId: Deed;
  countType: CountFrom;
  /** The chapter that a chest counts. */
  condition?: number;
  num: number;
  awardId: number;
  taskName: string;
  taskDesc: string;
}

export interface MissionTypeRow {
  typeId: number;
  jumpID?: number;
}

export interface ShopTypeRow {
  /** The tab. */
  shopType: number;
  shopName: string;
  /** 1 draw boxes, 2 paid with money, 3 gold, 4 daily deals. */
  subType?: number;
  subName: string;
  rank: number;
  /** 0 never, 1 daily, 2 weekly, 3 monthly. */
  refreshRule: number;
  res: string;
}

export interface ShopRow {
  shopTypeId: number;
  isEnable: number;
  rank: number;
  item?: string;
  cost?: string;
  freeNum?: number;
  adNum?: number;
  /** Purchases a period; 0 no limit. */
  limit: number;
  awardsId?: number;
  projectId?: number;
  icon?: string;
}

export interface BoxDrawRow {
  shopTypeId: number;
  title: string;
  guaranteed: number;
  guaranteedQuality: number;
  desc: string;
  normalAwardsId: number;
  guaranteedAwardsId: number;
  freeNum: number;
  adNum: number;
  costItemList: string;
  res: string;
}

export interface BoxProbDiscRow {
  boxId: number;
  quality: string;
  /** Percent. */
  prob: number;
  itemList: string;
}

export interface ProjectRow {
  rechargeId: number;
  payType: number;
  isDouble: number;
  awardId: number;
}

export interface RechargeRow {
  price: number;
  cents: number;
  iosRecharge: string;
  googleRecharge: string;
  xiaomiRecharge: string;
  overRecharge: string;
  /** In the currency of card payments. */
  cardPrice: number;
}

export interface SignTypeRow {
  name: string;
  /** 3 monthly, 4 after the seventh day. */
  refreshRule: number;
  countType: number;
}

export interface SignRewardRow {
  /** 1 total days, 2 the seven days. */
  typeId: number;
  signDay: number;
  awardsId: number;
}

export interface MailRow {
  type: number;
  /** Days. */
  time: number;
  title: string;
  from: string;
  desc: string;
}

export interface AdRow {
  google: string;
  ios: number;
}
