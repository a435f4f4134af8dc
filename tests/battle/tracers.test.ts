/*
 * Flies short battles and checks how the shots look: width, picture, lean and opacity. Each test
 * puts a new Fight into the shared `fight`, advances it with play or step, and reads the nodes
 * under the screen's bullet layer afresh after each change. The hook after each test ends whatever
 * `fight` holds, so a test assigns it first and uses no second one.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Sprite } from 'engine';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { Receding, Translucent } from 'content/YuZhiTi/Receding';
import { Tracer } from 'content/YuZhiTi/Tracer';
import { Fight } from './Fight';
import { loadContent } from './loadContent';
import { newPlayer } from './newPlayer';

let fight: Fight;

beforeAll(loadContent);
afterEach(() => {
  fight.game.outGame();
  fight.leave();
});

const tracers = (shot: string) =>
  fight.screen.bullet.getComponentsInChildren(Tracer).filter((tracer) => tracer.shot === shot);

// All three pieces fire a shot of the same name, so only the width and the ending of the picture's
// name tell them apart.
test.each([
  [30011, 0.85, '_plain'],
  [30014, 1.25, ''],
  [30012, 1, '_plain'],
])('the shots of %i look as good as it is', (piece, width, form) => {
  const shot = 'bullet_normal_3_2001';
  fight = new Fight({ level: 2, player: newPlayer(1, [[piece]]) });
  fight.play(1);
  const { node } = tracers(shot)[0];
  expect([node.scaleX, node.getComponent(Sprite)!.picture]).toEqual([width, `YuZhiTi/bullet/${shot}${form}`]);
});

test.each([-12, 12])('a stream hangs at its muzzle while the plane moves aside by %i', (step) => {
  fight = new Fight({ level: 2, player: newPlayer(1, [[40011]]) });
  fight.play(1.5);
  for (let i = 0; i < 14; i++) {
    fight.screen.player.x += step;
    fight.step();
  }
  // A tracer that stands straight has an angle of -90, so adding 90 leaves its lean: -87.3 becomes
  // 3.
  const leans = tracers('bullet_normal_2_4').map(({ node }) => Math.round(node.angle + 90));
  expect(new Set(leans.map(Math.sign))).toContain(Math.sign(step));
  // Zero may be among the signs, for tracers that stand straight; the side opposite to the step
  // may not.
  expect(new Set(leans.map(Math.sign))).not.toContain(-Math.sign(step));
});

test('shots keep their direction while the battle stands still', () => {
  fight = new Fight({ level: 2, player: newPlayer(1, [[30011]]) });
  // As long as it takes for one to be caught on its muzzle.
  for (let i = 0; i < 60; i++) {
    // Each round checks the leans after two steps at a standstill, then lets the battle run for
    // one, so that 60 successive moments are tried.
    fight.game.runing = false;
    fight.step();
    fight.step();
    const leans = tracers('bullet_normal_3_2001').map(({ node }) => Math.round(node.angle + 90));
    expect(leans.filter(Math.abs)).toEqual([]);
    fight.game.runing = true;
    fight.step();
  }
});

test('planes show through the fire of all weapons at once', () => {
  fight = new Fight({ level: 2, player: newPlayer(1, [[30011]]) });
  fight.play(1);
  const brightest = () =>
    Math.max(...fight.screen.bullet.getComponentsInChildren(Receding).map(({ node }) => node.opacity));
  const alone = brightest();
  const allWeapons = String(PlaneGoodsExcel.goods[99]!.skill).split(';');
  for (const id of allWeapons) SkillMgr.ins.useSkill(Number(id), UseSkillEnum.plane, fight.plane.node);
  fight.play(2);
  expect(brightest()).toBeLessThan(0.6 * alone);
});

test('a boss shows through the beams of the player', () => {
  fight = new Fight({ level: 2, player: newPlayer(1, [[40021]]) });
  const beams = () =>
    fight.screen.bullet.getComponentsInChildren(Translucent).map(({ node }) => node.opacity);
  fight.play(1.5);
  // A set of one value says that all beams are equally opaque, and also that there is a beam at
  // all.
  expect(new Set(beams())).toEqual(new Set([255]));
  fight.screen.pb_Boss.node.active = true;
  fight.play(0.1);
  expect(new Set(beams())).toEqual(new Set([191]));
});

test('the plane shows through the missiles that leave it, and they fade after a victory', () => {
  fight = new Fight({ level: 2, player: newPlayer(1, [[40101]]) });
  const missiles = () => {
    const { bullet, player } = fight.screen;
    return bullet.children
      .filter(({ name }) => name.includes('missile'))
      .map(({ x, y, opacity }) => ({ away: Math.hypot(x - player.x, y - player.y), opacity }));
  };
  const near: number[] = [];
  const far: number[] = [];
  for (let i = 0; i < 120; i++) {
    fight.step();
    // Missiles between 90 and 200 away are still changing, so their opacity goes into an array
    // that is thrown away.
    for (const { away, opacity } of missiles()) (away < 90 ? near : away > 200 ? far : []).push(opacity);
  }
  expect(Math.max(...near)).toBeLessThan(100);
  expect(Math.min(...far)).toBe(255);

  // After a victory nothing is left for them to hit.
  fight.screen.playerLeave();
  fight.play(0.6);
  expect(missiles()).toEqual([]);
});
