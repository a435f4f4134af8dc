/** All screens by their names. Whoever opens one or finds one knows what it is, and hands it what it reads. */
export interface Screens {
  ADUI: import('./ADUI').ADUI;
  BackpackUI: import('./BackpackUI').BackpackUI;
  BoxDrawUI: import('./BoxDrawUI').BoxDrawUI;
  DecomposeEquipUI: import('./DecomposeEquipUI').DecomposeEquipUI;
  DefeatUI: import('./DefeatUI').DefeatUI;
  EquipUI: import('./EquipUI').EquipUI;
  EquipUpUI: import('./EquipUpUI').EquipUpUI;
  GameUI: import('./GameUI').GameUI;
  GameUISchedule: import('./GameUISchedule').GameUISchedule;
  HelpUI: import('./HelpUI').HelpUI;
  HomeUI: import('./HomeUI').HomeUI;
  ItemUI: import('./ItemUI').ItemUI;
  LanguageUI: import('./LanguageUI').LanguageUI;
  LeaderboardUI: import('./LeaderboardUI').LeaderboardUI;
  LevelUI: import('./LevelUI').LevelUI;
  LoadingUI: import('./LoadingUI').LoadingUI;
  LoginChangeUI: import('./LoginChangeUI').LoginChangeUI;
  LoginTipsUI: import('./LoginTipsUI').LoginTipsUI;
  LoginUI: import('./LoginUI').LoginUI;
  MailInfoUI: import('./MailInfoUI').MailInfoUI;
  MailUI: import('./MailUI').MailUI;
  MainUI: import('./MainUI').MainUI;
  netUI: import('./netUI').netUI;
  NoHookAwardsUI: import('./NoHookAwardsUI').NoHookAwardsUI;
  PauseGameUI: import('./PauseGameUI').PauseGameUI;
  PayUI: import('./PayUI').PayUI;
  PlaneUpUI: import('./PlaneUpUI').PlaneUpUI;
  RecordUI: import('./RecordUI').RecordUI;
  RegisterUI: import('./RegisterUI').RegisterUI;
  RewardUI: import('./RewardUI').RewardUI;
  SelectServerUI: import('./SelectServerUI').SelectServerUI;
  SettingUI: import('./SettingUI').SettingUI;
  ShopBuyUI: import('./ShopBuyUI').ShopBuyUI;
  ShopDrawUI: import('./ShopDrawUI').ShopDrawUI;
  ShopUI: import('./ShopUI').ShopUI;
  SignInUI: import('./SignInUI').SignInUI;
  TaskUI: import('./TaskUI').TaskUI;
  TestLoginUI: import('./TestLoginUI').TestLoginUI;
  TestUI: import('./TestUI').TestUI;
  TipsUI: import('./TipsUI').TipsUI;
  UserPrivacyUI: import('./UserPrivacyUI').UserPrivacyUI;
  VictoryEndlessUI: import('./VictoryEndlessUI').VictoryEndlessUI;
  VictoryUI: import('./VictoryUI').VictoryUI;
  watingUI: import('./watingUI').watingUI;
}

export type ScreenOf<Name extends string> = `${Name}` extends keyof Screens
  ? Screens[`${Name}`]
  : import('./TemplateUI').TemplateUI;
