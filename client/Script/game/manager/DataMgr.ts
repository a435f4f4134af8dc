import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import type { ResPackage } from 'client/Script/data/ResPackage';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf } from 'client/Script/data/Table';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import type { EquipLvUpRow, PlaneStarUpRow } from 'client/Script/data/economy/rows';
import { type Groups, growth, type StarRow } from 'client/Script/formulas/growth';
import { playerRecord } from 'client/Script/game/manager/record';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { battle } from 'client/Script/game/war/Battle';
import { type Flag, ServerData, type ServerFlags } from './data/ServerData';
import { levelPackage } from './data/LevelPackage';
import { isNewerSave, loadSave, storeSave } from './data/localSave';
import { saveData } from './data/saveData';
import { groupByLevel, type LevelRows } from './data/spawnRows';
import { FingerMgr } from './FingerMgr';
import { GameEvent } from './GameEvent';

/** What the client itself remembers about the player, and what it has prepared from the tables. */
export class DataMgr {
  private static made: DataMgr | null = null;

  static get ins(): DataMgr {
    return (this.made ??= new DataMgr());
  }

  /** A platform account that has signed in. */
  useInfo: { id: string; personPhoto: string } | null = null;
  /** The sign-in screen has opened once by itself. */
  isOpenedSignInUI = false;

  /** Equipment by template and level, or star; planes by id and star. */
  equipLvUpinfo: Groups<EquipLvUpRow> = {};
  equipStartUpinfo: Groups<StarRow> = {};
  playerPlaneStartUpinfo: Groups<PlaneStarUpRow> = {};
  /** Skill powers as the screens show them. */
  mySkillInfoPower: Record<string, number | undefined> = {};
  /** Spawn rows by level. */
  levelinfo: LevelRows = {};
  levelendlessinfo: LevelRows = {};

  private lastLevel = 0;
  private tipsDecomposeEquip = false;
  private save: saveData | null = null;
  private readonly server = new ServerData();

  private constructor() {
    GameEvent.on(GameEvent.EVENT_INTOGAME, (reply: unknown) => reply && this.server.entered());
  }

  // --- the save on this device: each setter writes it as a whole ---

  get sd(): saveData {
    if (!this.save) this.loadLocalData();
    return this.save!;
  }
  set sd(save: saveData) {
    this.save = save;
  }

  loadLocalData(): void {
    this.save = loadSave();
    this.loadDataOk();
  }

  /** Nothing for this game to do: the save has been loaded. */
  loadDataOk(): void {}

  saveData(): void {
    storeSave(this.sd);
  }

  resetLocalData(): void {
    this.change(new saveData());
  }

  private change(fields: Partial<saveData>): void {
    this.followTabs();
    Object.assign(this.sd, fields);
    this.saveData();
  }

  /** Another tab may have logged in since: who plays on this device is what the storage says. */
  private followTabs(): void {
    const { level } = this.sd;
    if (!isNewerSave()) return;
    this.loadLocalData();
    this.sd.level = level;
  }

  getGold = (): number => this.sd.gold;
  setGold = (gold = 0): void => this.change({ gold });
  addGold = (gold = 0): void => this.change({ gold: this.sd.gold + gold });
  clearGold = (): void => this.change({ gold: 0 });

  /** The main level to play next; beyond the last one after that is passed. */
  getLevel = (): number => this.sd.level;
  setLevel = (level = 1): void => this.change({ level });

  getTouristAccount(): string | null {
    this.followTabs();
    return this.sd.touristAccount;
  }
  setTouristAccount = (touristAccount: string | null): void => this.change({ touristAccount });

  getOpenIDAccount(): string | null {
    this.followTabs();
    return this.sd.openID;
  }
  setOpenIDAccount = (openID: string | null): void => this.change({ openID });

  getAgreement = (): boolean => this.sd.agreement;
  setAgreement = (agreement: boolean): void => this.change({ agreement });

  /** Whether pieces of high quality are taken apart without a question, until the next login. */
  getTipsDecomposeEquip = (): boolean => this.tipsDecomposeEquip;
  setTipsDecomposeEquip(flag = false): void {
    this.tipsDecomposeEquip = flag;
  }

  // --- the flags that the server keeps ---

  get serverData(): ServerFlags {
    return this.server.record;
  }
  set serverData(flags: ServerFlags | null) {
    this.server.record = flags;
  }

  newSeverSaveData = (): void => this.clearServerData();
  loadServerData = (): void => this.server.load();
  sendData = (): void => this.server.send();
  resetServerData = (): void => this.server.reset();
  clearServerData(): void {
    this.server.record = null;
  }

  /** Whether the beginner guide is over. */
  checkGuideOver = (): boolean => this.flag('isGuide');
  setGuideOver = (flag = false): void => this.server.set('isGuide', flag);

  /** Whether a finger hint is done. */
  checkotherGuideOver = (name: string): boolean => this.serverData.otherGuide[name] === true;
  setOtherGuideOver(name: string, done = false, send = true): void {
    if (!this.server.setGuide(name, done)) return;
    FingerMgr.ins.removeFinger(name);
    if (send) this.server.send();
  }

  getNewEquip = (): boolean => this.flag('isNewEquip');
  setNewEquip = (flag = false): void => this.server.set('isNewEquip', flag);
  getNewPlane = (): boolean => this.flag('isNewPlane');
  setNewPlane = (flag = false): void => this.server.set('isNewPlane', flag);
  getNewItem = (): boolean => this.flag('isNewItem');
  setNewItem = (flag = false): void => this.server.set('isNewItem', flag);

  private flag(name: Flag): boolean {
    return this.serverData[name] === true;
  }

  // --- prepared tables ---

  initData(): void {
    this.OrganizeEquipLvUpExcel();
    this.OrganizeEquipStarUpExcel();
    this.OrganizePlaneStarUpExcel();
    this.initkillPower();
  }

  OrganizeEquipLvUpExcel(): void {
    this.equipLvUpinfo = growth.equipLevels;
  }

  OrganizeEquipStarUpExcel(): void {
    this.equipStartUpinfo = growth.equipStars;
  }

  OrganizePlaneStarUpExcel(): void {
    this.playerPlaneStartUpinfo = growth.planeStars;
  }

  initkillPower(): void {
    const powers = rowsOf(SkillExcel.skill).map(([id, { power }]) => [id, Number(power) / 100]);
    this.mySkillInfoPower = Object.fromEntries(powers);
  }

  getMysSkillPower(skillId: number | string): number {
    return this.mySkillInfoPower[skillId] || 0;
  }

  /** The spawn rows of a main level or of a summoned wave. Readers may sort them. */
  getLevelInfoArray(level: number): SpawnRow[] | undefined {
    if (!this.levelinfo[level]) this.levelinfo = groupByLevel(LevelExcel.level);
    return this.levelinfo[level];
  }

  getLevelEndlessInfo(level: number): SpawnRow[] | undefined {
    if (!this.levelendlessinfo[level]) this.levelendlessinfo = groupByLevel(LevelExcel.levelEndless);
    return this.levelendlessinfo[level];
  }

  /** How many main levels there are. */
  getLastLevel(): number {
    this.lastLevel ||= rowsOf(LevelConfigExcel.levelConfig).filter(([, row]) => !row.isTest).length;
    return this.lastLevel;
  }

  /** What a battle loads before it starts; nothing if the level can't be played. */
  getLevelLoadingInfo(level: number, mode = FightModeEnum.MAIN, player = playerRecord()): ResPackage | null {
    return levelPackage(player, level, mode, (of, rowsMode) =>
      rowsMode === FightModeEnum.MAIN ? this.getLevelInfoArray(of) : this.getLevelEndlessInfo(of),
    );
  }

  // --- counts ---

  /** Enemies destroyed in this battle. */
  getPlayerCountKillPlane = (): number => battle.kills;
  setPlayerCountKillPlane = (count: number): void => void (battle.kills = count);
  addPlayerCountKillPlane = (): void => void battle.kills++;

  /** How many of an item the player has. */
  getItem = (itemId: number | string): number => Number(this.getItemInfo(itemId)?.num ?? 0);

  getItemInfo(itemId: number | string): ItemInfo | undefined {
    return playerRecord().itemPackage?.items.find(({ id }) => String(id) === String(itemId));
  }

  /** Takes over what the player record says: the next main level, and the server's flags. */
  initGameInformation(): void {
    const passed = playerRecord().mainLevelInfo;
    if (passed) this.sd.level = passed.level + 1;
    this.loadServerData();
  }
}
