/*
 * Builds the popup in which a plane gains stars: the plane on a ring of light, its stars, the
 * material needed with a progress bar and button, and a scrolling list below. The row of stars is
 * made of four layers in the same place, from the unlit row up to the brightest. The PlaneUpUI
 * component on the popup handles the taps.
 */
import {
  Layout,
  node,
  type Node,
  part,
  prefab,
  progressBar,
  richText,
  scrollView,
  Skeleton,
  sprite,
} from 'engine';
import { PlaneUpUI } from 'client/Script/game/ui/PlaneUpUI';
import { caption, cellFrame, goldButton, kit, popup, progress, well } from 'content/kit';
import { skillTip } from './skillTip';

/**
 * Five tiles of 47, the width of one star in the strip; a share of 3 stars is 141 wide.
 */
const starsWidth = 235;
const starsY = 236;

/**
 * Tiled, so a narrower strip shows fewer stars instead of squeezed ones. Anchored at its left
 * edge, it grows to the right, and x at minus half of starsWidth centres the full row.
 */
const strip = (name: string, picture: string, width = starsWidth): Node =>
  sprite(name, { picture: kit(picture), kind: 'tiled', width, height: 47, anchorX: 0 });

/** Five stars, of which a share shines. */
const stars = (name: string, opacity = 255): Node =>
  progressBar(name, { width: starsWidth, height: 47, x: -starsWidth / 2, y: starsY, opacity }, [
    strip('bar', 'star_large'),
  ]);

/** The line with the name and the count has the whole width: the button stands below it. */
const material = () =>
  well('upPanel', { width: 820, height: 190, y: 96 }, [
    sprite('iconbg', { picture: cellFrame(0), x: -320, width: 156, height: 156 }),
    sprite('icon', { x: -320, width: 102, height: 102 }),
    caption('lbl_material', { key: 'tips_planeUpMaterial', look: 'small', anchorX: 0, x: -232, y: 68 }),
    richText('lbl_desc', { size: 28, anchorX: 0, x: -232, y: 31, align: 'left' }),
    progress('pbUp', { width: 350, height: 34, x: -57, y: -38, label: 'lbl_uph', text: '0%' }),
    goldButton('btn_up', { key: 'tips_planeUpAscend', width: 250, x: 264, y: -38, tap: 'touchUpStar' }),
  ]);

/**
 * The order of the star layers matters: unlit stars first, then the faint bar at opacity 90, then
 * the solid bar, then starMax, which starts with width 0 and so shows nothing. The faint bar is
 * seen just where it reaches beyond the solid one. The text img_max and the material panel share y
 * 96, so they'd overlap if both were active.
 */
export const planeStars = prefab('PlaneUpUI', () =>
  popup('PlaneUpUI', { width: 880, height: 1500, text: '', plate: 560, with: [new PlaneUpUI()] }, [
    sprite('light', { picture: 'GamePictures/hall/ring', y: 480, scale: 0.66 }),
    node('PlayPlaneSp', { y: 476, scale: 1.9, with: [new Skeleton()] }),
    Object.assign(strip('starZero', 'star_large_off'), { x: -starsWidth / 2, y: starsY }),
    stars('pb_starUp', 90),
    stars('pb_star'),
    Object.assign(strip('starMax', 'star_large', 0), { x: -starsWidth / 2, y: starsY }),
    material(),
    caption('img_max', { key: 'tips_equipUpMax', look: 'title', size: 54, color: 0xffd978, y: 96 }),
    caption('lbl_unlock', { key: 'tips_planeUpUnlock', look: 'heading', y: -40, width: 800 }),
    scrollView('sv', {
      ...{ width: 840, height: 654, y: -403 },
      content: { with: [part(Layout, { kind: 'column', gapY: 10 })] },
    }),
    skillTip(),
  ]),
);
