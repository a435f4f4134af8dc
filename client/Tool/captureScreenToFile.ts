import { director } from 'engine';
import { callHost } from './hostBridge';

const fileName = 'screenshot.png';

/** Saves what the screen shows: a native host keeps the file, a browser downloads it. */
export function captureScreenToFile(): void {
  const picture = director.output?.capture();
  if (!picture || callHost('saveFile', `${fileName}#${picture.split(',')[1]}`)) return;
  Object.assign(document.createElement('a'), { href: picture, download: fileName }).click();
}
