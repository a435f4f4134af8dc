import { type AssetKind, type AssetTypes, bundles, type Component, type Skeleton, type Sprite } from 'engine';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';

/** What each component was told to show last: assets may arrive in another order. */
const wanted = new WeakMap<Component, string>();

function load<K extends AssetKind>(
  onto: Component,
  path: string,
  bundle: string | undefined,
  kind: K,
  show: (asset: AssetTypes[K]) => void,
): void {
  if (wanted.get(onto) === path) return;
  wanted.set(onto, path);
  // What is loaded shows at once: cells that are drawn anew don't flicker.
  const known = bundles.get(bundle ?? 'GamePictures')?.get(path, kind);
  if (known) return show(known);
  const isWanted = () => onto.valid && wanted.get(onto) === path;
  ResMgr.ins.getResForBundle<K>(
    path,
    bundle,
    kind,
    (asset) => isWanted() && show(asset),
    () => isWanted() && wanted.delete(onto),
  );
}

/** Shows a picture of the interface as soon as it is there. */
export function showPicture(sprite: Sprite | null | undefined, name: string | undefined): void {
  if (!sprite || !name) return;
  load(sprite, name, undefined, 'picture', (picture) => {
    sprite.picture = picture;
    sprite.node.active = true;
  });
}

/** Shows a picture that is there, by its full name. */
export function setPicture(sprite: Sprite, name: string): void {
  wanted.set(sprite, name);
  sprite.picture = name;
}

/** Shows the model of a player's plane outside battle: it stands in the hangar, or flies (`idle`). */
export function showPlane(skeleton: Skeleton, planeId: number, clip: 'stand' | 'idle' = 'stand'): void {
  const model = PlayerPlaneExcel.plane[planeId]?.model;
  if (!model) return;
  load(skeleton, `${model}/${model}`, abBundleNameEnum.Spine, 'skeleton', (data) => {
    skeleton.data = data;
    skeleton.skin = 'hall';
    skeleton.set(0, clip, true);
  });
}
