import { Chance, Component, director, input, ManualClock, node, type Node } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { BuffMgr } from 'client/Script/game/manager/BuffMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { backToHallEnum, FightModeEnum, GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import type { GameUI } from 'client/Script/game/ui/GameUI';
import { Player } from 'client/Script/game/war/Player';
import type { Pilot } from './dodger';
import { newPlayer } from './newPlayer';

/** How far a finger moves the plane in a second, and how often in a second the pilot thinks. */
const reach = 1800;
const thoughts = 15;

interface Options {
  /** A main level. */
  level?: number;
  /** An endless level in its place, counted on from the first one. */
  endless?: number;
  seed?: number;
  pilot?: Pilot;
  /** Who plays; someone who has just begun, by default. */
  player?: GameInfo;
  /** The player has still to be shown how to fly. */
  isBeginner?: boolean;
  /** Frames a second. */
  rate?: number;
}

/** Steps the battle within each frame, as the launcher does. */
class Steps extends Component {
  override update(dt: number): void {
    if (!GameMgr.ins.runing) return;
    cCollider.inst.update(dt);
    BuffMgr.ins.updateBuff(dt);
    SkillMgr.ins.updateSkill(dt);
  }
}

/** A battle without launcher and hall around it, played frame by frame. */
export class Fight {
  readonly game = GameMgr.ins;
  readonly screen: GameUI;
  readonly plane: Player;
  /** How the battle has ended. */
  result: backToHallEnum | null = null;
  private frames = 0;
  private readonly rate: number;

  private readonly clock = new ManualClock();
  private readonly root: Node;
  private readonly pilot: Pilot | undefined;
  private goal = { x: 0, y: 0 };

  constructor({
    level = 1,
    endless,
    seed = 1,
    pilot,
    player = newPlayer(level - 1),
    isBeginner = false,
    rate = 60,
  }: Options) {
    const { game } = this;
    this.rate = rate;
    this.pilot = pilot;
    director.clock = this.clock;
    director.chance = new Chance(seed);
    cCollider._inst = new cCollider();
    const openHall = (result = backToHallEnum.none) => void (this.result = result);
    GameLanch.ins = Object.assign(new GameLanch(), { openHall });
    game.gameInfo = player;
    game.gameFightMode = endless ? FightModeEnum.ENDLESS : FightModeEnum.MAIN;
    game.endlessLevel = endless ?? 1;
    DataMgr.ins.initGameInformation();
    DataMgr.ins.serverData.isGuide = !isBeginner;
    game.enterBattle(level);

    this.root = node('root', { with: [new Steps()] }, [node('Canvas', { with: [new FingerMgr()] })]);
    director.run(this.root);
    this.screen = UIMgr.SubUI('GameUI', null, null, null, null, GamesUIFloorEnum.UIFLOOR_ZERO)!;
    this.step();
    this.plane = Player.inst!;
    const { enemy, blood, enemyLand } = this.screen;
    game.playGame(enemy, blood, enemyLand);
    if (pilot) input.feed('start', 0, this.screen.player);
  }

  get seconds(): number {
    return this.frames * this.frame;
  }

  private get frame(): number {
    return 1 / this.rate;
  }

  step(): void {
    if (this.game.runing && this.pilot) this.fly(this.pilot);
    this.clock.advance(1000 * this.frame);
    director.step(this.frame);
    this.frames++;
  }

  private fly(pilot: Pilot): void {
    const { player } = this.screen;
    const thoughtsUntil = (frames: number) => Math.floor((frames * thoughts) / this.rate);
    if (thoughtsUntil(this.frames) > thoughtsUntil(this.frames - 1)) this.goal = pilot(this.screen);
    const [x, y] = [this.goal.x - player.x, this.goal.y - player.y];
    const share = Math.min(1, reach / this.rate / (Math.hypot(x, y) || 1));
    input.feed('move', 0, { x: player.x + x * share, y: player.y + y * share });
  }

  play(seconds: number): void {
    for (let i = Math.round(seconds * this.rate); i > 0; i--) this.step();
  }

  /** Plays until the hall opens. */
  finish(longest = 300): backToHallEnum | null {
    while (this.result === null && this.seconds < longest) this.step();
    return this.result;
  }

  /** A screen that has opened over the battle. */
  open<T extends Component>(name: string): T {
    return this.root.find(`Canvas/${name}`)!.getComponent<T>(name)!;
  }

  /** As the launcher leaves a battle. */
  leave(): void {
    this.game.runing = false;
    if (this.pilot) input.feed('end', 0, { x: 0, y: 0 });
    director.step(this.frame);
    this.root.destroy();
    PoolMgr.clearGamePool();
    director.step(this.frame);
  }
}
