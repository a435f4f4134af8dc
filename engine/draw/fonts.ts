import '@fontsource/exo-2/800.css';
import '@fontsource/exo-2/800-italic.css';
import '@fontsource/roboto-condensed/600.css';
import '@fontsource/roboto-condensed/800.css';
import brackets from '@fontsource/noto-sans-sc/files/noto-sans-sc-117-700-normal.woff2';
import { textScreen } from '../widgets/text/fonts';

const patience = 3000;
/** Latin letters, and the brackets in which headings and links stand. */
const first = 'a【】';

/** Loads the letters that every language needs. Others come when a text first has them. */
export async function loadFonts(): Promise<void> {
  const pen = document.createElement('canvas').getContext('2d')!;
  textScreen.measure = (text, font) => {
    pen.font = font;
    return pen.measureText(text).width;
  };
  addBrackets();
  const faces = ['italic 800 1em "Exo 2"', '600 1em "Roboto Condensed"', '800 1em "Roboto Condensed"'];
  const loaded = Promise.all(faces.map((face) => document.fonts.load(face, first))).catch(() => {});
  await Promise.race([loaded, new Promise((done) => setTimeout(done, patience))]);
}

/** The family itself lacks them. */
function addBrackets(): void {
  for (const weight of ['600', '800']) {
    const limits = { weight, unicodeRange: 'U+3010-3011' };
    document.fonts.add(new FontFace('Roboto Condensed', `url(${brackets})`, limits));
  }
}
