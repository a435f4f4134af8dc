/*
 * Supplies the Polish wording shown around a battle, from the first steering lesson through the
 * rescue offer to the victory, defeat and pause dialogs. It is plain data under the same keys as
 * the Malay and Portuguese battle texts, and the Polish table spreads it in beside the other
 * sections.
 */
import { lines, type Texts } from '../Texts';

/**
 * The level number stands after its noun, so the sentence needs no inflection to suit it: level 5
 * gives "Poziom 5 ukończony" and level 22 gives "Poziom 22 ukończony". The pause warning uses the
 * impersonal 'udało się zdobyć', which avoids a past tense that would differ for a man and a
 * woman. guide_drag names left before right, so it has to change if the guide's steps change
 * order.
 */
export const battle: Texts = {
  guide_drag: 'Prowadź samolot palcem! Najpierw w lewo, potem w prawo.',
  guide_speaker: 'Instruktor',
  guide_goon: 'Dotknij, by kontynuować',

  tips_helpTile: 'Zestrzelono cię',
  tips_helpIntroduce: 'Od razu wracasz w powietrze?',
  tips_helpTips: lines('Samolot zostanie naprawiony', 'i walka potoczy się dalej.'),
  tips_victoryText: 'Co za moc! Poziom ukończony.',
  tips_victoryLast: lines('To był ostatni poziom.', 'Niebo należy do ciebie.'),
  tips_victoryCleared: 'Poziom {1} ukończony',
  tips_victoryNext: 'Następny',
  tips_victoryBack: 'Wróć',
  tips_victoryEndlessNext: 'Następny',
  tips_victoryEndlessBack: 'Wróć',
  tips_defeatReached: 'Poziom {1} osiągnięty. Jeszcze raz?',
  tips_defeatTips: 'Oto jak urosnąć w siłę',
  tips_defeatBack: 'Wróć',
  tips_defeatAgain: 'Jeszcze raz',
  tips_pauseGameTile: 'Walka wstrzymana',
  tips_pauseGameContent: 'Jeśli teraz wyjdziesz, wszystko, co udało się zdobyć w tej walce, przepadnie.',
  tips_pauseGameCancel: 'Leć dalej',
  tips_pauseGameQuit: 'Wyjdź',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Zbieraj energię na umiejętności',
  JumpExcel_jump_name_7: 'Ulepsz ekwipunek',
  JumpExcel_jump_name_8: 'Poszukaj w sklepie czegoś lepszego',
};
