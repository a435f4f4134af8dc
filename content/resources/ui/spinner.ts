import { type Node, node, sprite } from 'engine';
import { iconSprite, kit, spin } from 'content/kit';

/** Turns while the player waits. */
export const spinner = (name: string): Node =>
  node(name, {}, [
    sprite('disc', { picture: kit('round'), width: 210, height: 210 }),
    iconSprite('wheel', 'refresh', 96, { with: [spin(1.1)] }),
  ]);
