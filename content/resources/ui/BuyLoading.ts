import { Align, BlockInput, node, part, plain, prefab, sprite } from 'engine';
import { spinner } from './spinner';

const fill = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

/** Covers the screen while a purchase waits for its store. */
export const buyLoading = prefab('BuyLoading', () =>
  node('BuyLoading', { with: [fill(), new BlockInput()] }, [
    sprite('dim', { picture: plain, color: 0x050b1c, opacity: 150, with: [fill()] }),
    spinner('content'),
  ]),
);
