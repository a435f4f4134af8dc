import { lines, type Texts } from '../Texts';

/** The lessons for beginners, pause, revive, victory and defeat. */
export const battle: Texts = {
  guide_drag: '¡Arrastra para volar! Primero a la izquierda, luego a la derecha.',
  guide_speaker: 'Instructor',
  guide_goon: 'Toca para seguir',

  tips_helpTile: 'Derribado',
  tips_helpIntroduce: '¿Despegar de nuevo ahora mismo?',
  tips_helpTips: lines('Tu avión queda reparado', 'y la batalla sigue.'),
  tips_victoryText: '¡Qué vuelo! Nivel superado.',
  tips_victoryLast: lines('Era el último nivel.', 'El cielo es tuyo.'),
  tips_victoryCleared: 'Nivel {1} superado',
  tips_victoryNext: 'Siguiente',
  tips_victoryBack: 'Volver',
  tips_victoryEndlessNext: 'Siguiente',
  tips_victoryEndlessBack: 'Volver',
  tips_defeatReached: 'Llegaste al nivel {1}. ¿Una vez más?',
  tips_defeatTips: 'Así te haces más fuerte',
  tips_defeatBack: 'Volver',
  tips_defeatAgain: 'Reintentar',
  tips_pauseGameTile: 'Batalla en pausa',
  tips_pauseGameContent: 'Si sales ahora, perderás lo que hayas ganado en esta batalla.',
  tips_pauseGameCancel: 'Seguir',
  tips_pauseGameQuit: 'Salir',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Junta energía y gástala en habilidades',
  JumpExcel_jump_name_7: 'Mejora tu equipo',
  JumpExcel_jump_name_8: 'Busca algo mejor en la tienda',
};
