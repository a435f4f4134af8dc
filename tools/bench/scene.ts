/*
 * Times steps of the engine under three loads: moving sprites, many timers, and nodes that come
 * from a pool and go back. The loads run one after the other through the same director, and each
 * first destroys the tree of the one before, so that its nodes do not count again.
 */
import { Component, director, Node, node, part, Sprite } from 'engine';
import { allocated, median, type Bench } from './Bench';

class Flyer extends Component {
  speed = 100;
  override update(dt: number): void {
    const { node } = this;
    node.y += this.speed * dt;
    if (node.y > 1000) node.y = -1000;
  }
}

class Ticker extends Component {
  ticks = 0;
  /**
   * An arrow function in a field: each ticker has its own, and it keeps its `this` when passed on
   * as a callback.
   */
  tick = () => void this.ticks++;
}

const step = () => director.step(1 / 60);

function stage(): Node {
  director.root?.destroy();
  const root = new Node('root');
  director.run(root);
  return root;
}

function sprites(count: number): Node[] {
  return Array.from({ length: count }, (_, i) =>
    node(`sprite${i}`, { x: i % 900, with: [part(Sprite), part(Flyer, { speed: 50 + (i % 100) })] }),
  );
}

function moving() {
  const root = stage();
  for (const sprite of sprites(3000)) root.add(sprite);
  for (let i = 0; i < 200; i++) step();
  return [{ what: '3,000 moving sprites, one step', value: median(300, step), unit: 'ms', limit: 3 }];
}

function timers() {
  const root = stage();
  for (let i = 0; i < 10_000; i++) {
    const ticker = part(Ticker);
    root.add(node('ticker', { with: [ticker] }));
    // Intervals run from 0.05 to 1.04, so the timers do not all fall due in the same step.
    ticker.schedule(ticker.tick, 0.05 + (i % 100) / 100);
  }
  for (let i = 0; i < 200; i++) step();
  return [{ what: '10,000 timers, one step', value: median(300, step), unit: 'ms', limit: 1 }];
}

/** Bullets as a battle uses them: taken from their pool, flown, and put back. */
function pools() {
  const root = stage();
  const pool = Array.from({ length: 1000 }, () => node('bullet', { with: [part(Sprite)] }));
  const flying: Node[] = [];
  const round = () => {
    for (let i = 0; i < 50; i++) {
      const bullet = pool.pop()!;
      flying.push(bullet);
      bullet.setPosition(i, 0);
      root.add(bullet);
    }
    step();
    // From the tenth round on, 50 go out and the 50 oldest come back, which leaves 450 flying and
    // 550 in the pool. It never runs dry.
    if (flying.length < 500) return;
    for (let i = 0; i < 50; i++) {
      const bullet = flying[i];
      bullet.detach();
      pool.push(bullet);
    }
    // Moves the rest to the front within the same array; a new one each round would show up in the
    // memory figure.
    flying.copyWithin(0, 50);
    flying.length -= 50;
  };
  for (let i = 0; i < 2000; i++) round();
  return [
    { what: '50 nodes from a pool and 50 back, one step', value: median(300, round), unit: 'ms', limit: 1 },
    { what: '50 nodes from a pool and 50 back, memory', value: allocated(300, round), unit: 'kB', limit: 1 },
  ];
}

export const bench: Bench = () => [...moving(), ...timers(), ...pools()];
