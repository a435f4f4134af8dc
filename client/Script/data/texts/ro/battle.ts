/*
 * Supplies the Romanian words for a battle: the flying lesson, the offer to take off again,
 * victory, defeat, pause and the hints after a defeat. Most are plain strings, and lines builds
 * those that are broken into two parts. Code looks the texts up by key, so the keys stay the same
 * in each language and only the values are translated.
 */
import { lines, type Texts } from '../Texts';

/**
 * {1} is replaced by the level when the text is shown: with 7, tips_victoryCleared reads "Ai
 * trecut nivelul 7". Keep the braces and the digit exactly, as the texts test compares them with
 * English. The Endless buttons repeat the words of the ordinary ones, yet they need their own
 * entries because that test looks up each English key separately.
 */
export const battle: Texts = {
  guide_drag: 'Trage cu degetul ca să zbori! Întâi la stânga, apoi la dreapta.',
  guide_speaker: 'Instructor',
  guide_goon: 'Atinge pentru a continua',

  tips_helpTile: 'Doborât',
  tips_helpIntroduce: 'Decolezi din nou chiar acum?',
  tips_helpTips: lines('Avionul tău e reparat', 'și lupta continuă.'),
  tips_victoryText: 'Ce zbor! Ai trecut nivelul.',
  tips_victoryLast: lines('Acesta a fost ultimul nivel.', 'Cerul e al tău.'),
  tips_victoryCleared: 'Ai trecut nivelul {1}',
  tips_victoryNext: 'Următorul',
  tips_victoryBack: 'Înapoi',
  tips_victoryEndlessNext: 'Următorul',
  tips_victoryEndlessBack: 'Înapoi',
  tips_defeatReached: 'Ai ajuns la nivelul {1}. Încă o dată?',
  tips_defeatTips: 'Uite cum devii mai puternic',
  tips_defeatBack: 'Înapoi',
  tips_defeatAgain: 'Din nou',
  tips_pauseGameTile: 'Luptă în pauză',
  tips_pauseGameContent: 'Dacă ieși acum, pierzi tot ce ai câștigat în această luptă.',
  tips_pauseGameCancel: 'Continuă',
  tips_pauseGameQuit: 'Ieși',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Adună energie și cheltuie-o pe abilități',
  JumpExcel_jump_name_7: 'Fă upgrade la echipament',
  JumpExcel_jump_name_8: 'Găsește ceva mai bun în magazin',
};
