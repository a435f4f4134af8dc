/*
 * Supplies the Russian words for a battle, from the flying lesson through victory, defeat and
 * pause to the hints after a defeat. Code finds them by key, and lines builds the texts that are
 * broken into two parts. The keys are the same as in the Romanian and Thai battle texts, so a text
 * added to one language has to be added to the others.
 */
import { lines, type Texts } from '../Texts';

/**
 * The sentence in tips_helpTips runs across both parts given to lines, which is why the first ends
 * in a comma. {1} can stand anywhere in a sentence, since it is found by its mark: 7 turns
 * tips_victoryCleared into "Уровень 7 пройден". The digits that end the JumpExcel keys belong to
 * the key and pick the hint, so they must not be renumbered.
 */
export const battle: Texts = {
  guide_drag: 'Веди самолёт пальцем! Сначала влево, потом вправо.',
  guide_speaker: 'Инструктор',
  guide_goon: 'Нажми, чтобы продолжить',

  tips_helpTile: 'Самолёт сбит',
  tips_helpIntroduce: 'Сразу обратно в небо?',
  tips_helpTips: lines('Самолёт починят,', 'и бой продолжится.'),
  tips_victoryText: 'Вот это мощь! Уровень пройден.',
  tips_victoryLast: lines('Это был последний уровень.', 'Небо твоё.'),
  tips_victoryCleared: 'Уровень {1} пройден',
  tips_victoryNext: 'Дальше',
  tips_victoryBack: 'Назад',
  tips_victoryEndlessNext: 'Дальше',
  tips_victoryEndlessBack: 'Назад',
  tips_defeatReached: 'Достигнут уровень {1}. Ещё раз?',
  tips_defeatTips: 'Вот как стать сильнее',
  tips_defeatBack: 'Назад',
  tips_defeatAgain: 'Ещё раз',
  tips_pauseGameTile: 'Бой на паузе',
  tips_pauseGameContent: 'Если выйти сейчас, всё, что добыто в этом бою, пропадёт.',
  tips_pauseGameCancel: 'Лететь дальше',
  tips_pauseGameQuit: 'Выйти',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Копи энергию и трать её на навыки',
  JumpExcel_jump_name_7: 'Улучши снаряжение',
  JumpExcel_jump_name_8: 'Поищи в магазине что-то получше',
};
