/*
 * Builds the pause popup with a line of text, a settings button at the corner, and two buttons to
 * quit or go on.
 */
import { prefab } from 'engine';
import { PauseGameUI } from 'client/Script/game/ui/PauseGameUI';
import { caption, goldButton, iconSprite, popup, redButton, squareButton } from 'content/kit';

/**
 * No close button is asked for, so leaving goes through the buttons below.
 */
const frame = { window: 'img_window1', width: 820, height: 480, plate: 560, close: false };
/**
 * Shared by quit and go on. At 350 wide and x -192 and 192, they leave a gap of 34.
 */
const button = { width: 350, height: 110, size: 40, y: -130 };

export const pauseScreen = prefab('PauseGameUI', () =>
  popup(
    'PauseGameUI',
    { ...frame, key: 'tips_pauseGameTile', label: 'lbl_title', with: [new PauseGameUI()] },
    [
      squareButton('btn_setting', { icon: 'gear', size: 100, x: 386, y: 232, tap: 'touchSetting' }),
      iconSprite('img_stop', 'pause', 190, { y: 400 }),
      caption('lbl_mid', { key: 'tips_pauseGameContent', size: 36, color: 0xeaf4ff, wrap: 700, y: 62 }),
      redButton('btn_quit', { ...button, key: 'tips_pauseGameQuit', x: -192, tap: 'touchOut' }),
      goldButton('btn_recover', { ...button, key: 'tips_pauseGameCancel', x: 192, tap: 'touchClose' }),
    ],
  ),
);
