/*
 * Labels the mission screens in Spanish, with the same keys as en_ph, from the three mission tabs
 * to the claim, go and done buttons. It is data only, with no calls.
 */
import type { Texts } from '../Texts';

/**
 * "Nuevas en" expects the remaining time after it, and "en los cofres de hoy" is likewise a
 * fragment, so neither should get a full stop. {1} in task_storyChapter is the chapter number: 2
 * gives "Capítulo 2".
 */
export const missions: Texts = {
  task_Tile: 'Misiones',
  task_DailyTile: 'Diarias',
  task_StoryTile: 'Historia',
  task_AchieveTile: 'Logros',
  task_DailyGet: 'en los cofres de hoy',
  task_daily_time: 'Nuevas en',
  task_achievePoint: 'Puntos de logro:',
  task_storyChapter: 'Capítulo {1}',
  task_storyStay: '<color=#0fffff>Continuará</color>',
  task_storyAllCom: 'Has completado todos los capítulos actuales',
  task_itemRw: 'Premio:',
  task_itemBtnClaim: 'Recoger',
  task_itemBtnGo: 'Ir',
  task_itemBtnCompleted: 'Hecho',
};
