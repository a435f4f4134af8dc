/*
 * Supplies the Italian wording of the mission screens, from tab titles and countdown label to the
 * buttons of a single mission.
 */
import type { Texts } from '../Texts';

/**
 * Chapter 3 reads "Capitolo 3". "Nuove missioni tra" and "nei forzieri di oggi" are parts of
 * phrases, not whole sentences, so their wording has to fit what is shown beside them.
 */
export const missions: Texts = {
  task_Tile: 'Missioni',
  task_DailyTile: 'Oggi',
  task_StoryTile: 'Storia',
  task_AchieveTile: 'Obiettivi',
  task_DailyGet: 'nei forzieri di oggi',
  task_daily_time: 'Nuove missioni tra',
  task_achievePoint: 'Punti obiettivo:',
  task_storyChapter: 'Capitolo {1}',
  task_storyStay: '<color=#0fffff>Continua...</color>',
  task_storyAllCom: 'Hai completato tutti i capitoli disponibili',
  task_itemRw: 'Premio:',
  task_itemBtnClaim: 'Ritira',
  task_itemBtnGo: 'Vai',
  task_itemBtnCompleted: 'Fatto',
};
