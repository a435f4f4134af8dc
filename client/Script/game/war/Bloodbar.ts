import { type Node, ProgressBar, register, vec } from 'engine';
import CommonRes from 'client/Script/data/CommonRes';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { toSpace, worldPlace } from './places';

/** Clear room below the plane. */
const gap = 20;
/** Of the plane's width. */
const share = 0.6;
/** Between the bar's edge and its fill. */
const margin = 2.5;

const place = vec();

/** The small health bar below an enemy. It shows from the first wound on. */
export class Bloodbar extends NodeHelper {
  /** Whom it follows. */
  NodeParent: Node | null = null;
  offsetY = 0;
  ProgressBar: ProgressBar | null = null;

  initBloodbar(target: Node): void {
    this.NodeParent = target;
    this.ProgressBar = null;
    this.node.opacity = 0;
    this.scheduleOnce(this.fit);
  }

  private readonly fit = (): void => {
    const target = this.NodeParent;
    if (!target) return;
    const width = share * target.width;
    this.offsetY = -target.height / 2 - gap;
    this.node.width = width;
    this.ProgressBar = this.getComponent(ProgressBar);
    const fill = this.node.children[0];
    if (!fill) return;
    fill.x = -width / 2 + margin;
    fill.width = width - 2 * margin;
  };

  setProgress(ratio: number): void {
    if (ratio > 0) this.node.opacity = 255;
    if (this.ProgressBar) this.ProgressBar.progress = ratio;
  }

  override update(): void {
    if (this.NodeParent && !this.NodeParent.valid) this.NodeParent = null;
    if (!this.NodeParent || !this.node.parent) return;
    worldPlace(this.NodeParent, place);
    place.y += this.offsetY;
    this.node.setPosition(toSpace(this.node.parent, place));
  }
}

/** Puts a bar for an enemy into the layer of bars. */
export function addBloodbar(target: Node, bars: Node | null | undefined): Node | null {
  const prefab = prefabOf(CommonRes.res.Bloodbar.path);
  const bar = PoolMgr.get(prefab, bars);
  bar?.getComponent(Bloodbar)?.initBloodbar(target);
  return bar;
}

register('Bloodbar', Bloodbar);
