/*
 * Checks that items, rewards, equipment, planes, missions and the shop name only rows that exist,
 * and that their cells can be read. All checks add to the shared `findings`, which `economy`
 * empties first and returns if anything is in it. Only when they find nothing does it go on to
 * `income`. Here `refers` takes an empty cell for a mistake, so a check has to test a cell that
 * may be empty before passing it on.
 */
import { readdirSync, readFileSync } from 'node:fs';
import AttributeExcel from 'client/Script/data/AttributeExcel';
import AwardExcel from 'client/Script/data/AwardExcel';
import CommonExcel from 'client/Script/data/CommonExcel';
import { AwardType, ItemType } from 'client/Script/data/economy/rows';
import EquipExcel from 'client/Script/data/EquipExcel';
import FunctionUnlockExcel from 'client/Script/data/FunctionUnlockExcel';
import GunExcel from 'client/Script/data/GunExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import JumpExcel from 'client/Script/data/JumpExcel';
import Language from 'client/Script/data/Language';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import MailExcel from 'client/Script/data/MailExcel';
import MissionExcel, { Deed } from 'client/Script/data/MissionExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import SignExcel from 'client/Script/data/SignExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf, type Table } from 'client/Script/data/Table';
import { hasLevels, hasStars } from 'client/Script/formulas/growth';
import { income } from '../income';

const findings: string[] = [];

/** Each id of a cell has to be a row of the table. */
function refers(where: string, cell: string | number | undefined, table: Table<unknown>): void {
  // The number 0 isn't empty: it is looked up like any other id.
  if (cell === undefined || cell === '') return void findings.push(`${where} is empty`);
  for (const entry of String(cell).split(';')) {
    // What follows the first "=" is no id: "101=5;102=3" names 101 and 102, and so does
    // "101=1_5=30;102=1_1=70". An entry without "=" is an id as a whole.
    const id = entry.split('=')[0]!;
    if (!table[id]) findings.push(`${where} names ${id}, which doesn't exist`);
  }
}

/**
 * Items with their amounts, as in "101=5;102=3". An empty cell or a semicolon at the end fails.
 */
const isItemList = (cell: string) => /^\d+=\d+(;\d+=\d+)*$/.test(cell);
/**
 * Here each entry has a second pair after "_", as in "101=1_5=30".
 */
const isWeightedList = (cell: string) => /^\d+=\d+_\d+=\d+(;\d+=\d+_\d+=\d+)*$/.test(cell);
const { awards } = AwardExcel;
const { item } = ItemExcel;

/** Two rows with one id are one: the table comes out shorter than it was. */
function count(name: string, table: Table<unknown>, known: number): void {
  const found = Object.keys(table).length;
  if (found < known) findings.push(`${name} has ${found} rows and had ${known}: an id may be there twice`);
}

function counts(): void {
  count('AwardExcel awards', awards, 414);
  count('ItemExcel item', item, 318);
  count('EquipExcel equip', EquipExcel.equip, 164);
  count('PlayerPlaneExcel plane', PlayerPlaneExcel.plane, 52);
  count('PlayerPlaneExcel planeStarUp', PlayerPlaneExcel.planeStarUp, 312);
  count('MissionExcel mission', MissionExcel.mission, 127);
  count('ShopExcel shop', ShopExcel.shop, 28);
  count('FunctionUnlockExcel funcUnlock', FunctionUnlockExcel.funcUnlock, 17);
}

function awardsAndItems(): void {
  for (const [id, row] of rowsOf(awards)) {
    // The type of the award decides which of the two forms its cell must have. The other form is a
    // mistake even if all its ids exist.
    if (!(row.type === AwardType.all ? isItemList : isWeightedList)(row.awards))
      findings.push(`award ${id} can't be read: ${row.awards}`);
    refers(`award ${id}`, row.awards, item);
  }
  for (const [id, { type, value, jump }] of rowsOf(item)) {
    // Most checks below need their cell; this one may be absent.
    if (jump !== undefined) refers(`jump of item ${id}`, jump, JumpExcel.jump);
    // The item of a plane has the same id as the plane, whereas equipment and boxes name their row
    // in `value`.
    if (type === ItemType.plane) refers(`item ${id}`, id, PlayerPlaneExcel.plane);
    if (type === ItemType.equipment) refers(`value of item ${id}`, value, EquipExcel.equip);
    if (type === ItemType.box) refers(`value of item ${id}`, value, awards);
  }
}

/** What screens write with two decimals must not lose a hundredth on the way. */
function showsExactly(where: string, amount: number): void {
  // Takes the way of the number through the screen. 29 / 100 * 100 gives 28.999999999999996, which
  // is cut to 28 and so is found; 25 comes back as 25. An amount that isn't whole is always found.
  if (Math.floor((amount / 100) * 100) !== amount)
    findings.push(`${where}: ${amount} shows a hundredth too low`);
}

function equipment(): void {
  const { equip, equipLvUp, equipStarUp } = EquipExcel;
  for (const [id, row] of rowsOf(equip)) {
    // Types 2 and 5 are the ones that may go without guns.
    if (row.type !== 2 && row.type !== 5) refers(`gunId of equipment ${id}`, row.gunId, GunExcel.gun);
    refers(`repeatToItemList of equipment ${id}`, row.repeatToItemList, item);
    // Rows are numbered by template: for `lvUpTemp` 3 the first level is row 3001. Only that one
    // is looked for.
    if (hasLevels(id) && !equipLvUp[row.lvUpTemp! * 1000 + 1]) findings.push(`equipment ${id} has no levels`);
    // For `starUpTemp` 7 this is row 715. The stars below it aren't looked for.
    if (hasStars(id) && !equipStarUp[row.starUpTemp! * 100 + 15])
      findings.push(`equipment ${id} has no stars`);
  }
  // Both tables have a `costList` of the same form, so one loop serves them.
  for (const [id, { costList }] of [...rowsOf(equipLvUp), ...rowsOf(equipStarUp)]) {
    if (costList.split(';').length !== 2) findings.push(`costList of ${id} needs two entries`);
    refers(`costList of ${id}`, costList, item);
  }
  for (const [id, { skillId, starUpTemp, successProbability, probItemId, protectItemId }] of rowsOf(
    equipStarUp,
  )) {
    // Only templates above 50000 have to name a skill with each star.
    if (starUpTemp > 50000) refers(`skillId of star ${id}`, skillId, SkillExcel.skill);
    // Joined, both ids go through one call. A missing one turns into the text "undefined", which
    // is then reported as an id without a row.
    refers(`star ${id}`, `${probItemId};${protectItemId}`, item);
    showsExactly(`chance of star ${id}`, successProbability);
    // Chance and raise are in ten-thousandths: a chance of 2000 and an item worth 12000 give 2400.
    // That product has to survive the two decimals as well.
    showsExactly(
      `raised chance of star ${id}`,
      (successProbability * Number(item[probItemId]!.value)) / 10000,
    );
  }
}

/** Its rays go everywhere and seldom meet anybody: it has to be worth more. */
const sunburst = 4006;

/** Main guns of a quality are worth the same, and wing men and missiles: twice that. */
function fairWeapons(): void {
  // By quality, from 1 to 4.
  const worth = [3000, 4500, 6500, 10000];
  for (const [id, { type, quality, atk, gunId, isNoWeaing }] of rowsOf(EquipExcel.equip)) {
    // The last digit of an id is left out of the comparison, so 40061 and 40062 both belong to
    // 4006.
    if (type === 2 || type === 5 || isNoWeaing || Math.floor(id / 10) === sunburst) continue;
    // A gun that is listed twice counts twice, and one without a row or a `gunValue` adds nothing.
    const weight = String(gunId)
      .split(';')
      .reduce((sum, gun) => sum + (GunExcel.gun[gun]?.gunValue ?? 0), 0);
    // With `atk` 1500 and guns worth 20000 together, the product is 3000. For type 1 of quality 1
    // that is a share of 1; for another type, which has to reach 6000, it is 0.5 and a finding.
    const share = (atk! * weight) / 10000 / (worth[quality - 1]! * (type === 1 ? 1 : 2));
    // Up to three hundredths more or less are let through.
    if (Math.abs(share - 1) > 0.03)
      findings.push(`equipment ${id} is worth ${share.toFixed(2)} of its peers`);
  }
}

function planes(): void {
  for (const [id, { mergeItemList }] of rowsOf(PlayerPlaneExcel.plane))
    refers(`plane ${id}`, mergeItemList, item);
  for (const [id, { attributeId, num, costList }] of rowsOf(PlayerPlaneExcel.planeStarUp)) {
    refers(`attributeId of plane star ${id}`, attributeId, AttributeExcel.attribute);
    refers(`costList of plane star ${id}`, costList, item);
    // The meaning of `num` depends on the attribute: for 401 it is the id of a skill, for all
    // others an amount that screens show.
    if (attributeId === 401) refers(`num of plane star ${id}`, num, SkillExcel.skill);
    else showsExactly(`num of plane star ${id}`, num);
  }
}

function missions(): void {
  const { mission, missionType } = MissionExcel;
  for (const [id, row] of rowsOf(mission)) {
    refers(`awardId of mission ${id}`, row.awardId, awards);
    refers(`missionTypeId of mission ${id}`, row.missionTypeId, missionType);
    // Covers two mistakes at once: a mission that doesn't exist has no type, and so differs as
    // well.
    if (row.unlockId && mission[row.unlockId]?.type !== row.type)
      findings.push(`unlockId of mission ${id} names no mission of its kind`);
  }
  for (const [id, { jumpID }] of rowsOf(missionType))
    if (jumpID) refers(`jumpID of mission type ${id}`, jumpID, JumpExcel.jump);

  // The path counts from the working directory, so this has to run from the root of the project.
  // All sources but the tests become one text to search.
  const rules = readdirSync('server', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .map((file) => readFileSync(`server/${file}`, 'utf8'))
    .join();
  // `Deed` turns the number of a mission type back into its name. The word boundaries in the
  // search keep a name from being found inside a longer one.
  for (const deed of new Set(rowsOf(mission).map(([, row]) => Deed[row.missionTypeId]!)))
    if (!new RegExp(`\\bDeed\\.${deed}\\b`).test(rules))
      findings.push(`no rule of the server counts Deed.${deed}`);
}

function shop(): void {
  for (const [id, row] of rowsOf(ShopExcel.shop)) {
    refers(`shopTypeId of goods ${id}`, row.shopTypeId, ShopExcel.shopType);
    // Goods with a project get their contents from an award. All others need both an item and a
    // cost, and either one left empty is a finding.
    if (row.projectId) {
      refers(`projectId of goods ${id}`, row.projectId, RechargeExcel.project);
      refers(`awardsId of goods ${id}`, row.awardsId, awards);
    } else {
      refers(`item of goods ${id}`, row.item, item);
      refers(`cost of goods ${id}`, row.cost, item);
    }
  }
  for (const [id, { rechargeId, awardId }] of rowsOf(RechargeExcel.project)) {
    refers(`rechargeId of product ${id}`, rechargeId, RechargeExcel.recharge);
    refers(`awardId of product ${id}`, awardId, awards);
  }
  // A draw box needs both of its awards, the normal and the guaranteed one.
  for (const [id, row] of rowsOf(ShopDrawExcel.boxDraw)) {
    refers(`awards of draw box ${id}`, `${row.normalAwardsId};${row.guaranteedAwardsId}`, awards);
    refers(`costItemList of draw box ${id}`, row.costItemList, item);
  }
  for (const [id, { itemList }] of rowsOf(ShopDrawExcel.boxProbDisc))
    refers(`itemList of ${id}`, itemList, item);
}

function elsewhere(): void {
  for (const [id, { awardsId }] of rowsOf(SignExcel.signReward))
    refers(`sign-in reward ${id}`, awardsId, awards);
  // A jump without `FunctionUnlockId` is in order.
  for (const [id, { FunctionUnlockId }] of rowsOf(JumpExcel.jump))
    if (FunctionUnlockId) refers(`jump ${id}`, FunctionUnlockId, FunctionUnlockExcel.funcUnlock);
  for (const [id, row] of rowsOf(LevelConfigExcel.levelConfig))
    refers(`awards of level ${id}`, `${row.passAwards};${row.idleAwards1};${row.idleAwards2}`, awards);

  const { common } = CommonExcel;
  refers('mainLevelFailJumpId', common.mainLevelFailJumpId, JumpExcel.jump);
  // In an entry such as "20=301", the award is the second number.
  for (const chest of common.missionDailyActiveAwards.split(';'))
    refers('daily chest', chest.split('=')[1], awards);
  // Three values in one cell: in "9=100=301", 9 has to be an item and 301 an award. The middle one
  // isn't checked.
  const [points, , chest] = common.missionAchieveAwards.split('=');
  refers('missionAchieveAwards', points, item);
  refers('missionAchieveAwards', chest, awards);
}

function texts(): void {
  // The names of the modules serve as labels in the findings. Each table that a module exports is
  // searched, so a new table in one of them is covered without a change here.
  const keyed = {
    ItemExcel,
    EquipExcel,
    PlayerPlaneExcel,
    AttributeExcel,
    MissionExcel,
    ShopExcel,
    ShopDrawExcel,
    SignExcel,
    JumpExcel,
    FunctionUnlockExcel,
    MailExcel,
  };
  // Only these columns hold keys of texts. A new column with texts has to be added, or its keys go
  // unchecked.
  const columns = 'name desc title from floatWords taskName taskDesc shopName subName'.split(' ');
  for (const [module, tables] of Object.entries(keyed))
    for (const table of Object.values<Table<object>>(tables))
      for (const [id, row] of rowsOf(table))
        for (const [column, key] of Object.entries(row)) {
          // A row is asked only for the columns it has: one without `desc` is fine.
          if (columns.includes(column) && !Language.texts.en![key])
            findings.push(`${module} ${id}: no English text for ${key}`);
        }
}

/** What is wrong with items, rewards, equipment, planes, missions and the shop, and with what a player earns. */
export function economy(): string[] {
  findings.length = 0;
  // These checks share nothing but `findings`, so their order decides only the order of the
  // report.
  for (const check of [
    counts,
    awardsAndItems,
    equipment,
    fairWeapons,
    planes,
    missions,
    shop,
    elsewhere,
    texts,
  ])
    check();
  // A player can only live in a world that holds together.
  return findings.length ? findings : income();
}
