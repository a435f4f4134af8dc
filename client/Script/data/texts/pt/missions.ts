/*
 * Supplies the Portuguese wording of the mission screen, covering the daily, story and achievement
 * tabs, as plain data under task_ keys.
 */
import type { Texts } from '../Texts';

/**
 * 'Diárias' and 'Concluída' are feminine because they refer to missão, so they depend on that
 * choice of noun. 'Novas missões em' expects a time after it, and 'nos baús de hoje' continues
 * something placed before it. Keep both halves of the color tag around 'Em breve'.
 */
export const missions: Texts = {
  task_Tile: 'Missões',
  task_DailyTile: 'Diárias',
  task_StoryTile: 'História',
  task_AchieveTile: 'Conquistas',
  task_DailyGet: 'nos baús de hoje',
  task_daily_time: 'Novas missões em',
  task_achievePoint: 'Pontos de conquista:',
  task_storyChapter: 'Capítulo {1}',
  task_storyStay: '<color=#0fffff>Em breve</color>',
  task_storyAllCom: 'Você completou todos os capítulos atuais da história',
  task_itemRw: 'Prêmio:',
  task_itemBtnClaim: 'Resgatar',
  task_itemBtnGo: 'Ir',
  task_itemBtnCompleted: 'Concluída',
};
