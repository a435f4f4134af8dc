import { register, screen } from 'engine';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';

/** The ground below the level map: passes once while the map is scrolled from end to end. */
export class bgLevel extends TemplateUI {
  static ins: bgLevel | null = null;

  /** How far the picture can move. */
  scrollRange = 0;

  override onLoad(): void {
    if (bgLevel.ins !== this) this.destroy();
  }

  override start(): void {
    this.scrollRange = (this.node.find('bottom')?.height ?? 0) - screen.height;
  }

  override onDestroy(): void {
    if (bgLevel.ins === this) bgLevel.ins = null;
  }

  /** 0 at the start of the map, 1 at its end. */
  ShowHeightPercent(share: number): void {
    this.node.y = -this.scrollRange * share;
  }
}

register('bgLevel', bgLevel);
