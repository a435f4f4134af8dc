/*
 * Builds a scrolling list of seven daily notes, each a framed row with an icon and a text.
 */
import { Layout, part, prefab, scrollView } from 'engine';
import { RecordUI } from 'client/Script/game/ui/RecordUI';
import { caption, framed, iconSprite, popup } from 'content/kit';

/**
 * The order pairs icons with texts: 'missions' goes with record_item_1 and 'skull' with
 * record_item_7. A new icon needs a text under the next number.
 */
const notes = ['missions', 'calendar', 'chest', 'mail', 'like', 'wrench', 'skull'];

/** What a pilot does each day. */
export const dailyNotes = prefab('RecordUI', () => {
  const screen = new RecordUI();
  const look = { key: 'record_title', outside: false } as const;
  const made = popup('RecordUI', { width: 850, height: 1150, ...look, with: [screen] }, [
    caption('lbl_tips', { key: 'tips11', size: 34, color: 0xeaf4ff, wrap: 720, y: 450 }),
    scrollView(
      'sv',
      {
        width: 800,
        height: 900,
        y: -80,
        content: { with: [part(Layout, { kind: 'column', gapY: 14, resize: true })] },
      },
      notes.map((sign, i) =>
        framed('item', 'row', { width: 752, height: 124 }, [
          iconSprite('icon', sign, 76, { x: -308 }),
          caption('lbl', {
            key: `record_item_${i + 1}`,
            anchorX: 0,
            align: 'start',
            size: 30,
            wrap: 560,
            x: -244,
          }),
        ]),
      ),
    ),
  ]);
  // The dim node is made by popup, so it can be handed over only now. The list's seven rows and
  // six gaps come to 952, a little more than its height of 900.
  screen.bg = made.at('dim');
  return made;
});
