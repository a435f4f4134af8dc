/*
 * Holds the Hindi labels of the missions screen as plain key and text pairs, covering its tabs,
 * story progress, rewards and the buttons on an entry.
 */
import type { Texts } from '../Texts';

/**
 * {1} marks where the chapter number belongs. The color tags around the text of task_storyStay are
 * markup, so translate between them and keep the pair intact.
 */
export const missions: Texts = {
  task_Tile: 'मिशन',
  task_DailyTile: 'डेली',
  task_StoryTile: 'स्टोरी',
  task_AchieveTile: 'उपलब्धियाँ',
  task_DailyGet: 'आज के संदूकों में',
  task_daily_time: 'नए मिशन आने में',
  task_achievePoint: 'उपलब्धि पॉइंट:',
  task_storyChapter: 'चैप्टर {1}',
  task_storyStay: '<color=#0fffff>कहानी अभी बाक़ी है</color>',
  task_storyAllCom: 'स्टोरी के अब तक के सारे चैप्टर पूरे हो गए',
  task_itemRw: 'इनाम:',
  task_itemBtnClaim: 'क्लेम',
  task_itemBtnGo: 'जाएँ',
  task_itemBtnCompleted: 'पूरा हुआ',
};
