/*
 * Turns button presses on a developer panel into two kinds of action. Server commands are put
 * together as strings from the command box and the number box, or from generated ids and mails,
 * and leave through one private send. The other handlers act at once on the battle, the player or
 * the managers, and several of them close the panel so that the effect can be seen. The command
 * box follows Index, the number box follows addNumbIndex, and the speed display is read back from
 * the game after each change.
 */
import {
  Button,
  director,
  EditBox,
  Label,
  type Node,
  type Prefab,
  register,
  type ScrollView,
  Slider,
} from 'engine';
import { printDate } from 'client/Tool/define/times';
import { starGuide } from 'client/GuideEngine/starGuide';
import { kGetSpeed, kSetSpeed } from 'client/Tool/myKTool';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import EquipExcel from 'client/Script/data/EquipExcel';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showTips } from 'client/Script/game/util/toasts';
import { battle } from 'client/Script/game/war/Battle';
import { emitterShoot } from 'client/Script/game/war/emitterShoot';
import { Player } from 'client/Script/game/war/Player';
import { counts, equipIds, mailKinds, presets, randomEquipId, randomMail } from './developer/commands';
import { TemplateUI } from './TemplateUI';

/** Of a slider that runs from the slowest to the fastest game. */
const [slowest, fastest] = [0.1, 2];
/**
 * Slider position that stands for normal speed: (1 - 0.1) / (2 - 0.1), about 0.47.
 */
const usualSpeed = (1 - slowest) / (fastest - slowest);
/**
 * Limits the rounds of six in touchTest, so at most 601 entries are shown.
 */
const mostRewards = 100;
const closeKey = 'Escape';

/** For developers: sends commands to the game server, and reaches into the running game. */
export class TestUI extends TemplateUI {
  /** The command, and the number or id that follows it. */
  ed!: EditBox;
  ed_num!: EditBox;
  lbl_speed!: Label;
  slider!: Slider;
  /** The help. */
  QAPanel!: Node;
  /** The test levels to choose from. */
  TestLevelPanel!: Node;
  svLevel!: ScrollView;
  levelitem: Prefab | null = null;

  _Index = 0;
  addNumbList = counts;
  addNumbIndex = 0;

  declare ui_data?: { testLevel?: readonly (string | number)[] };

  get Index(): number {
    return this._Index;
  }
  /**
   * Assigning fills the command box anew, even with the index it already has, so text typed by
   * hand gives way to the preset.
   */
  set Index(value: number) {
    this._Index = value;
    this.initUI();
  }

  get itemNumber(): number {
    return this.addNumbList[this.addNumbIndex];
  }

  override onLoad(): void {
    this.ed = this.at('all/ed', EditBox);
    this.ed_num = this.at('all/ed_num', EditBox);
    this.lbl_speed = this.at('all/lbl_speed', Label);
    this.slider = this.at('all/slider', Slider);
    this.QAPanel = this.at('all/QAPanel');
    this.TestLevelPanel = this.at('all/TestLevelPanel');
  }

  override onEnable(): void {
    director.events.on('keydown', this.pressKey, this);
  }

  /**
   * Takes the listener off with the same function and target that onEnable used; a hidden panel
   * must not react to Escape.
   */
  override onDisable(): void {
    director.events.off('keydown', this.pressKey, this);
  }

  override start(): void {
    this.ed_num.text = String(this.itemNumber);
    this.initUI();
    this.QAPanel.active = false;
    this.showSpeed();
    const levels = this.ui_data?.testLevel;
    // An empty list still shows the panel, since only a missing one counts as false.
    this.TestLevelPanel.active = Boolean(levels);
    if (levels) this.listLevels(levels);
  }

  override initUI(): void {
    // An index without a preset leaves what is in the box.
    this.ed.text = presets[this.Index] ?? this.ed.text;
  }

  // --- commands to the server ---

  touchIndex(_toggle: unknown, index: string): void {
    this.Index = Number(index);
  }

  touch_underline(): void {
    this.ed.text += '_';
  }

  touch_clean(): void {
    this.ed.text = '';
  }

  touchAdd(): void {
    this.step(1);
  }

  touchLess(): void {
    this.step(-1);
  }

  private step(way: number): void {
    // Stays within the list at both ends: a step of -1 from index 0 gives -1, which becomes 0
    // again.
    this.addNumbIndex = Math.min(Math.max(this.addNumbIndex + way, 0), this.addNumbList.length - 1);
    this.ed_num.text = String(this.itemNumber);
  }

  touchEnd(): void {
    // The two texts are joined with nothing between them, so a separator has to be typed or added
    // with touch_underline: "abc_" and "10" become "abc_10". An empty number box sends the command
    // alone.
    if (this.ed.text) this.send(this.ed.text + this.ed_num.text);
    else showTips('There is no command');
  }

  private send(command: string): void {
    // Nobody waits for the outcome, so the tips that callers show appear whatever the server
    // answers.
    void WskMgr.ins.sendTestAdd(command);
  }

  touchRandomEquip(): void {
    this.addEquip(randomEquipId());
  }

  /** One in each frame. */
  atouchAddAllEquip(): void {
    const ids = equipIds();
    // Needs a name because unschedule must get the very function that was scheduled. With three
    // ids it runs four times: the last run finds the list empty and stops the schedule.
    const next = () => {
      const id = ids.shift();
      if (id === undefined) return this.unschedule(next);
      this.addEquip(id);
    };
    this.schedule(next);
  }

  private addEquip(id: number | string): void {
    // Ids may come as text, while the table is looked up by number. An id that isn't in the table
    // still goes to the server.
    showTips(`add equip id = ${id}, ${EquipExcel.equip[Number(id)]?.name}`);
    this.send(`addEquip_${id}`);
  }

  touchAddEmail(): void {
    this.sendMail();
  }

  touchAddAllEmail(): void {
    for (const kind of mailKinds) this.sendMail(kind);
  }

  private sendMail(kind?: number): void {
    this.send(randomMail(kind));
    showTips('A mail is on its way');
  }

  // --- the running game ---

  touchSliderSpeedBar({ progress }: { progress: number }): void {
    // Maps 0 to 1 onto 0.1 to 2, so the middle of the slider gives 1.05. The upper limit holds
    // even if the progress goes beyond 1.
    kSetSpeed(Math.min(slowest + (fastest - slowest) * progress, fastest));
    this.showSpeed();
  }

  touchResetSpeed(): void {
    this.touchSliderSpeedBar({ progress: usualSpeed });
  }

  private showSpeed(): void {
    // The game's own speed is what counts, so slider and label are also right when the panel
    // opens. This reverses the mapping of touchSliderSpeedBar: a speed of 1 puts the slider at
    // about 0.47 and shows x1.00.
    const speed = kGetSpeed();
    this.slider.progress = (speed - slowest) / (fastest - slowest);
    this.lbl_speed.text = `x${speed.toFixed(2)}`;
  }

  /** A battle that is paused goes on: the tools below are for one that runs. */
  private goOn(): void {
    UIMgr.closeUIByName('SettingUI');
    liveScreen('PauseGameUI')?.touchClose();
  }

  touch_winGame(): void {
    this.goOn();
    // Comes after goOn, so that it judges the battle once the pause screen has been told to close.
    // Without a running battle the panel stays open.
    if (!battle.runing) return;
    battle.overGame(true);
    this.closeUI();
  }

  touch_SkillMySelf(): void {
    this.goOn();
    if (battle.runing) Player.inst?.death();
  }

  touchClosePlayerAllEmitter(): void {
    // Switches off the nodes that carry the emitters, not just the components. Without a player
    // the list is empty and the panel simply closes.
    for (const { node } of Player.inst?.node.getComponentsInChildren(emitterShoot) ?? []) node.active = false;
    this.closeUI();
  }

  touchWudi(): void {
    if (!Player.inst) return;
    Player.inst.debugHook();
    this.closeUI();
  }

  touchAddGold(): void {
    battle.addGold(9999);
  }

  touch_resetGuide(): void {
    DataMgr.ins.resetServerData();
    showTips('The guide begins anew');
    this.closeUI();
  }

  /** Buttons that record the next taps as a guide, and play them back. */
  touchGuide(): void {
    GameLanch.ins.getComponent(starGuide)?.openDesk();
    this.closeUI();
  }

  /** Shows rewards that nobody gets. */
  touchTest(): void {
    // Text that isn't a number counts as 0, which leaves the single first reward.
    const times = Math.min(Number(this.ed_num.text) || 0, mostRewards);
    // The ids run from 1 to 6 and start over: 2 in the number box gives twelve entries, thirteen
    // with the first one.
    const more = Array.from({ length: 6 * times }, (_, i) => ({ id: (i % 6) + 1, num: 10 }));
    const rewards = [{ id: 1, num: 5 }, ...more];
    UIMgr.SubSubUI(GamesUINameEnum.UI_REWARD, { data: rewards });
  }

  touchTime(): void {
    showTips(`ServerTime : ${printDate(1000 * GameLanch.ins.ServerTime)} `);
  }

  // --- panels ---

  touchShowQAPanel(): void {
    this.QAPanel.active = true;
  }

  touchHideQAPanel(): void {
    this.QAPanel.active = false;
  }

  private listLevels(levels: readonly (string | number)[]): void {
    const list = this.svLevel.content;
    list?.clearChildren(true);
    for (const level of levels) {
      // Without a prefab the loop ends at the first level, and the list stays empty because it has
      // been cleared before.
      const entry = this.levelitem?.create();
      if (!entry || !list) return;
      entry.getComponentInChildren(Label)!.text = level;
      // The handler is found by its name, so renaming touchTestLevel means changing this text too.
      // The level travels as text and is parsed there.
      entry.getComponent(Button)!.taps = [{ operation: 'touchTestLevel', text: String(level) }];
      list.add(entry);
    }
  }

  touchTestLevel(_touch: unknown, entry: string): void {
    // Reads the leading digits only: "12b" gives 12. Zero or text without a number starts nothing
    // and leaves the panel open.
    const level = parseInt(entry, 10);
    if (!level) return;
    // Set before the start, so that it already holds when startEndless runs.
    GameMgr.ins.testLevel = level;
    GameMgr.ins.startEndless(level);
    this.closeUI();
  }

  private pressKey(key: string): void {
    if (key === closeKey) this.closeUI();
  }

  touchOut(): void {
    this.closeUI();
  }
}

register('TestUI', TestUI);
