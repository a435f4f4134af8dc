// Numbers that client and server write to each other.

/** How something is paid, as the server knows it. */
export enum ShopBuyType {
  free = 1,
  /** By watching a video. */
  ad = 2,
  buy = 3,
}

/** What the player claims from the squadron: all that the idle chest holds, or a quick claim of the day. */
export enum IdleClaim {
  chest = 1,
  quick = 2,
}

/** What a piece of equipment is to do. */
export enum Wear {
  putOn = 1,
  takeOff = 2,
}

/** What items are used for. */
export enum ItemUse {
  revive = 1,
}

/** How it went to give a guest an account. */
export enum Binding {
  done = 0,
  bindError = 1,
  accountError = 2,
  /** Somebody has it already. */
  accountMissError = 3,
  passwordError = 4,
  faceBookBindError = 5,
}

/** What a leaderboard compares. */
export enum RankType {
  power = 1,
  level = 2,
}
