import { abBundleNameEnum, bindAccountEnum, GameUnlockEnum } from 'client/Script/game/type/Enum';
import type { ResPackage } from './ResPackage';

/** What the client runs on, as the servers know it: their "channel". */
export enum GamePlatform {
  ANDROID_GOOGLE = 1,
  APPLE = 2,
  ANDROID_ATEST = 3,
  ANDROID_H5PAY = 4,
  WEB = 99,
  WEB_H5 = WEB,
}

/** Where purchases are paid. */
export enum PayPlatform {
  ANDROID_GOOGLE = 1,
  APPLE = 2,
  ANDROID_XIAOMI = 3,
  ANDROID_H5PAY = 4,
  WEB = 99,
  WEB_H5 = WEB,
}

/** Taken from the build's environment, as VITE_ and the name, if it is set there. */
export const setting = (name: string, standard: string): string =>
  (import.meta as { env?: Record<string, string | undefined> }).env?.[`VITE_${name}`] ?? standard;

/** Settings of this edition of the game. */
export class GameConfig {
  static readonly platform = GamePlatform;
  static readonly payPlatform = PayPlatform;
  static readonly platformType = GamePlatform.ANDROID_H5PAY;

  // Keys in the device's storage.
  static readonly privacyKey = 'corvane_privacy';
  static readonly serverIdKey = 'corvane_server_id';
  static readonly serverUrlKey = 'corvane_server_line';
  static readonly lineUrlKey = 'corvane_line_url';
  static readonly iosLoginKey = 'corvane_ios_login';
  /** A won level that the server has yet to confirm. */
  static readonly passKey = 'corvane_pass';
  /** Stands behind the player's id. */
  static readonly orderKeySuffix = '_orders';

  // Card payment.
  static readonly payAppId = 'corvane-strike';
  static readonly coinCode = 'BRL';
  static readonly bankCode = 'BRL002';
  static readonly notifyUrl = 'http://localhost:4180/pay/notify';
  static readonly paySendUrl = 'http://localhost:4180/pay';
  static readonly payProductId = 'com_qorv_flight_v1_6_1';

  /** Ways to bind an account that the settings offer; `name` is a text key. */
  static readonly bindInfoList = [{ name: 'titleRegUI_phoneNumber', id: bindAccountEnum.bind_account }];
  /** Who plays after a tap on the Facebook button, where that is offered. */
  static readonly faceBookOpenId = setting('FACEBOOK_OPEN_ID', '');

  // Pass phrases. A save opens with the one that it was written with; the lines of `CommonRes` are enciphered
  // with theirs.
  static readonly savePassPhrase = setting('SAVE_PASS_PHRASE', 'corvane-strike-save');
  static readonly linePassPhrase = setting('LINE_PASS_PHRASE', 'gate-7Kx2q');
  static readonly testLinePassPhrase = setting('TEST_LINE_PASS_PHRASE', 'line-R4mT9w');
}

/** Loaded first: what shows while the rest loads. */
export const resPkg_screenLogo: ResPackage = {
  GameLogo: { assetType: 'prefab', urls: ['screenLogo'] },
  YuZhiTi: { assetType: 'prefab', urls: ['LoadingScene', 'UI/TipsUI'] },
  TeXiao: { assetType: 'prefab', urls: ['interface_click'] },
  Audio: { assetType: 'sound', urls: ['sound_click'] },
  GamePictures: {
    assetType: 'picture',
    urls: ['green', 'red', 'gray'].map((color) => `img_Server-Selection_${color}`),
  },
};

const item = (name: string) => `item/${name}`;
const screens = [
  ...['MainUI', 'HomeUI', 'LevelUI', 'RewardUI', 'LoadingUI', 'GameUI', 'VictoryUI', 'VictoryEndlessUI'],
  ...['DefeatUI', 'PauseGameUI', 'HelpUI', 'ADUI'],
  ...['EquipUI', 'EquipUpUI', 'DecomposeEquipUI', 'PlaneUpUI', 'BackpackUI', 'ItemUI'],
  ...['ShopUI', 'ShopBuyUI', 'ShopDrawUI', 'BoxDrawUI', 'NoHookAwardsUI', 'PayUI'],
  ...['TaskUI', 'SignInUI', 'MailUI', 'MailInfoUI', 'LeaderboardUI', 'RecordUI'],
  ...['SettingUI', 'LanguageUI', 'TestUI'],
];

const hangarEffects = [
  ...['equipUI_fly', 'equipUI_arrive', 'equipUI_fuse', 'sound_plane_upStar', 'equipUpUi_leverUp'],
  ...['equipUpUi_starUp', 'equipUpUi_starDown', 'equipUpUi_starLevelUp', 'equipUpUI_Light'],
  'equipUpUI_LightFail',
];

/** Loaded after login: the hall, and what every battle has. */
export const resPkg: ResPackage = {
  Audio: {
    assetType: 'sound',
    urls: [
      'bgm_ui',
      'sound_awards',
      'sound_victory',
      'sound_fail',
      'sound_fight_exit',
      'sound_BoxDrawUI_open',
      'sound_equip_apparel',
      'sound_plane_upStar',
    ],
  },
  YuZhiTi: {
    assetType: 'prefab',
    urls: [
      ...screens.map((name) => `UI/${name}`),
      ...['item/item_item', 'item/item_level', 'item/link'],
      ...['item/item_task', 'item/item_sign', 'item/mail_item2', 'item/mail_item', 'item/leader_item'],
      ...['equip_item', 'delequip_item', 'plane_item', 'planeUp_Item', 'jump_item'].map(item),
      ...['item/daily_item', 'item/story_item', 'item/achieve_item'],
      ...['shop_menu', 'shopDrawShow_item', 'draw_menu', 'shop_item_101_1', 'shop_item_101_2'].map(item),
      ...['shop_item_102', 'shop_item_103', 'shop_item_104', 'shop_item_201', 'shop_item_301'].map(item),
      ...['item/item_bind', 'item/item_language'],
      ...['bg/gameGBHome', 'bg/gameGBLevel', 'player/Player', 'GameFinger'],
    ],
  },
  GameSpine: { assetType: 'skeleton', urls: [] },
  TeXiao: {
    assetType: 'prefab',
    urls: ['rewardUI_Item_Light', 'thumbs_up', 'skill_ready', 'coin_arrives', ...hangarEffects],
  },
  GamePictures: { assetType: 'picture', urls: [] },
};

/** What a new player sees of `resPkg` at once: the way into the first battle, and its screen. */
export const firstPkg: ResPackage = {
  YuZhiTi: { assetType: 'prefab', urls: ['UI/LoadingUI', 'UI/GameUI', 'player/Player', 'GameFinger'] },
};

/** What their skill blows up, once it is paid for. */
export const skillPkg: ResPackage = { TeXiao: { assetType: 'prefab', urls: ['plane_die_effect'] } };

/** What they see next: the reward, and the first page of the hall. */
export const homePkg: ResPackage = {
  YuZhiTi: {
    assetType: 'prefab',
    urls: ['UI/VictoryUI', 'item/item_item', 'UI/MainUI', 'UI/HomeUI', 'bg/gameGBHome'],
  },
};

/** The bundles of prefabs, models and effects, without any of their assets. Nothing reads it yet. */
export const preloadPkgList = [
  { name: abBundleNameEnum.Prefab, type: 'prefab', urls: [] },
  { name: abBundleNameEnum.Spine, type: 'skeleton', urls: [] },
  { name: abBundleNameEnum.Effect, type: 'prefab', urls: [] },
] as const;

/** Ids of the feature-unlock table by feature. Nothing reads it yet. */
export const functionIdMap = {
  Equipment: GameUnlockEnum.EquipUI,
  Arena: GameUnlockEnum.PKUI,
  Chest: GameUnlockEnum.MainBox,
  Backpack: GameUnlockEnum.ItemUI,
  Mail: GameUnlockEnum.MailUI,
  Shop: GameUnlockEnum.ShopUI,
  Quests: GameUnlockEnum.TaskUI,
  MainQuests: GameUnlockEnum.TaskStoryUI,
  DailyQuests: GameUnlockEnum.TaskDailyUI,
  Achievements: GameUnlockEnum.TaskAchieveUI,
  Friends: GameUnlockEnum.FriendUI,
} as const;
