/*
 * Supplies the Malay wording shown around a battle: the steering guide, the offer to fly on after
 * being shot down, the victory, defeat and pause dialogs, and the advice on growing stronger. It
 * is plain data, built once when the module loads; lines assembles the two messages that are
 * written in two pieces.
 */
import { lines, type Texts } from '../Texts';

/**
 * The keys are lookup names, so their spelling stays as it is, tips_helpTile included, and just
 * the values are translated. {1} holds the place of the level number: level 7 turns 'Tahap {1}
 * tamat' into "Tahap 7 tamat". The tips_victoryEndless labels repeat the words of the plain
 * victory labels under keys of their own, so rewording one pair leaves the other unchanged.
 */
export const battle: Texts = {
  guide_drag: 'Seret untuk terbang! Ke kiri dahulu, kemudian ke kanan.',
  guide_speaker: 'Jurulatih',
  guide_goon: 'Ketik untuk teruskan',

  tips_helpTile: 'Ditembak Jatuh',
  tips_helpIntroduce: 'Kembali ke udara sekarang juga?',
  tips_helpTips: lines('Pesawat anda dibaiki', 'dan pertempuran diteruskan.'),
  tips_victoryText: 'Memang padu! Kita berjaya menamatkan tahap ini.',
  tips_victoryLast: lines('Itulah tahap terakhir.', 'Langit kini milik anda.'),
  tips_victoryCleared: 'Tahap {1} tamat',
  tips_victoryNext: 'Seterusnya',
  tips_victoryBack: 'Kembali',
  tips_victoryEndlessNext: 'Seterusnya',
  tips_victoryEndlessBack: 'Kembali',
  tips_defeatReached: 'Anda sampai ke tahap {1}. Sekali lagi?',
  tips_defeatTips: 'Ini caranya untuk jadi lebih kuat',
  tips_defeatBack: 'Kembali',
  tips_defeatAgain: 'Cuba Lagi',
  tips_pauseGameTile: 'Pertempuran Dijeda',
  tips_pauseGameContent: 'Jika keluar sekarang, semua hasil anda dalam pertempuran ini akan hilang.',
  tips_pauseGameCancel: 'Terus Terbang',
  tips_pauseGameQuit: 'Keluar',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Kumpul tenaga untuk kemahiran',
  JumpExcel_jump_name_7: 'Naik taraf peralatan anda',
  JumpExcel_jump_name_8: 'Cari peralatan yang lebih baik di kedai',
};
