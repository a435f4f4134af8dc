/*
 * Flies the plane from inside the page by stepping the game's clock itself, so a battle doesn't
 * depend on the speed of the machine. One call plays at most 300 frames of 1/60 second, five
 * seconds of battle. On every fourth frame `choose` weighs places to the left and right by where
 * planes and shots will soon be, and the finger moves towards the best one on each frame.
 */
import type { Director, input, Node, Output } from 'engine';
import type { InspectedScene } from 'engine/draw/inspect';
import type { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { Bullet } from 'client/Script/game/war/Bullet';

export type Scene = InspectedScene & { GameMgr: GameMgr; director: Director; input: typeof input };
declare const window: { scene?: Scene };

/**
 * Runs in the page: plays some seconds of the battle at once, with a finger that keeps the plane below the nearest
 * enemy and out of the way of shots. True when no enemy is left.
 */
export function flyOn(enemyShot: number): boolean {
  const { GameMgr: game, director, input } = window.scene!;
  const reach = 30;
  const finger = 7;
  const isWon = () => game.nowPlane >= game.totalPlane;

  const planesOf = (battle: Node) =>
    battle
      .find('enemy')!
      .children.flatMap((holder) => holder.children)
      .map((plane) => ({ ...plane.worldPosition, vx: 0, vy: -400 }));
  const shotsOf = (battle: Node) =>
    battle
      .find('bullet')!
      .children.filter(({ group }) => group === enemyShot)
      .map((shot) => {
        const { x: vx, y: vy } = shot.getComponent<Bullet>('Bullet')!.velocity;
        return { x: shot.x, y: shot.y, vx, vy };
      });

  const choose = (battle: Node, x: number, y: number): number => {
    const planes = planesOf(battle);
    const threats = [...planes, ...shotsOf(battle)];
    const inSight = planes.filter((plane) => plane.y > -300 && plane.y < 900);
    const aim = inSight.sort((a, b) => a.y - b.y)[0]?.x ?? 0;
    // The lowest sum wins. Being 100 away from the aim costs 2, while a shot that will be right
    // there in 0.1 seconds costs 110 / 1.4, about 79, so dodging comes before shooting.
    const danger = (at: number) => {
      let sum = Math.abs(at - aim) * 0.02;
      for (const threat of threats) {
        for (const time of [0.1, 0.25, 0.4, 0.6]) {
          const away = Math.hypot(threat.x + threat.vx * time - at, threat.y + threat.vy * time - y);
          sum += Math.max(0, 110 - away) / (1 + 4 * time);
        }
      }
      return sum;
    };
    const places = [-240, -140, -70, -30, 0, 30, 70, 140, 240].map((step) => x + step);
    const open = places.filter((place) => Math.abs(place) <= 420);
    return open.sort((a, b) => danger(a) - danger(b))[0];
  };

  director.resume();
  // Nobody sees these frames.
  const output = director.output!;
  // Hides the output's own method behind an empty one, until the `delete` below uncovers it again.
  output.draw = () => {};
  const start = { x: 0, y: 0 };
  input.feed('start', finger, start);
  let goal = 0;
  for (let frame = 0; frame < 300 && !isWon(); frame++) {
    const battle = window.scene!.find('Canvas/GameUI');
    if (!battle) throw new Error('The battle is lost');
    const { x, y } = battle.find('player')!;
    if (frame % 4 === 0) goal = choose(battle, x, y);
    // At most 30 a frame: a goal 70 away takes several moves, each measured from where the plane
    // is by then.
    start.x += Math.max(-reach, Math.min(reach, goal - x));
    input.feed('move', finger, { ...start });
    director.step(1 / 60);
  }
  input.feed('end', finger, start);
  director.step(1 / 60);
  delete (output as Partial<Output>).draw;
  // Nobody flies until the next call, however long that takes.
  if (!isWon()) director.pause();
  return isWon();
}
