import { type Node, type Props, sprite } from 'engine';
import { group } from './group';
import { spin } from './motion';

const scene = (name: string) => `GamePictures/scene/${name}`;

/** The hangar's floor with its runway, from the screen's upper edge down. */
export const hangarBackdrop = (name = 'floor'): Node =>
  sprite(name, { picture: scene('hangar'), at: { top: 0, centerX: 0 } });

/** The shop's wall below a striped awning, whose upper edge lies `top` below the screen's. */
export const shopBackdrop = (name = 'wall', top = 112): Node =>
  group(name, { at: { left: 0, right: 0, top: 0, bottom: 0 } }, [
    sprite('paint', { picture: scene('shop'), at: { centerX: 0, centerY: 0 } }),
    sprite('awning', { picture: scene('awning'), at: { top, centerX: 0 } }),
  ]);

/** Planes over clouds, dark where the buttons of the login stand. It reaches beyond strips of unequal height, too. */
export const loginBackdrop = (name = 'picture'): Node =>
  sprite(name, { picture: 'resources/login', scale: 1.03, at: { centerX: 0, centerY: 0 } });

/** The game's title with the light behind it. */
export const gameTitle = (name = 'title', props: Props = {}): Node =>
  group(name, { width: 900, height: 470, ...props }, [
    sprite('light', { picture: 'resources/logo_light' }),
    sprite('logo', { picture: 'resources/logo' }),
  ]);

/** Slowly turning rays with a golden heart, behind rewards and victories. */
export const rays = (name = 'rays', props: Props = {}): Node =>
  group(name, props, [
    sprite('shafts', { picture: scene('rays'), with: [spin(60)] }),
    sprite('heart', { picture: 'GamePictures/fx/gold', scale: 3.2 }),
  ]);
