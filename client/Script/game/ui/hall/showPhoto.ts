import type { Sprite } from 'engine';
import { loadPicture } from 'client/Tool/httpRequest/loadPicture';
import { DataMgr } from 'client/Script/game/manager/DataMgr';

/** Shows the player's own picture, if the platform has one, in place of the pilot. */
export function showPhoto(head: Sprite): void {
  const url = DataMgr.ins.useInfo?.personPhoto;
  if (!url) return;
  loadPicture(url).then(
    (picture) => head.valid && (head.picture = picture),
    (error) => console.warn("The player's picture can't be loaded", error),
  );
}
