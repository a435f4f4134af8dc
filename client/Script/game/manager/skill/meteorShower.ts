import { screen } from 'engine';
import { randomNumber } from 'client/Tool/dice';
import { Volley } from './Volley';

/** Down and to the right, across the screen from both edges at which meteors come in. */
const slant = -55;

/** Meteors that fall in from above and from the left. */
export class meteorShower extends Volley {
  /** One more falls than a salvo would have. */
  protected override get isSpent(): boolean {
    return this.allMissileNumber < 0;
  }

  initBullet(angle = slant): void {
    const isFromLeft = randomNumber(0, 1) === 1;
    this.launch(angle, (width, height) =>
      isFromLeft
        ? { x: -(screen.width / 2 + width), y: randomNumber(height, 2085) - 1042.5 }
        : { x: randomNumber(0, 960 - height) - 480, y: screen.height / 2 + height },
    );
  }
}
