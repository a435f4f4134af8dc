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

/** The screens behind the tabs. The hall keeps each of them under its name. */
export const pages = {
  [menuEnum.Home]: GamesUINameEnum.UI_HOME,
  [menuEnum.Equip]: GamesUINameEnum.UI_EQUIP,
  [menuEnum.Shop]: GamesUINameEnum.UI_SHOP,
  [menuEnum.Bag]: GamesUINameEnum.UI_BACKPACK,
} as const;
