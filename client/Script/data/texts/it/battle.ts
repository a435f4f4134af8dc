/*
 * Supplies the Italian texts of a battle: the flying lesson, the offer to return after being shot
 * down, and the victory, defeat and pause dialogs. Texts with a fixed break pass their pieces to
 * lines in reading order; the rest are plain strings.
 */
import { lines, type Texts } from '../Texts';

/**
 * The level number goes in for {1}: 12 gives "Livello 12 superato" after a win and "Livello 12
 * raggiunto. Ci riprovi?" after a defeat. The endless buttons repeat the wording of the normal
 * ones under keys of their own, so a new wording has to be entered in both places.
 */
export const battle: Texts = {
  guide_drag: 'Trascina per volare! Prima a sinistra, poi a destra.',
  guide_speaker: 'Istruttore',
  guide_goon: 'Tocca per continuare',

  tips_helpTile: 'Abbattuto',
  tips_helpIntroduce: 'Torni subito in volo?',
  tips_helpTips: lines('Il tuo aereo viene riparato', 'e la battaglia continua.'),
  tips_victoryText: 'Che potenza! Livello superato.',
  tips_victoryLast: lines("Era l'ultimo livello.", 'Il cielo è tuo.'),
  tips_victoryCleared: 'Livello {1} superato',
  tips_victoryNext: 'Avanti',
  tips_victoryBack: 'Indietro',
  tips_victoryEndlessNext: 'Avanti',
  tips_victoryEndlessBack: 'Indietro',
  tips_defeatReached: 'Livello {1} raggiunto. Ci riprovi?',
  tips_defeatTips: 'Ecco come diventare più forte',
  tips_defeatBack: 'Indietro',
  tips_defeatAgain: 'Riprova',
  tips_pauseGameTile: 'Battaglia in pausa',
  tips_pauseGameContent: 'Se esci ora, perderai quello che hai vinto in questa battaglia.',
  tips_pauseGameCancel: 'Continua',
  tips_pauseGameQuit: 'Esci',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Raccogli energia e spendila in abilità',
  JumpExcel_jump_name_7: "Potenzia l'equipaggiamento",
  JumpExcel_jump_name_8: 'Trova di meglio nel negozio',
};
