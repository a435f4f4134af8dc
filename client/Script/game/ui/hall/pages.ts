import { GamesUINameEnum } from 'client/Script/game/type/Enum';

/** Pages of the hall. */
export enum menuEnum {
  None = -1,
  Home = 0,
  Equip = 1,
  Shop = 2,
  Bag = 3,
  Friend = 4,
}

/** Where the hall keeps its pages, and what opens them. */
export const pages = {
  [menuEnum.Home]: ['HomeUI', GamesUINameEnum.UI_HOME],
  [menuEnum.Equip]: ['EquipUI', GamesUINameEnum.UI_EQUIP],
  [menuEnum.Shop]: ['ShopUI', GamesUINameEnum.UI_SHOP],
  [menuEnum.Bag]: ['BackpackUI', GamesUINameEnum.UI_BACKPACK],
} as const;
