/*
 * Builds a message box with a title, a text, a checkbox and two buttons, where cancel, OK and a
 * touch outside each have their own operation.
 */
import { prefab, sprite } from 'engine';
import { TipsUI } from 'client/Script/game/ui/TipsUI';
import { caption, checkBox, goldButton, kit, popup, redButton } from 'content/kit';

/**
 * A long message is shrunk to stay inside 740 by 210, clear of the checkbox below.
 */
const message = { width: 740, height: 210, wrap: 740, fit: 'shrink' } as const;
/**
 * Shared by both buttons, which add only their key, side and tap.
 */
const button = { width: 360, height: 96, size: 42, y: -226 };

export const messageBox = prefab('TipsUI', () =>
  popup('TipsUI', { width: 850, height: 640, close: false, outside: 'touchEnd', with: [new TipsUI()] }, [
    caption('lbl_title', { key: 'tips_TipsTile', look: 'title', size: 58, y: 240, width: 700 }),
    sprite('rule', { picture: kit('rule'), y: 186 }),
    caption('lbl_msg', { ...message, size: 36, color: 0xeaf4ff, y: 54 }),
    checkBox('tg_btn', { label: 'lbl_tips', x: -330, y: -96, tap: 'touchToggle' }),
    redButton('btn_cancel', { ...button, key: 'tips_TipsCancel', x: -200, tap: 'touchCancelEnd' }),
    goldButton('btn_ok', { ...button, key: 'tips_TipsOK', x: 200, tap: 'touchOKEnd' }),
  ]),
);
