import type { Container } from 'pixi.js';
import type { Component } from '../../scene/Component';
import type { Pages } from '../Pages';

/** What views need to know of the screen. */
export interface Device {
  pages: Pages;
  /** Device pixels per unit. */
  density: number;
}

/** Shows one component. */
export interface LookView {
  readonly component: Component;
  readonly object: Container;
  /** Follows the component and the node's size, anchor and colour; does nothing when they are the same. */
  sync(): void;
  destroy(): void;
}
