/*
 * Supplies the Portuguese wording shown around a battle: the steering lesson, the offer to return
 * to the air, the victory, defeat and pause dialogs, and the advice for a stronger next attempt.
 * It is plain data that the Portuguese table spreads in, with lines used for the two messages
 * written as two pieces.
 */
import { lines, type Texts } from '../Texts';

/**
 * 'Fase' is feminine, so 'concluída' and 'última' agree with it and would have to change along
 * with the noun. {1} has to survive translation, or the level number has no place to go; for level
 * 12 the defeat text becomes "Você chegou à fase 12. Mais uma vez?". The pieces given to lines are
 * separate arguments, so moving words between them moves the break without touching the rest.
 */
export const battle: Texts = {
  guide_drag: 'Arraste para voar! Primeiro para a esquerda, depois para a direita.',
  guide_speaker: 'Instrutor',
  guide_goon: 'Toque para continuar',

  tips_helpTile: 'Abatido',
  tips_helpIntroduce: 'Voltar ao ar agora mesmo?',
  tips_helpTips: lines('Seu avião é consertado', 'e a batalha continua.'),
  tips_victoryText: 'Que voo! Fase concluída.',
  tips_victoryLast: lines('Essa foi a última fase.', 'O céu é seu.'),
  tips_victoryCleared: 'Fase {1} concluída',
  tips_victoryNext: 'Próxima fase',
  tips_victoryBack: 'Voltar',
  tips_victoryEndlessNext: 'Próxima fase',
  tips_victoryEndlessBack: 'Voltar',
  tips_defeatReached: 'Você chegou à fase {1}. Mais uma vez?',
  tips_defeatTips: 'Veja como ficar mais forte',
  tips_defeatBack: 'Voltar',
  tips_defeatAgain: 'De novo',
  tips_pauseGameTile: 'Batalha pausada',
  tips_pauseGameContent: 'Se sair agora, você perderá o que ganhou nesta batalha.',
  tips_pauseGameCancel: 'Continuar',
  tips_pauseGameQuit: 'Sair',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Junte energia e gaste em habilidades',
  JumpExcel_jump_name_7: 'Melhore seu equipamento',
  JumpExcel_jump_name_8: 'Ache coisa melhor na loja',
};
