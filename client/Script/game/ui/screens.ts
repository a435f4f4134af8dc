/** All screens by their names. Whoever opens one or finds one knows what it is, and hands it what it reads. */
export interface Screens {
  // Battle
  LoadingUI: import('./LoadingUI').LoadingUI; // the doors that are shut while a battle loads
  GameUI: import('./GameUI').GameUI; // the battle: planes, health bars, skill buttons, the way to the boss
  GameUISchedule: import('./GameUISchedule').GameUISchedule; // the battle's clock and timers
  PauseGameUI: import('./PauseGameUI').PauseGameUI; // holds the battle and lets it go on
  HelpUI: import('./HelpUI').HelpUI; // offers to revive, for some seconds
  VictoryUI: import('./VictoryUI').VictoryUI; // a main level is won
  VictoryEndlessUI: import('./VictoryEndlessUI').VictoryEndlessUI; // an endless level is won
  DefeatUI: import('./DefeatUI').DefeatUI; // a level is lost: where to grow stronger

  // Hall
  MainUI: import('./MainUI').MainUI; // the bar of tabs
  HomeUI: import('./HomeUI').HomeUI; // the first page, with the idle chest (hall/IdleChest.ts)
  LevelUI: import('./LevelUI').LevelUI; // the map of levels, and what a tap on one does

  // Hangar
  EquipUI: import('./EquipUI').EquipUI; // what is worn (hangar/EquipPanel.ts), and planes (hangar/PlanePanel.ts)
  EquipUpUI: import('./EquipUpUI').EquipUpUI; // the workshop: levels and stars of a piece of equipment
  PlaneUpUI: import('./PlaneUpUI').PlaneUpUI; // stars of planes
  DecomposeEquipUI: import('./DecomposeEquipUI').DecomposeEquipUI; // dismantles equipment (one piece: delequip_item.ts)
  BackpackUI: import('./BackpackUI').BackpackUI; // the bag
  ItemUI: import('./ItemUI').ItemUI; // explains an item

  // Shop
  ShopUI: import('./ShopUI').ShopUI; // the shelves, and the boxes to draw from
  ShopBuyUI: import('./ShopBuyUI').ShopBuyUI; // asks how many
  ShopDrawUI: import('./ShopDrawUI').ShopDrawUI; // the chances of a box
  BoxDrawUI: import('./BoxDrawUI').BoxDrawUI; // opens a box
  RewardUI: import('./RewardUI').RewardUI; // what one got
  PayUI: import('./PayUI').PayUI; // asks for a card
  ADUI: import('./ADUI').ADUI; // stands in for a rewarded video

  // Each day
  TaskUI: import('./TaskUI').TaskUI; // missions, a file for each tab in missions/
  SignInUI: import('./SignInUI').SignInUI; // the check-in
  NoHookAwardsUI: import('./NoHookAwardsUI').NoHookAwardsUI; // what the idle chest holds
  MailUI: import('./MailUI').MailUI; // all mails
  MailInfoUI: import('./MailInfoUI').MailInfoUI; // one mail
  LeaderboardUI: import('./LeaderboardUI').LeaderboardUI; // the best pilots, and likes for the first three
  RecordUI: import('./RecordUI').RecordUI; // the flight log

  // Settings and login
  SettingUI: import('./SettingUI').SettingUI; // profile, sound, languages, links
  LanguageUI: import('./LanguageUI').LanguageUI; // a short list of languages on the first screen
  LoginUI: import('./LoginUI').LoginUI; // the first screen's server and start button
  RegisterUI: import('./RegisterUI').RegisterUI; // accounts with phone number and password
  SelectServerUI: import('./SelectServerUI').SelectServerUI; // the list of servers (what it holds: ServerMgr.ts)
  LoginChangeUI: import('./LoginChangeUI').LoginChangeUI; // goes on as another guest
  LoginTipsUI: import('./LoginTipsUI').LoginTipsUI; // the agreement
  UserPrivacyUI: import('./UserPrivacyUI').UserPrivacyUI; // asks for consent, once

  // Over all
  TipsUI: import('./TipsUI').TipsUI; // the message box (small messages that float up: tips/FloatingToast.ts)
  netUI: import('./netUI').netUI; // the connection is lost
  watingUI: import('./watingUI').watingUI; // the wait for an answer

  // Developers
  TestUI: import('./TestUI').TestUI; // their panel (commands and amounts: developer/commands.ts)
  TestLoginUI: import('./TestLoginUI').TestLoginUI; // their login
}

export type ScreenOf<Name extends string> = `${Name}` extends keyof Screens
  ? Screens[`${Name}`]
  : import('./TemplateUI').TemplateUI;
