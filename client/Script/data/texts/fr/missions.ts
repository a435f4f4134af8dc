/*
 * Holds the French labels of the missions screen as plain key and text pairs, from the tabs for
 * daily, story and achievement missions to the buttons on a single entry.
 */
import type { Texts } from '../Texts';

/**
 * Keep {1} in the chapter label and the closing color tag in task_storyStay. "Nouvelles dans" is
 * left open so that a time can follow it.
 */
export const missions: Texts = {
  task_Tile: 'Missions',
  task_DailyTile: 'Du jour',
  task_StoryTile: 'Histoire',
  task_AchieveTile: 'Succès',
  task_DailyGet: 'dans les coffres du jour',
  task_daily_time: 'Nouvelles dans',
  task_achievePoint: 'Points de succès :',
  task_storyChapter: 'Chapitre {1}',
  task_storyStay: '<color=#0fffff>À suivre</color>',
  task_storyAllCom: 'Tous les chapitres actuels sont terminés',
  task_itemRw: 'Gain :',
  task_itemBtnClaim: 'Récupérer',
  task_itemBtnGo: 'Y aller',
  task_itemBtnCompleted: 'Terminé',
};
