import type { Message } from 'client/Tool/netWork/protobufBundle/Message';

export type EquipInfo = Message<'equip.EquipInfo'>;
export type EquipWearIds = Message<'equip.EquipWearIds'>;
export type PlaneInfo = Message<'plane.PlaneInfo'>;
/** The hangar lists planes that the player doesn't have yet among the others. */
export type ListedPlane = PlaneInfo & { isNotGet?: boolean };
export type AttrInfo = Message<'equip.AttrInfo'>;
export type ItemInfo = Message<'item.ItemInfo'>;
/** An item, a plane or a piece of equipment, and how many. */
export type Reward = Pick<ItemInfo, 'id' | 'num'>;
export type GoodsInfo = Message<'shop.GoodsInfo'>;
export type BoxDrawInfo = Message<'shop.BoxDrawInfo'>;

/**
 * What the game server knows about the player. Each reply to entering the game replaces the record as a whole:
 * read it fresh from `GameMgr` and keep no part of it. Before the first one only the first three are there.
 */
export class GameInfo {
  playerInfo: Message<'player.PlayerInfo'> = {
    id: 0,
    openId: '',
    touristId: '',
    name: '',
    sex: 0,
    lv: 0,
    icon: 0,
    channelId: 0,
    os: 0,
    battlePower: 0,
    allGiveRankMap: [],
  };
  playerEquipInfos: Message<'equip.PlayerEquipInfo'> = { equipWearIds: [], equipInfo: [] };
  missionSetInfo: Message<'mission.MissionSetInfo'> = { dayActiveGainList: [], missionInfos: [] };

  declare serverTime?: number;
  declare serverId?: number;
  declare openServerTome?: number;
  declare commonInfo?: Message<'common.CommonInfo'> | null;
  declare mainLevelInfo?: Message<'mainLevel.MainLevelInfo'> | null;
  declare itemPackage?: Message<'item.ItemPackageInfo'> | null;
  declare skillInfos?: Message<'skill.SkillInfo'>[];
  /** Flags that the server keeps for the client, as JSON text; `DataMgr` reads and writes them. */
  declare clientData?: Message<'engin.ClientUpdateDataResp'> | null;
  declare recoveryInfos?: Message<'recovery.RecoveryInfo'>[];
  declare shopInfos?: GoodsInfo[];
  declare boxDrawInfos?: BoxDrawInfo[];
  declare friendSetInfo?: Message<'friend.FriendSetInfo'> | null;
  declare chatInfoSets?: Message<'chat.ChatInfoSet'>[];
  declare emailInfos?: Message<'email.EmailInfo'>[];
  declare recodeInfo?: Message<'recode.RecodeInfo'> | null;
  declare allGmInfo?: Message<'gm.AllGmInfo'> | null;
  declare planeInfos?: ListedPlane[];
  declare systemActivityInfo?: Message<'systemActivity.SystemActivityInfo'> | null;
}

/** The name of one of its fields. */
export type RecordField = keyof GameInfo;

/** The player's equipment and planes: all that formulas need of the record. */
export type Arsenal = Pick<GameInfo, 'playerEquipInfos' | 'planeInfos'>;
