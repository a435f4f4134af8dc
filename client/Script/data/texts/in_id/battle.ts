/*
 * Holds the Indonesian texts shown around a battle, from the first flying lesson through revive,
 * victory, defeat and pause to the hints on getting stronger. Each key has one finished text, and
 * lines builds the two that are written in separate pieces.
 */
import { lines, type Texts } from '../Texts';

/**
 * tips_helpTips is one sentence split in two, the second piece starting in lower case with "dan",
 * so neither piece stands alone and their order matters. {1} takes the place of a level number:
 * with 7 there, tips_defeatReached says the player got to level 7. The pause text warns that
 * quitting loses what was earned in this battle, so it has to change if that rule does.
 */
export const battle: Texts = {
  guide_drag: 'Geser untuk terbang! Ke kiri dulu, lalu ke kanan.',
  guide_speaker: 'Instruktur',
  guide_goon: 'Ketuk untuk lanjut',

  tips_helpTile: 'Tertembak Jatuh',
  tips_helpIntroduce: 'Langsung terbang lagi?',
  tips_helpTips: lines('Pesawatmu diperbaiki', 'dan laga berlanjut.'),
  tips_victoryText: 'Mantap! Level ini berhasil kita lewati.',
  tips_victoryLast: lines('Itu tadi level terakhir.', 'Langit kini milikmu.'),
  tips_victoryCleared: 'Level {1} selesai',
  tips_victoryNext: 'Lanjut',
  tips_victoryBack: 'Kembali',
  tips_victoryEndlessNext: 'Lanjut',
  tips_victoryEndlessBack: 'Kembali',
  tips_defeatReached: 'Kamu sampai di level {1}. Sekali lagi?',
  tips_defeatTips: 'Begini cara jadi lebih kuat',
  tips_defeatBack: 'Kembali',
  tips_defeatAgain: 'Coba Lagi',
  tips_pauseGameTile: 'Laga Dijeda',
  tips_pauseGameContent: 'Kalau keluar sekarang, semua yang kamu dapat di laga ini akan hilang.',
  tips_pauseGameCancel: 'Terus Terbang',
  tips_pauseGameQuit: 'Keluar',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Kumpulkan energi untuk skill',
  JumpExcel_jump_name_7: 'Upgrade gear kamu',
  JumpExcel_jump_name_8: 'Cari gear yang lebih bagus di toko',
};
