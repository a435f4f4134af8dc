import { Align, Node, type Point, register } from 'engine';
import { GridListView } from './GridListView';

type Place = Required<Pick<Point, 'x' | 'y'>>;
/** A former child of a cell, as it was in the cell. */
type Part = Node & { initPos?: Place; initActive?: boolean };
/** A cell with its former children. */
type LayeredCell = Node & { list?: Part[] };

/**
 * A grid that draws all cells first, then the first child of every cell, then the second, and so on: the children
 * leave their cells for layers of their own, and follow them. No screen has one yet.
 */
export class GridLayerListView extends GridListView {
  /** A layer for each child of a cell. */
  contents: Node[] = [];
  /** Holds the cells themselves. */
  itemLayer: Node | null = null;

  override init(): void {
    if (!this.initParam()) return this.finish();
    this.createLayers();
    this.addItems();
  }

  /** Builds the grid anew for the same number of entries. */
  reInit(): void {
    this.reset(this.totalCount);
  }

  /** Cells go back to their pool whole. */
  override clear(): void {
    for (const cell of this.items) this.collect(cell);
    super.clear();
    this.itemLayer = null;
    this.contents = [];
  }

  private collect(cell: LayeredCell): void {
    for (const part of cell.list ?? []) {
      if (!part.valid || !cell.valid) continue;
      cell.add(part);
      part.setPosition(part.initPos!);
      part.active = part.initActive!;
    }
    cell.list = [];
  }

  setLayer(layer: Node, content: Node): void {
    layer.setSize(content.width, content.height);
    layer.setAnchor(content.anchorX, content.anchorY);
  }

  createLayers(): void {
    const content = this.content!;
    if (!this.itemLayer) {
      const sample = this.getItem()!;
      this.itemLayer = content.add(new Node());
      this.contents = sample.children.map(() => content.add(new Node()));
      this.putItem(sample);
    }
    for (const layer of [this.itemLayer, ...this.contents]) this.setLayer(layer, content);
  }

  override attachItem(node: LayeredCell): void {
    if (node.parent) return this.setItemActive(node, true);
    node.list = [...node.children];
    node.list.forEach((part, i) => {
      const align = part.getComponent(Align);
      if (align) part.removeComponent(align);
      part.initPos = { x: part.x, y: part.y };
      part.initActive = part.active;
      this.contents[i].add(part);
    });
    this.itemLayer!.add(node);
  }

  override setItemPosition(node: LayeredCell, x: number, y: number): void {
    super.setItemPosition(node, x, y);
    for (const part of partsOf(node)) part.setPosition(x + part.initPos!.x, y + part.initPos!.y);
  }

  override setItemPositionX(node: LayeredCell, x: number): void {
    super.setItemPositionX(node, x);
    for (const part of partsOf(node)) part.x = x + part.initPos!.x;
  }

  override setItemPositionY(node: LayeredCell, y: number): void {
    super.setItemPositionY(node, y);
    for (const part of partsOf(node)) part.y = y + part.initPos!.y;
  }

  override setItemActive(node: LayeredCell, active: boolean): void {
    super.setItemActive(node, active);
    for (const part of partsOf(node)) part.active = active;
  }
}

const partsOf = (cell: LayeredCell): Part[] => (cell.list ?? []).filter((part) => part.initPos);

register('GridLayerListView', GridLayerListView);
