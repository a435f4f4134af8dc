import { Button } from 'engine';
import { callHost } from 'client/Tool/hostBridge';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { launcher } from './launcher';

/** Buttons that lead out of a screen. */
const exits = ['btn_close', 'btn_back', 'btn_cancel', 'btn_recover'];
/** The darkness beside a window. */
const outside = 'dim';

/**
 * The player wants to go back, by the browser's or the device's own button: closes what lies on top, or pauses the
 * battle. False where there is nothing to go back from, which is in the hall and before the login.
 */
export function goBack(): boolean {
  const { node, islogin, GameUI, MainUI } = launcher();
  let isClosing = false;
  for (const { live, components } of [...node.drawOrder].reverse()) {
    const screen = components.find((component) => component instanceof TemplateUI);
    if (!live || !screen) continue;
    isClosing ||= screen.ui_closeing;
    if (screen.ui_closeing) continue;
    const buttons = screen.node.getComponentsInChildren(Button).filter((button) => button.node.live);
    const exit =
      buttons.find((button) => exits.includes(button.node.name)) ??
      buttons.find((button) => button.node.name === outside);
    if (exit) {
      exit.tap();
      return true;
    }
    // Something that must be answered.
    if (islogin && screen.node.find(outside)) return true;
  }
  GameUI?.touchPuse();
  // Who presses twice while a window closes wants to leave that window, not the game.
  return isClosing || (islogin && !MainUI) || callHost('end', 'back');
}
