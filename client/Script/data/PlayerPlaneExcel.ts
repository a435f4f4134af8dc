/*
 * Builds a row for each player plane and one for each of its stars. Both go through every family
 * in every quality and number the planes alike, family times ten plus quality, so a star row's
 * `planeId` finds its plane.
 */
import { planeFamilies, qualities, shardOf } from './economy/fleet';
import type { PlaneStarUpRow, PlayerPlaneRow } from './economy/rows';
import { tables, type Table } from './Table';

/**
 * By quality, for attack and health alike.
 */
const strength = { 1: 300, 2: 450, 3: 650, 4: 1000 };
const gunBonus = { 1: 120, 2: 250, 3: 500, 4: 1000 };
/** Shards for stars 0 to 5. */
const starCost = [100, 100, 125, 175, 200, 300];
/**
 * Family 103 in quality 1; only this row gets `defaultPlane`.
 */
const starter = 1031;

function plane(): Table<PlayerPlaneRow> {
  const table: Table<PlayerPlaneRow> = {};
  for (const { id: family, look } of planeFamilies)
    for (const quality of qualities) {
      const id = family * 10 + quality;
      table[id] = {
        name: `PlayerPlaneExcel_plane_name_${id}`,
        quality,
        atk: strength[quality],
        hp: strength[quality],
        mergeItemList: `${shardOf(id)}=${starCost[0]}`,
        breakItemList: `${shardOf(id)}=${starCost[0]}`,
        modelSkillCastTime: 0,
        ...(id === starter && { defaultPlane: 1 }),
        die_effect: 'ef_plane_die_1',
        model: `player_role_${look}`,
        die_sound: 'sound_fight_death_1',
        icon: `icon_thing_${look}`,
      };
    }
  return table;
}

/** Stars 0, 1, 3 and 5 bring the next level of the plane's skill, 2 and 4 a stronger main gun. */
function planeStarUp(): Table<PlaneStarUpRow> {
  const table: Table<PlaneStarUpRow> = {};
  for (const { id: family, ownSkills } of planeFamilies)
    for (const quality of qualities) {
      const planeId = family * 10 + quality;
      // Families without skills of their own for each quality use the hundred of quality 1
      // throughout.
      const skill = family * 1000 + (ownSkills ? quality : 1) * 100;
      starCost.forEach((count, star) => {
        // Stars 0, 1, 3 and 5 give 1 to 4. Stars 2 and 4 aren't found, and -1 + 1 gives 0, which
        // chooses the gun bonus below.
        const skillLevel = [0, 1, 3, 5].indexOf(star) + 1;
        // Plane 1154 at star 5 has key 115405 and skill level 4: skill 115404 if the family has
        // `ownSkills`, else 115104.
        table[planeId * 100 + star] = {
          planeId,
          star,
          attributeId: skillLevel ? 401 : 201,
          num: skillLevel ? skill + skillLevel : gunBonus[quality],
          costList: `${shardOf(planeId)}=${count}`,
        };
      });
    }
  return table;
}

export default tables({ plane, planeStarUp });
