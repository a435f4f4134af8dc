/*
 * Lays out the popup that offers a revive for ten diamonds or for a video, with a third button to
 * skip it. The HelpUI component sits on the popup, and the taps name their handlers as strings, so
 * renaming a handler there means changing it here too.
 */
import { prefab, sprite } from 'engine';
import { HelpUI } from 'client/Script/game/ui/HelpUI';
import { caption, cyanButton, goldButton, kit, popup } from 'content/kit';

/**
 * Spread first into the diamond button, so a key set after it, such as size, would win over one
 * added here.
 */
const price = { icon: 'diamond', text: '10', label: 'lbl_dia' };

export const reviveOffer = prefab('HelpUI', () =>
  popup(
    'HelpUI',
    {
      width: 860,
      height: 800,
      plate: 480,
      key: 'tips_helpTile',
      label: 'lbl_top',
      close: false,
      with: [new HelpUI()],
    },
    [
      sprite('ring', { picture: kit('ring'), scale: 1.5, y: 180 }),
      caption('lbl_number', { look: 'number', size: 110, y: 180 }),
      caption('lbl_mid', { key: 'tips_helpIntroduce', size: 36, color: 0xeaf4ff, wrap: 640, y: 6 }),
      goldButton('btn_diamond', {
        ...price,
        width: 384,
        height: 120,
        size: 54,
        y: -136,
        tap: 'touchDiamond',
      }),
      cyanButton('btn_ad', {
        icon: 'video',
        width: 384,
        height: 120,
        size: 54,
        x: -204,
        y: -136,
        tap: 'touchWacth',
      }),
      cyanButton('btn_skip', { key: 'tips_pauseGameQuit', width: 300, y: -290, tap: 'touchSkip' }),
    ],
  ),
);
