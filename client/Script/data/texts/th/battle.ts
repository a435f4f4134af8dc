/*
 * Supplies the Thai words for a battle, from the flying lesson through victory, defeat and pause
 * to the hints after a defeat. Code finds them by key, so only the values differ from the other
 * languages. Texts that need a break in a set place are given to lines in two parts.
 */
import { lines, type Texts } from '../Texts';

/**
 * Thai puts no spaces between words, so the two parts given to lines settle where tips_helpTips
 * and tips_victoryLast break. The spaces inside other texts separate phrases and are part of the
 * wording. {1} keeps a space on either side in the middle of a sentence: with 7,
 * tips_victoryCleared reads "ผ่านด่าน 7 แล้ว".
 */
export const battle: Texts = {
  guide_drag: 'ลากเพื่อบิน! ไปทางซ้ายก่อน แล้วค่อยไปทางขวา',
  guide_speaker: 'ครูฝึก',
  guide_goon: 'แตะเพื่อไปต่อ',

  tips_helpTile: 'โดนยิงตก',
  tips_helpIntroduce: 'กลับขึ้นฟ้าเลยไหม?',
  tips_helpTips: lines('ซ่อมเครื่องบินให้ใหม่', 'แล้วรบต่อได้เลย'),
  tips_victoryText: 'แรงเกินต้าน! ผ่านด่านนี้แล้ว',
  tips_victoryLast: lines('นี่คือด่านสุดท้าย', 'ท้องฟ้าเป็นของคุณแล้ว'),
  tips_victoryCleared: 'ผ่านด่าน {1} แล้ว',
  tips_victoryNext: 'ด่านต่อไป',
  tips_victoryBack: 'กลับ',
  tips_victoryEndlessNext: 'ด่านต่อไป',
  tips_victoryEndlessBack: 'กลับ',
  tips_defeatReached: 'ไปถึงด่าน {1} แล้ว อีกสักรอบไหม?',
  tips_defeatTips: 'อยากเก่งขึ้น ลองทางนี้',
  tips_defeatBack: 'กลับ',
  tips_defeatAgain: 'ลองใหม่',
  tips_pauseGameTile: 'พักการรบ',
  tips_pauseGameContent: 'ถ้าออกตอนนี้ ของที่ได้ในการรบครั้งนี้จะหายไป',
  tips_pauseGameCancel: 'บินต่อ',
  tips_pauseGameQuit: 'ออก',

  // What helps after a defeat.
  JumpExcel_jump_name_6: 'เก็บพลังงานในด่านไว้กดใช้สกิล',
  JumpExcel_jump_name_7: 'อัปเกรดอุปกรณ์',
  JumpExcel_jump_name_8: 'หาของดีกว่านี้ในร้านค้า',
};
