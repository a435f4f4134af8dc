/*
 * Builds the popup that shows the agreement as a long text to scroll through, with one button to
 * confirm. LongText gets one prefab for paragraphs and one for headings, and sits on the scrolled
 * content together with the layout that stacks the lines.
 */
import { label, Layout, part, prefab, scrollView, ScrollView } from 'engine';
import { LoginTipsUI } from 'client/Script/game/ui/LoginTipsUI';
import { LongText } from 'client/Script/game/util/LongText';
import { goldButton, popup, well } from 'content/kit';

const width = 740;
const lines = { align: 'start', wrap: width } as const;

const paragraph = prefab('paragraph', () =>
  label('paragraph', { ...lines, size: 30, lineHeight: 1.3, color: 0xc3d5f0 }),
);
const heading = prefab('heading', () =>
  label('heading', { ...lines, size: 34, bold: true, lineHeight: 1.9, color: 0xffd978 }),
);

export const agreementScreen = prefab('LoginTipsUI', () => {
  const text = part(LongText, { paragraph, heading });
  // The content takes its height from the stacked lines, which gives the view its length to
  // scroll.
  const column = part(Layout, { kind: 'column', gapY: 14, paddingTop: 20, paddingBottom: 20, resize: true });
  const size = { width: 780, height: 1130 };
  const view = scrollView('sv', { ...size, y: 56, content: { width, with: [text, column] } });
  // Despite its name, "lbl" takes the LongText component and not a label.
  const screen = part(LoginTipsUI, { lbl: text, sv: view.getComponent(ScrollView)! });
  return popup(
    'LoginTipsUI',
    { width: 880, height: 1440, key: 'loginTipsUI_title', plate: 560, with: [screen] },
    [
      well('bg', { width: 800, height: 1150, y: 56 }),
      view,
      goldButton('btn_out', { key: 'tips_TipsOK', width: 340, y: -616, tap: 'touchOk' }),
    ],
  );
});
