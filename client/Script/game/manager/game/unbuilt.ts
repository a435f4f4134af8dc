import { GameUnlockEnum } from 'client/Script/game/type/Enum';

/** Features that have no screens yet: they stay locked. Whoever builds one takes it off. */
export const unbuilt = new Set<string>([
  GameUnlockEnum.PKUI,
  GameUnlockEnum.FriendUI,
  GameUnlockEnum.HallTab5UI,
]);
