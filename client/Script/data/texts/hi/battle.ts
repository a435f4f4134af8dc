/*
 * Holds the Hindi texts around a battle: the flying lesson, the revive offer, victory, defeat and
 * pause, plus the hints on getting stronger. Most are single strings, while two are put together
 * by lines from separate pieces.
 */
import { lines, type Texts } from '../Texts';

/**
 * The pieces given to lines must keep their order: in tips_helpTips the second begins with "and"
 * and completes the first. {1} stands for the level, so with 12 in its place tips_victoryCleared
 * reads "लेवल 12 पार". The endless mode buttons have keys of their own, so rewording
 * tips_victoryNext leaves tips_victoryEndlessNext as it was.
 */
export const battle: Texts = {
  guide_drag: 'उड़ने के लिए ड्रैग करें! पहले बाएँ, फिर दाएँ।',
  guide_speaker: 'उस्ताद',
  guide_goon: 'आगे बढ़ने के लिए टैप करें',

  tips_helpTile: 'विमान ढेर',
  tips_helpIntroduce: 'तुरंत वापस उड़ान भरें?',
  tips_helpTips: lines('आपका विमान ठीक हो जाएगा', 'और लड़ाई जारी रहेगी।'),
  tips_victoryText: 'क्या बात है! यह लेवल पार हो गया।',
  tips_victoryLast: lines('यह आख़िरी लेवल था।', 'अब आसमान आपका है।'),
  tips_victoryCleared: 'लेवल {1} पार',
  tips_victoryNext: 'अगला लेवल',
  tips_victoryBack: 'वापस',
  tips_victoryEndlessNext: 'अगला लेवल',
  tips_victoryEndlessBack: 'वापस',
  tips_defeatReached: 'आप लेवल {1} तक पहुँचे। एक बार और?',
  tips_defeatTips: 'ऐसे बढ़ाएँ अपनी ताक़त',
  tips_defeatBack: 'वापस',
  tips_defeatAgain: 'फिर से',
  tips_pauseGameTile: 'लड़ाई रुकी है',
  tips_pauseGameContent: 'अभी छोड़ने पर इस लड़ाई में जो कुछ मिला है, सब चला जाएगा।',
  tips_pauseGameCancel: 'उड़ते रहें',
  tips_pauseGameQuit: 'छोड़ें',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'एनर्जी बटोरें और स्किल पर लगाएँ',
  JumpExcel_jump_name_7: 'अपना इक्विपमेंट अपग्रेड करें',
  JumpExcel_jump_name_8: 'शॉप में बेहतर इक्विपमेंट ढूँढें',
};
