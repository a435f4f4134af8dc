import { Align, register } from 'engine';
import { TypedText } from './TypedText';

/** Heights above the lower edge: with the button in the box, and with the whole screen for a button. */
const places: Record<string, readonly [custom: number, usual: number]> = {
  bg: [467, 111],
  goon: [514.5, 158.5],
  label: [567, 211],
  sp: [743.5, 387.5],
};

/** Talks to the player at the bottom of the screen, until a tap moves on. */
export class GuideBoxText extends TypedText {
  /** What a tap does. */
  onGo: (() => void) | null = null;

  show(text: string, onGo: () => void, isSlow = true): void {
    this.onGo = onGo;
    this.node.active = true;
    this.type(text, isSlow);
  }

  /** Called by the button. */
  touchGo(): void {
    this.onGo?.();
  }

  setCustom(isCustom: boolean): void {
    for (const [name, [custom, usual]] of Object.entries(places)) {
      const place = this.node.find(name)?.getComponent(Align);
      if (!place) continue;
      place.bottom = isCustom ? custom : usual;
      place.apply();
    }
    const button = this.node.find('btn_go');
    const sign = this.node.find('goon');
    if (!button || !sign) return;
    if (isCustom) button.setSize(180, 70);
    else button.setSize(1024, 1624);
    button.setPosition(isCustom ? sign.position : { x: 0, y: 0 });
  }
}

register('GuideBoxText', GuideBoxText);
