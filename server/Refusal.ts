/** Why a request is refused: codes that the client has texts for. */
export enum Status {
  /**
   * Also the answer to errors that aren't a `Refusal`: `whyNot` sends this code and puts the stack
   * in the log.
   */
  failed = -1000,
  notValid = -1001,
  unknownCommand = -1002,
  nothingThere = 2,
  notAllowed = 5,
  noAccount = 6,
  loginFailed = 7,
  busy = 14,
  mailboxFull = 16,
  levelLocked = 100,
  notEnoughItems = 200,
  notEnoughDiamonds = 201,
  noSuchItem = 203,
  notUsable = 205,
  nothingToClaim = 251,
  nameTooLong = 301,
  noLikesLeft = 304,
  noSuchEquipment = 504,
  equipmentWorn = 505,
  wornIsNoScrap = 507,
  noLevels = 508,
  highestLevel = 509,
  hangarFull = 510,
  noStars = 511,
  highestStar = 512,
  notWorn = 514,
  noSuchGoods = 700,
  soldOut = 701,
  wrongQuantity = 704,
  wrongPurchase = 705,
  noFreeLeft = 706,
  noVideosLeft = 707,
  noSuchMail = 800,
  noMailReward = 801,
  noSuchRanking = 850,
  noSuchPlayer = 900,
  noSuchPlane = 1001,
  planeHighestStar = 1002,
  planeNotOwned = 1003,
  planeFlown = 1004,
  planeOwned = 1005,
  levelCleared = 1101,
  allLevelsCleared = 1102,
  chestNotReady = 1104,
  noFreeClaims = 1105,
  noVideoClaims = 1106,
  noClaims = 1107,
  otherVersion = 1201,
  alreadyClaimed = 1202,
  conditionsNotMet = 1203,
}

/** Ends a request: nothing of it takes place, and the player reads why. */
export class Refusal extends Error {
  constructor(readonly status: number) {
    // Numeric enums map back to their names, so 14 gives "busy". A number without a name, which a
    // test's fault may carry, gives its digits, like "status 15".
    super(Status[status] ?? `status ${status}`);
  }
}

/**
 * Tests for truthiness, not for `true`: a missing action is refused, and so is a player id of 0.
 * After the call TypeScript treats the condition as fulfilled.
 */
export function ensure(condition: unknown, status: Status): asserts condition {
  if (!condition) throw new Refusal(status);
}
