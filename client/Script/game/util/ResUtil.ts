import { type Node, type Point, vec } from 'engine';
import type { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';

const autoPlay = 'EffectAutoPlay';

/** Makes effects and other nodes from prefabs that are loaded. */
export class ResUtil {
  /** Shows an effect; nothing, with a warning, if it isn't loaded. */
  static playEffect(
    name: string,
    parent?: Node | null,
    addComponent = true,
    position: Point = vec(),
  ): Node | undefined {
    const prefab = name ? ResMgr.ins.getAsset(abBundleNameEnum.Effect, name, 'prefab') : null;
    if (!prefab) {
      console.warn('Not found TeXiao =', name);
      return undefined;
    }
    const node = PoolMgr.getNode(prefab, parent);
    node.setPosition(position);
    const player = node.getComponent<EffectAutoPlay>(autoPlay);
    if (player) player.play();
    else if (addComponent) node.addComponent<EffectAutoPlay>(autoPlay).play();
    return node;
  }

  /** As `playEffect`, but nothing without a parent. */
  static playEffectInNode(
    name: string,
    parent?: Node | null,
    addComponent = true,
    position: Point = vec(),
  ): Node | undefined {
    return parent ? this.playEffect(name, parent, addComponent, position) : undefined;
  }

  static playEffectByIdInNode = this.playEffectInNode;

  /** Shows an effect in a layer, over a node that may lie elsewhere; nothing without the layer. */
  static playEffectOver(
    name: string,
    layer: Node | null | undefined,
    node: Node,
    addComponent = true,
  ): Node | undefined {
    return layer ? this.playEffect(name, layer, addComponent, layer.toLocal(node.worldPosition)) : undefined;
  }

  /** A new node, without a parent, that belongs to the caller. */
  static createNodeThroughAsset(bundle: string, path: string): Node | undefined {
    if (!bundle || !path) {
      console.warn('A node needs a bundle and a path', bundle, path);
      return undefined;
    }
    const prefab = ResMgr.ins.getAsset(bundle, path, 'prefab');
    if (!prefab) console.warn(`There is no prefab ${bundle}/${path}`);
    return prefab?.create();
  }
}
