import { director } from '../time/Director';

/** A phone that lies on its side. One that shows its keys is never so wide. */
const sideways = matchMedia('(min-aspect-ratio: 3/2) and (max-height: 500px) and (pointer: coarse)');

const hint = `<svg viewBox="-50 -50 100 100" width="140" fill="none" stroke="#ffd978" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">
  <path d="M-42 -8a43 43 0 0 1 34 -34m-12 -4 13 3 -4 13" />
  <rect x="-19" y="-33" width="38" height="66" rx="7"><animateTransform attributeName="transform" type="rotate"
    values="-90;-90;0;0" keyTimes="0;.3;.6;1" dur="2.4s" repeatCount="indefinite" /></rect>
</svg>`;

/** Whether the player sees the game. Hidden pages get no frames; one on its side is covered by a hint to turn back. */
export const isSeen = (): boolean => !document.hidden && !sideways.matches;

/** Emits "hide" and "show". */
export function joinPresence(): void {
  const cover = document.createElement('div');
  cover.innerHTML = hint;
  let before = true;
  const look = () => {
    cover.style.cssText = `position:fixed;inset:0;background:#081126;display:${sideways.matches ? 'grid' : 'none'};place-items:center`;
    const now = isSeen();
    if (now !== before) director.events.emit(now ? 'show' : 'hide');
    before = now;
  };
  document.body.append(cover);
  sideways.addEventListener('change', look);
  document.addEventListener('visibilitychange', look);
  look();
}
