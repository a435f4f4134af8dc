import type { PlaneInfo } from 'client/Script/data/GameInfo';
import { AlgoMath } from 'client/Script/AlgoMath';
import { passRequest } from 'client/Script/launch/passRequest';
import { CmdData, type Command } from 'client/Tool/netWork/CmdData';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { Player } from './Player';

/** Something that the player does. */
export interface Step {
  name: string;
  /** It is done in the end, whatever happens. Everything else is asked once, and may be lost. */
  isSure: boolean;
  run(player: Player): Promise<unknown>;
}

const wsk = () => WskMgr.ins;

const once = (name: string, command: Command, send: (player: Player) => unknown): Step => ({
  name,
  isSure: false,
  run: (player) => player.ask(command, () => send(player)),
});

/** Asked again until there is an answer, though it may have been done already. */
const sure = (name: string, command: Command, send: () => unknown): Step => ({
  name,
  isSure: true,
  async run(player) {
    while (!(await player.ask(command, send)));
  },
});

const levels = 20;
const money = 3;
/** A plane that is made of shards, and one that came as a gift. */
const [made, shard, given] = [1011, 2011, 1021];
const gun = 10011;

/** What a developer hands out, to have something to spend and to open. */
export const gifts = [
  ...['addItem_1_1000000', 'addItem_2_100000', 'addItem_12_100', 'addItem_2011_1000', 'addItem_2021_1000'],
  ...[102, 103, 104, 105].map((material) => `addItem_${material}_1000`),
  ...Array.from({ length: levels }, () => `addEquip_${gun}`),
  `addItem_${given}_1`,
  ...[`addEmail_1:${gun}`, 'addEmail_2:1041', 'addEmail_3:101', 'addEmail_3:2', 'addEmail_0'],
];

/** The battle itself is left out. The game tells of its win, and tells again if nobody answers. */
const pass = (level: number): Step => ({
  name: `passes level ${level}`,
  isSure: true,
  run(player) {
    passRequest.send(level, AlgoMath.getDrivePlaneId());
    return player.until(() => player.record.mainLevelInfo!.level >= level);
  },
});

const equipment = ({ record }: Player) => record.playerEquipInfos.equipInfo;

function playLevel(level: number): Step[] {
  let piece = 0;
  return [
    once('starts a battle', CmdData.MainLevelStartSubCmd, () => wsk().sendMainLevelStart(level, 1)),
    once('counts kills', CmdData.PlayerCountKillPlaneSubCmd, () => wsk().sendPlayerCountKillPlane(20)),
    pass(level),
    once('gives a star to what the level brought', CmdData.EquipUpStarSubCmd, (player) => {
      piece = equipment(player).at(-1)!.specialId;
      return wsk().sendEquipUpStar(piece, []);
    }),
    ...(level < 10 ? [once('upgrades it', CmdData.EquipUpLvSubCmd, () => wsk().sendEquipUpLv(piece))] : []),
    once('puts it on', CmdData.EquipDressOrRemoveSubCmd, () => wsk().sendEquip(piece, true)),
    once('takes an old gun apart', CmdData.EquipDecomposeSubCmd, (player) => {
      const old = equipment(player).find(({ id, dress, lv }) => id === gun && !dress && lv === 1)!;
      return wsk().sendEquipDecompose([old.specialId], false);
    }),
    once('buys gold', CmdData.BuyGoodsSubCmd, () => wsk().sendShopBuyGoods(10301, 1, money)),
    once('draws', CmdData.BoxDrawSubCmd, () => wsk().sendBoxDraw(1, 1, money)),
  ];
}

const claimMissions = (type: number, chapter = 0): Step =>
  sure(`claims missions of kind ${type}, ${chapter}`, CmdData.MissionAllFinishSubCmd, () =>
    wsk().sendMissionAllFinish(type, String(chapter)),
  );

const idleReward = sure('takes an idle reward', CmdData.MainLevelNoHookAwardsSubCmd, () =>
  wsk().sendMainLevelNoHookAwards(2, 1),
);

const like = once('likes somebody', CmdData.PlayerGiveRankSubCmd, () => wsk().sendPlayerGiveRank(1, 1));

const planes: Step[] = [
  once('makes a plane', CmdData.ItemMergeSubCmd, ({ record }) => {
    // As the hangar does, which lists the planes that are missing too.
    const missing = { planeId: made, isDrive: false, star: 0, quality: 1, attrInfos: [], isNotGet: true };
    if (!AlgoMath.getPlaneInfo(made)) record.planeInfos!.push(missing as PlaneInfo);
    return wsk().sendItemMerge(shard, 100);
  }),
  once('gives a plane a star', CmdData.PlaneUpStarSubCmd, () => wsk().sendPlaneUpStar(given)),
  once('flies another plane', CmdData.PlaneDriveSubCmd, () => wsk().sendPlaneDrive(given)),
];

const signIn = sure('signs in', CmdData.SevenDaySignInReceiveSubCmd, () => wsk().sendSevenDaySignReward());

const mails: Step[] = [
  sure('opens the mails', CmdData.EmailReceiveRewardSubCmd, () =>
    wsk().sendEmailReceiveReward([1, 2, 3, 4, 5]),
  ),
  sure('throws a mail away', CmdData.EmailDeleteSubCmd, () => wsk().sendEmailDelete([1])),
];

const dailyChests = sure('opens the daily chests', CmdData.MissionFinishSubCmd, () =>
  wsk().sendMissionDayActiveReward(),
);

/** What comes after some of the levels. */
const later: Record<number, Step[]> = {
  1: [idleReward, like],
  2: [like],
  3: [like, signIn],
  5: mails,
  8: planes,
  11: [claimMissions(2, 1), claimMissions(4)],
  12: [claimMissions(1), dailyChests],
  20: [claimMissions(2, 2)],
};

/** From the first level to the twentieth, with all that a player does besides. */
export const career = (): Step[] => [
  once('takes a name', CmdData.ExchangeNameSubCmd, () => wsk().sendExchangeName('Ace')),
  ...Array.from({ length: levels }, (_, i) => [...playLevel(i + 1), ...(later[i + 1] ?? [])]).flat(),
];
