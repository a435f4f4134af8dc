/*
 * Holds the German battle texts as a flat table that de.ts spreads into the table of the whole
 * language.
 */
import { lines, type Texts } from '../Texts';

/**
 * {1} stands for a level in both texts that use it: with 7, tips_victoryCleared reads "Level 7
 * geschafft" and tips_defeatReached "Bis Level 7 gekommen. Noch einmal?". The texts built with
 * lines hold two lines each, split where the sentence allows a pause; a longer translation can
 * take another part instead of a line break typed into the string.
 */
export const battle: Texts = {
  guide_drag: 'Zieh dein Flugzeug erst nach links, dann nach rechts!',
  guide_speaker: 'Ausbilder',
  guide_goon: 'Tippe, um fortzufahren',

  tips_helpTile: 'Abgeschossen',
  tips_helpIntroduce: 'Gleich wieder in die Luft?',
  tips_helpTips: lines('Dein Flugzeug wird repariert', 'und das Gefecht geht weiter.'),
  tips_victoryText: 'Was für ein Flug! Dieses Level ist geschafft.',
  tips_victoryLast: lines('Das war das letzte Level.', 'Der Himmel gehört dir.'),
  tips_victoryCleared: 'Level {1} geschafft',
  tips_victoryNext: 'Nächstes Level',
  tips_victoryBack: 'Zurück',
  tips_victoryEndlessNext: 'Nächstes Level',
  tips_victoryEndlessBack: 'Zurück',
  tips_defeatReached: 'Bis Level {1} gekommen. Noch einmal?',
  tips_defeatTips: 'So wirst du stärker',
  tips_defeatBack: 'Zurück',
  tips_defeatAgain: 'Noch einmal',
  tips_pauseGameTile: 'Gefechtspause',
  tips_pauseGameContent: 'Wenn du jetzt gehst, verlierst du, was du in diesem Gefecht gewonnen hast.',
  tips_pauseGameCancel: 'Weiterfliegen',
  tips_pauseGameQuit: 'Verlassen',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Sammle Energie für deine Fähigkeiten',
  JumpExcel_jump_name_7: 'Verbessere deine Ausrüstung',
  JumpExcel_jump_name_8: 'Im Shop gibt es Besseres',
};
