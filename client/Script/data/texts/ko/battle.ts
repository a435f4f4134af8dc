/*
 * Supplies the Korean battle texts, from the first flying lesson to the victory, defeat and pause
 * dialogs and the hints on getting stronger.
 */
import { lines, type Texts } from '../Texts';

/**
 * The particle after the level number in tips_defeatReached is the same after any final sound, so
 * the sentence fits each number: 12 gives "스테이지 12까지 도달! 한 번 더?". Both pieces of tips_helpTips
 * make a single sentence, and neither can stand alone.
 */
export const battle: Texts = {
  guide_drag: '드래그해서 비행한다! 먼저 왼쪽, 다음은 오른쪽.',
  guide_speaker: '교관',
  guide_goon: '터치하여 계속',

  tips_helpTile: '격추당했습니다',
  tips_helpIntroduce: '바로 다시 날아오를까요?',
  tips_helpTips: lines('기체를 수리하고', '전투를 이어 갑니다.'),
  tips_victoryText: '멋진 비행! 스테이지를 클리어했습니다.',
  tips_victoryLast: lines('모든 스테이지를 정복했습니다.', '이제 하늘은 파일럿의 것입니다.'),
  tips_victoryCleared: '스테이지 {1} 클리어',
  tips_victoryNext: '다음 스테이지',
  tips_victoryBack: '나가기',
  tips_victoryEndlessNext: '다음 스테이지',
  tips_victoryEndlessBack: '나가기',
  tips_defeatReached: '스테이지 {1}까지 도달! 한 번 더?',
  tips_defeatTips: '더 강해지는 방법',
  tips_defeatBack: '나가기',
  tips_defeatAgain: '재도전',
  tips_pauseGameTile: '전투 일시 정지',
  tips_pauseGameContent: '지금 나가면 이번 전투에서 얻은 것을 모두 잃습니다.',
  tips_pauseGameCancel: '계속 비행',
  tips_pauseGameQuit: '나가기',

  // What helps after a defeat.
  JumpExcel_jump_name_6: '에너지를 모아 스킬에 써 보세요',
  JumpExcel_jump_name_7: '장비를 강화해 보세요',
  JumpExcel_jump_name_8: '상점에서 더 좋은 장비를 찾아보세요',
};
