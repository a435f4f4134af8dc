import type { EquipInfo } from 'client/Script/data/GameInfo';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';

/** Purchases since the last refresh. */
export interface Purchases {
  bought: number;
  free: number;
  videos: number;
}

export interface Order {
  code: string;
  /** Row of the recharge table "project". */
  project: number;
  paid: boolean;
}

/** All that is known about one player, as it is stored. Times are in seconds. */
export interface PlayerState {
  version: 1;
  id: number;
  /** Secrets: whoever knows one of them is this player. Empty where there is none. */
  touristId: string;
  openId: string;
  account?: { number: string; salt: string; hash: string };
  name: string;
  /** A text that the client keeps here. */
  clientData: string;
  /** When the counts of the day, week and month were last looked at. */
  refreshTime: number;

  /** The highest level passed. */
  level: number;
  /** The battle that was begun last. */
  battle: { level: number; time: number };
  idle: {
    /** Since when the chest fills. */
    since: number;
    quickClaims: number;
    /** Idle time that waits for the next draw of the chest's rare things. */
    untilDraw: number;
  };

  items: Record<number, number>;
  equips: EquipInfo[];
  /** The newest piece's own id. */
  lastSpecialId: number;
  planes: { planeId: number; star: number }[];
  flownPlane: number;
  /** What this version of the game doesn't know: kept for one that does. */
  unknown?: Pick<PlayerState, 'equips' | 'planes'>;

  missions: Record<number, { state: number; progress: number }>;
  /** Points of the daily chests opened today. */
  dailyChests: number[];
  goods: Record<number, Purchases>;
  /** Recharge products bought at least once: the first time they count double. */
  doubled: number[];
  boxes: Record<number, Purchases & { untilGuaranteed: number }>;
  orders: Order[];
  signIn: Message<'systemActivity.TotalDaySignInInfo'>;
  mails: Message<'email.EmailInfo'>[];
  lastMailId: number;
  likes: {
    /** By leaderboard. */
    today: Record<number, number>;
    /** By leaderboard and player. */
    given: Record<number, Record<number, number>>;
  };
}
