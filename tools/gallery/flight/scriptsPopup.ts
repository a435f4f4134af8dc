/*
 * Shows a phrase about take-off in eleven languages on one popup. The imports bring in the bold
 * Noto fonts, scriptsPopup adds their families to the engine's otherFamilies before it makes the
 * captions, and the OK button names closeUI, the method of the Opening part that lies on the
 * popup.
 */
import '@fontsource/noto-sans-arabic/700.css';
import '@fontsource/noto-sans-devanagari/700.css';
import '@fontsource/noto-sans-jp/700.css';
import '@fontsource/noto-sans-kr/700.css';
import '@fontsource/noto-sans-sc/700.css';
import '@fontsource/noto-sans-tc/700.css';
import '@fontsource/noto-sans-thai/700.css';
import { Animation, Component, type Node, otherFamilies, part, register } from 'engine';
import { caption, goldButton, popup } from 'content/kit';

const families = ['Arabic', 'Devanagari', 'Thai', 'KR', 'JP', 'SC', 'TC'].map((name) => `Noto Sans ${name}`);

const sayings = [
  ['English', 'Ready for take-off'],
  ['Türkçe', 'Kalkışa hazır'],
  ['Tiếng Việt', 'Sẵn sàng cất cánh'],
  ['Русский', 'К взлёту готов'],
  ['ไทย', 'พร้อมขึ้นบิน'],
  ['हिन्दी', 'उड़ान के लिए तैयार'],
  ['العربية', 'جاهز للإقلاع، 12 طائرة'],
  ['简体中文', '准备起飞'],
  ['繁體中文', '準備起飛'],
  ['日本語', 'まもなく離陸します'],
  ['한국어', '이륙 준비 완료'],
];

/** Opens and closes the popup that it lies on, which stays in the scene for the next time. */
export class Opening extends Component {
  openUI(): void {
    this.node.active = true;
    this.getComponent(Animation)!.play('open');
  }

  closeUI(): void {
    this.getComponent(Animation)!.play('close');
    // The node goes inactive only when the animation has finished. With once the listener goes
    // too, so it can't hide the popup after a later opening.
    this.node.once('finished', () => (this.node.active = false));
  }
}
register('Opening', Opening);

/** One sentence in every script that the game is written in. */
export function scriptsPopup(): Node {
  // A family that is listed already is skipped, so a second call adds no duplicates. New ones go
  // to the front one by one, which puts TC before Arabic.
  for (const family of families) if (!otherFamilies.includes(family)) otherFamilies.unshift(family);
  const rows = sayings.flatMap(([language, saying], i) => {
    // Eleven rows run from 420 down to -380, above the button at -490.
    const y = 420 - i * 80;
    return [
      caption('language', { text: language, look: 'small', x: -330, y, anchorX: 0, align: 'left' }),
      caption('saying', { text: saying, look: 'heading', x: 330, y, anchorX: 1, align: 'right', width: 430 }),
    ];
  });
  return popup('Scripts', { text: 'Texts', width: 760, height: 1180, with: [part(Opening)] }, [
    ...rows,
    goldButton('btn_ok', { text: 'OK', y: -490, width: 300, tap: 'closeUI' }),
  ]);
}
