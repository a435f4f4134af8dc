/*
 * Gives the Turkish wording for battle: the flying lesson, the offer to carry on after being shot
 * down, the victory, defeat and pause panels, and the hints on growing stronger. `lines` joins the
 * parts of the texts that come in two.
 */
import { lines, type Texts } from '../Texts';

/**
 * The dot after `{1}` makes the number an ordinal, so 3 reads `3. bölüm tamam`.
 */
export const battle: Texts = {
  guide_drag: 'Uçmak için sürükle! Önce sola, sonra sağa.',
  guide_speaker: 'Eğitmen',
  guide_goon: 'Devam etmek için dokun',

  tips_helpTile: 'Düşürüldün',
  tips_helpIntroduce: 'Hemen yeniden havalanalım mı?',
  tips_helpTips: lines('Uçağın onarılır', 've savaş devam eder.'),
  tips_victoryText: 'Ne güç ama! Bölüm tamam.',
  tips_victoryLast: lines('Bu son bölümdü.', 'Gökyüzü artık senin.'),
  tips_victoryCleared: '{1}. bölüm tamam',
  tips_victoryNext: 'Sonraki',
  tips_victoryBack: 'Geri',
  tips_victoryEndlessNext: 'Sonraki',
  tips_victoryEndlessBack: 'Geri',
  tips_defeatReached: '{1}. bölüme ulaştın. Bir daha?',
  tips_defeatTips: 'Güçlenmenin yolları',
  tips_defeatBack: 'Geri',
  tips_defeatAgain: 'Tekrar Dene',
  tips_pauseGameTile: 'Savaş Duraklatıldı',
  tips_pauseGameContent: 'Şimdi çıkarsan bu savaşta kazandıkların kaybolur.',
  tips_pauseGameCancel: 'Uçmaya Devam',
  tips_pauseGameQuit: 'Çık',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'Enerji topla, yeteneklere harca',
  JumpExcel_jump_name_7: 'Ekipmanını geliştir',
  JumpExcel_jump_name_8: 'Mağazada daha iyisini bul',
};
