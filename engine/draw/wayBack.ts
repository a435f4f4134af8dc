/** Browsers pass over steps that were laid without a touch since the last "back": a few lie in reserve. */
const reserve = 5;

/**
 * Leads "back" into the game: of the browser, of a swipe, of the device's own button. `goBack` is false when the game
 * has nothing to go back from; the page is left then. Steps of the game's own lie over the page in the history.
 */
export function joinWayBack(goBack: () => boolean): void {
  const step = () => Number(history.state) || 0;
  let last = step();
  const lay = () => {
    while (last < reserve) history.pushState(++last, '');
  };
  window.addEventListener('pointerup', lay, true);
  window.addEventListener('popstate', () => {
    const isForward = step() > last;
    last = step();
    if (isForward) return;
    if (!goBack()) history.go(-last || -1);
    else if (!last) lay();
  });
}
