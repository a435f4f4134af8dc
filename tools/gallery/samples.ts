/*
 * Paints two sample pictures on a canvas and adds them to the engine's index as one page, given as
 * a data URL.
 */
import { pictures } from 'engine';

const size = 96;

/** Draws two pictures on a page of their own: a framed panel and a soft light. */
export function addSamples(): void {
  const canvas = document.createElement('canvas');
  canvas.width = 2 * size;
  canvas.height = size;
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#1c3868';
  pen.strokeStyle = '#7edaf8';
  pen.lineWidth = 6;
  pen.beginPath();
  // The line is 6 wide and centred on this edge, so it reaches from 2 to 8 and isn't cut.
  pen.roundRect(5, 5, size - 10, size - 10, 22);
  pen.fill();
  pen.stroke();
  pen.fillStyle = '#f59a22';
  pen.fillRect(40, 40, 16, 16);
  // Centred in the right half, at 144 and 48, it fades out at radius 48, the edge of its square.
  const light = pen.createRadialGradient(1.5 * size, size / 2, 0, 1.5 * size, size / 2, size / 2);
  light.addColorStop(0, 'rgb(255 200 90)');
  light.addColorStop(1, 'rgb(255 120 20 / 0)');
  pen.fillStyle = light;
  pen.fillRect(size, 0, size, size);
  pictures.addIndex({
    pages: [{ file: canvas.toDataURL(), width: canvas.width, height: canvas.height }],
    pictures: {
      'samples/panel': { page: 0, x: 0, y: 0, w: size, h: size, insets: [32, 32, 32, 32] },
      'samples/light': { page: 0, x: size, y: 0, w: size, h: size },
    },
  });
}
