import { GameUnlockEnum } from 'client/Script/game/type/Enum';

/** Features that have no screens yet: they stay locked. Whoever builds a screen takes its feature off this list. */
export const unbuilt = new Set<string>([
  GameUnlockEnum.PKUI,
  GameUnlockEnum.FriendUI,
  GameUnlockEnum.HallTab5UI,
]);
