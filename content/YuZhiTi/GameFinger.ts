import { node, prefab } from 'engine';
import { GameFinger } from 'client/Script/game/guide/GameFinger';
import { iconSprite, pulse } from 'content/kit';

/** Points with its tip at a button. */
export const hintFinger = prefab('GameFinger', () =>
  node('GameFinger', { with: [new GameFinger()] }, [
    iconSprite('finger', 'finger', 120, { x: 35, y: -48, with: [pulse(0.9, 1.15)] }),
  ]),
);
