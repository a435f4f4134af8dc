/*
 * Builds the popup for a lost connection: an icon, two texts and a button. The refresh icon shares
 * the button's place at y -170 and starts at opacity 0, so at first only the button shows there.
 */
import { prefab } from 'engine';
import { netUI } from 'client/Script/game/ui/netUI';
import { caption, goldButton, iconSprite, popup } from 'content/kit';

export const netOverlay = prefab('netUI', () =>
  popup('netUI', { width: 720, height: 560, close: false, vanishes: true, with: [new netUI()] }, [
    iconSprite('sign', 'offline', 110, { y: 170 }),
    caption('lbl_title', { key: 'netUI_tile', look: 'title', size: 50, y: 62, width: 620 }),
    caption('lbl_txt', { key: 'netUI_txt', size: 32, y: -34, width: 600, height: 100, wrap: 600 }),
    goldButton('btn_out', { key: 'netUI_btn', y: -170, width: 380, tap: 'touchOut' }),
    // Mirrored: it turns to the left.
    iconSprite('ball', 'refresh', 92, { y: -170, scaleX: -1, opacity: 0 }),
  ]),
);
