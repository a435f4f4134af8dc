/** Events on the bus `GameEvent`. `guideHand_ok` travels on the engine's game-wide events instead. */
export enum GameEventEnum {
  Loading_init = '1',
  Loading_ok = '2',
  Agree_ok = '3',
  guideHand_ok = 'guideHandoK',
  fingerClose = 'fingerClose',
  revive = 'revive',
}

/** How the battle ended that the player comes back from. */
export enum backToHallEnum {
  none = 0,
  win = 1,
  lose = 2,
}

/** Buttons of a message box. */
export enum TipsEnum {
  OK = 1,
  OK_CANCEL = 2,
  OK_CANCEL_TIPS = 3,
}

/** Notices to the battle screen: all travel under the event name `GAMEUI`, with their kind first. */
export enum GameNoticeEnum {
  GAMEUI = 'GAMEUI',
  blood = '0',
  gameProgress = '1',
  gold = '2',
  bossWarning = '3',
  rocketWarning = '4',
}

/** State of the battle. */
export enum GamesEnum {
  none = 0,
  init = 1,
  ready = 2,
  runing = 3,
  overing = 4,
}

/** Layers of the screens: the draw order of a screen's node. */
export enum GamesUIFloorEnum {
  UIFLOOR_ZERO = 1,
  UIFLOOR_NORMAL = 2,
  UIFLOOR_ONE = 11,
  UIFLOOR_TWO = 12,
  UIFLOOR_THREE = 13,
  UIFLOOR_FOUR = 14,
  UIFLOOR_MASK = 15,
  UIFLOOR_TOP = 99,
}

/** Screens, by the name of their prefab. Those that aren't listed here are opened by that name itself. */
export enum GamesUINameEnum {
  UI_NONE = 'UI_NONE',
  UI_MAIN = 'MainUI',
  UI_SHOP = 'ShopUI',
  UI_EQUIP = 'EquipUI',
  UI_HOME = 'HomeUI',
  UI_BACKPACK = 'BackpackUI',
  UI_MAIL = 'MailUI',
  UI_TASK = 'TaskUI',
  UI_SETTING = 'SettingUI',
  UI_LEVEL = 'LevelUI',
  UI_NOHOOKAWARDS = 'NoHookAwardsUI',
  UI_BOXDRAW = 'BoxDrawUI',
  UI_LOADING = 'LoadingUI',
  UI_GAME = 'GameUI',
  UI_DEFEAT = 'DefeatUI',
  UI_ITEM = 'ItemUI',
  UI_MAILINFO = 'MailInfoUI',
  UI_SHOPBUY = 'ShopBuyUI',
  UI_SHOPDRAW = 'ShopDrawUI',
  UI_TIPS = 'TipsUI',
  UI_REWARD = 'RewardUI',
  UI_VICTORY = 'VictoryUI',
  UI_CHECK = 'SignInUI',
  UI_NAMECHANGE = 'NameChangeUI',
  UI_LEADERBOARDUI = 'LeaderboardUI',
  UI_NOTICE = 'NoticeUI',
}

/** Whether the player plays against the game server. */
export enum GameModeEnum {
  NONE = 'NONE',
  ONLINE = 'ONLINE',
  OFFLINE = 'OFFLINE',
}

/** Kind of battle: a numbered main level, or the endless mode. */
export enum FightModeEnum {
  MAIN = 'MAIN',
  ENDLESS = 'ENDLESS',
}

/** Names of sound clips. */
export enum AudioEnum {
  bgm = 'bgm_ui',
  sound_touch = 'sound_click',
}

/** Columns of the battle pickup table that take effect when the player picks one up. */
export enum GamesGoodsEnum {
  gold = 'starNum',
  skill = 'skill',
}

/** Timed buffs of a battle. */
export enum BuffTypeEnum {
  atk = 0,
  atkSpeed = 1,
  atkSpeed_sustain = 2,
  shield = 3,
  healing = 4,
}

export enum GameNetEnum {}
export enum GameState {}

/** Features that unlock: ids of the feature-unlock table. */
export enum GameUnlockEnum {
  EquipUI = '101',
  Equip_PlaneUI = '102',
  PKUI = '201',
  MainBox = '301',
  ItemUI = '401',
  MailUI = '501',
  ShopUI = '601',
  ShopUI_Fragment = '602',
  ShopUI_Arena = '603',
  TaskUI = '701',
  TaskStoryUI = '702',
  TaskDailyUI = '703',
  TaskAchieveUI = '704',
  FriendUI = '901',
  HallTab5UI = '1001',
  SignInUI = '1101',
  LeaderBoardUI = '1201',
}

/** Conditions of the feature-unlock table. Only `MainLevel` is ever unmet. */
export enum UnlockConditionEnum {
  MainLevel = '1',
  PlayerLevel = '2',
  MainTaskId = '3',
}

/** Equipment slots. An equipment's `type` is its slot. */
export enum EquipPostEnum {
  Weapon = 1,
  Shield = 2,
  Wingman = 3,
  Missile = 4,
  Skill = 5,
}

/** Who uses a skill. */
export enum UseSkillEnum {
  plane = 0,
  equip = 1,
  enemy = 2,
  eatItem = 3,
}

/** A new player's first steps, as the game server records them. */
export enum ClickRecordEnum {
  game_loading_start = 'game_loading_res', // its name on the server
  game_loading_fight = 'game_loading_fight',
  game_guide_arrival = 'game_guide_arrival',
  game_guide_move = 'game_guide_move',
  game_guide_finish = 'game_guide_finish',
}

/** Ways to bind an account. */
export enum bindAccountEnum {
  bind_account = '1',
  bind_faceBook = '2',
  bind_google = '3',
}

/** Asset bundles. */
export enum abBundleNameEnum {
  Prefab = 'YuZhiTi',
  Effect = 'TeXiao',
  EnemyAnimation = 'GameEnemyAnimations',
  Audio = 'Audio',
  Spine = 'GameSpine',
}
