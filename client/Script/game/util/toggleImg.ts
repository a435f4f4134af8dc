import { Component, type Node, register, Toggle } from 'engine';

const background = (node: Node) => node.find('Background');

/** Hides the child "Background" of a tab while the tab is chosen. */
export class toggleImg extends Component {
  toggle: Toggle | null = null;
  Background: Node | null = null;

  override onLoad(): void {
    this.toggle = this.getComponent(Toggle);
    this.Background = background(this.node);
    this.node.on('click', this.onToggleClick, this);
    this.show();
  }

  onToggleClick(): void {
    for (const sibling of this.node.parent?.children ?? []) {
      const other = sibling === this.node ? null : background(sibling);
      if (other) other.opacity = 255;
    }
    // The click comes before the change.
    this.scheduleOnce(this.show);
  }

  show(): void {
    if (this.Background) this.Background.opacity = this.toggle?.checked ? 0 : 255;
  }
}

register('toggleImg', toggleImg);
