import { GameEventEnum } from 'client/Script/game/type/Enum';

/** Goes on with the guide. */
export type Continuation = () => void;

export interface GuideStepRecord {
  /** For the author alone. */
  desc?: string;
  command: {
    /** Name of the operation of `GuideCommandTs` that the step runs. */
    cmd: string;
    /** Where to find the node that the step points at; for `text`, what it says. */
    args?: string | number | readonly (string | number)[];
    /** For a drag: the node at which it ends. */
    args_end?: string;
    /** Touches reach the game: true or 1. */
    nottouch?: boolean | number;
    notlight?: boolean;
    notfinger?: boolean;
  };
  /** The game-wide event that ends the step. */
  eventName?: string;
  /** Of the darkness round the node, up to 255. */
  bgOpacity?: number;
  /** What the bubble says; a text key if `i18n` is set. */
  PBtext?: string;
  i18n?: boolean;
  /** Height of the bubble. */
  showPBY?: number;
  /** False: the bubble's text is there at once. */
  PBslow?: boolean;
  /** False: the text of a `text` command is there at once. */
  slowtext?: boolean;
  /** Name of a sound, and of the one for the touch that ends the step. */
  audio?: string;
  touchaudio?: string;
  /** What the light falls on in place of the node. */
  HLNode?: { args: string };
  /** Seconds before the command. */
  delayTime?: number;
  /** Called before the command, and after it. */
  onStart?(next: Continuation): void;
  onEnd?(next: Continuation): void;
}

export interface GuideTaskRecord {
  name: string;
  debug?: boolean;
  /** The guide plays by itself. */
  autorun: boolean;
  steps: GuideStepRecord[];
}

/** The lessons of the beginner guide, by name. */
export class GuideTask {
  static [name: string]: GuideTaskRecord | undefined;

  /** Before the first battle: fly to both sides. */
  static readonly firstTask: GuideTaskRecord = {
    name: 'firstTask',
    debug: true,
    autorun: false,
    steps: [
      {
        desc: '点击',
        command: {
          cmd: 'fingerToNode',
          args: 'GameUI > guide1',
          args_end: 'GameUI > guide2',
          notlight: false,
        },
        eventName: GameEventEnum.guideHand_ok,
        bgOpacity: 1,
        delayTime: 0.1,
        PBtext: 'guide_drag',
        i18n: true,
        showPBY: 500,
      },
    ],
  };
}
