/*
 * Builds the rewards screen: an open chest before turning rays, a shower of coins, diamonds and
 * sparks, a title, and a scrolling list for what was won.
 */
import { node, part, type ParticleData, Particles, prefab, scrollView, sprite } from 'engine';
import { RewardUI } from 'client/Script/game/ui/RewardUI';
import { caption, group, icon, overlay, rays, titlePlate } from 'content/kit';

/** Bursts out of the chest. */
const shower = (picture: string, burst: number, size: readonly [number, number]): ParticleData => ({
  picture,
  burst,
  ...{ duration: 0.1, life: [1.1, 1.9], area: [150, 20] },
  ...{ speed: [620, 1150], angle: 90, spread: 62, gravity: 1500, drag: 0.5 },
  ...{ startSize: size, turn: [0, 360], spin: [-160, 160], startOpacity: 255, endOpacity: 60 },
});

/**
 * Three separate showers, since each takes a single picture. Together they throw 36 particles
 * within a tenth of a second, which live between 1.1 and 1.9 seconds.
 */
const gains = [
  shower(icon('gold'), 16, [36, 62]),
  shower(icon('diamond'), 6, [38, 60]),
  shower('GamePictures/fx/spark', 14, [20, 46]),
];

/**
 * The showers come before the chest among the children, so the particles rise from behind it. The
 * list stands beside the 'all' group rather than in it, so a change to that group leaves the list
 * alone.
 */
export const rewards = prefab('RewardUI', () =>
  overlay('RewardUI', { dim: 242, outside: 'touchEnd', with: [new RewardUI()] }, [
    group('all', {}, [
      rays('rays', { y: 430, scale: 0.95 }),
      ...gains.map((data) => node('gains', { y: 500, with: [part(Particles, { data })] })),
      sprite('chest', { picture: 'GamePictures/chest/blue_open', y: 450, scale: 1.35 }),
      titlePlate('plate', { key: 'tips_rewardTile', width: 560, size: 58, y: 170 }),
      caption('lbl_name', { look: 'heading', size: 42, color: 0xffd978, y: -366, width: 800 }),
      caption('lbl_close', { key: 'tips_rewardClose', size: 32, y: -640, width: 800 }),
    ]),
    // Taps beside the cells close the screen as well.
    scrollView('sv', { width: 900, height: 650, y: -230, passesTouches: true }),
  ]),
);
