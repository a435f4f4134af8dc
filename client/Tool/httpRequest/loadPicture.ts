import { pictures } from 'engine';

/** Loads a picture from elsewhere. From then on its address is its name. */
export async function loadPicture(url: string): Promise<string> {
  if (pictures.find(url)) return url;
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = url;
  await image.decode();
  const { naturalWidth: w, naturalHeight: h } = image;
  const page = { file: url, width: w, height: h };
  pictures.addIndex({ pages: [page], pictures: { [url]: { page: 0, x: 0, y: 0, w, h } } });
  return url;
}
