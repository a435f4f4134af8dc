import { lines, type Texts } from '../Texts';

/** The lessons for beginners, pause, revive, victory and defeat. */
export const battle: Texts = {
  guide_drag: 'Glisse pour voler ! D’abord à gauche, puis à droite.',
  guide_speaker: 'Instructeur',
  guide_goon: 'Touche pour continuer',

  tips_helpTile: 'Abattu',
  tips_helpIntroduce: 'Repartir tout de suite ?',
  tips_helpTips: lines('Ton avion est réparé', 'et le combat continue.'),
  tips_victoryText: 'Quelle puissance ! Niveau terminé.',
  tips_victoryLast: lines('C’était le dernier niveau.', 'Le ciel est à toi.'),
  tips_victoryCleared: 'Niveau {1} terminé',
  tips_victoryNext: 'Niveau suivant',
  tips_victoryBack: 'Retour',
  tips_victoryEndlessNext: 'Niveau suivant',
  tips_victoryEndlessBack: 'Retour',
  tips_defeatReached: 'Niveau {1} atteint. Encore une fois ?',
  tips_defeatTips: 'Comment gagner en puissance',
  tips_defeatBack: 'Retour',
  tips_defeatAgain: 'Réessayer',
  tips_pauseGameTile: 'Combat en pause',
  tips_pauseGameContent: 'Si tu quittes maintenant, ce que tu as gagné dans ce combat sera perdu.',
  tips_pauseGameCancel: 'Continuer',
  tips_pauseGameQuit: 'Quitter',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Dépense ton énergie en compétences',
  JumpExcel_jump_name_7: 'Améliore ton équipement',
  JumpExcel_jump_name_8: 'Trouve mieux à la boutique',
};
