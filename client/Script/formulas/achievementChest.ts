import CommonExcel from 'client/Script/data/CommonExcel';

/** The item that counts an achiever's points, how many of them open the chest, and its award. */
export function achievementChest(): { item: number; points: number; award: number } {
  const [item, points, award] = CommonExcel.common.missionAchieveAwards.split('=').map(Number);
  return { item, points, award };
}
