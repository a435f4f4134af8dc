import { type BundleSource, pictures } from 'engine';

const folder = 'GamePictures/';

/** The pictures of the interface, by the names that tables give them. */
export const bundle: BundleSource = {
  get: (path, kind = 'picture') =>
    kind === 'picture' && pictures.find(folder + path) ? folder + path : undefined,
  list: (start, kind = 'picture') =>
    kind === 'picture' ? pictures.names(folder + start).map((name) => name.slice(folder.length)) : [],
};
