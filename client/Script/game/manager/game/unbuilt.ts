import { GameUnlockEnum } from 'client/Script/game/type/Enum';

/** Features that have no screens yet: they stay locked. Whoever builds one takes it off. */
export const unbuilt = new Set<string>([
  GameUnlockEnum.EquipUI,
  GameUnlockEnum.Equip_PlaneUI,
  GameUnlockEnum.PKUI,
  GameUnlockEnum.MainBox,
  GameUnlockEnum.ItemUI,
  GameUnlockEnum.MailUI,
  GameUnlockEnum.ShopUI,
  GameUnlockEnum.ShopUI_Fragment,
  GameUnlockEnum.ShopUI_Arena,
  GameUnlockEnum.TaskUI,
  GameUnlockEnum.TaskStoryUI,
  GameUnlockEnum.TaskDailyUI,
  GameUnlockEnum.TaskAchieveUI,
  GameUnlockEnum.FriendUI,
  GameUnlockEnum.HallTab5UI,
  GameUnlockEnum.SignInUI,
  GameUnlockEnum.LeaderBoardUI,
]);
