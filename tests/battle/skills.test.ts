/*
 * Uses skills in a running battle and measures their effect on enemies, on the plane and on the
 * buttons. Most tests write a skill row of their own into the shared table through use, place
 * planes that stand still with target, play some seconds and read the lost health as 1e6 - hp. The
 * plane's main gun is often switched off first, so that the skill alone does the damage. Rows put
 * into the tables outlive a battle, so they have to be deleted again. Each test creates its own
 * Fight before it calls a helper.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { Sprite } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { SkillRow } from 'client/Script/data/battle/rows';
import GunExcel from 'client/Script/data/GunExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { BuffMgr, GamesBuffEnum } from 'client/Script/game/manager/BuffMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { SkillMgr, SkillTypeEnum } from 'client/Script/game/manager/SkillMgr';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { Bullet, shotOrder } from 'client/Script/game/war/Bullet';
import { Bullet_Skill } from 'client/Script/game/war/bullet_skill';
import type { Enemy } from 'client/Script/game/war/Enemy';
import { MAIN_EMITTER_KEY } from 'client/Script/game/war/emitterKeys';
import { Player } from 'client/Script/game/war/Player';
import type { shield } from 'client/Script/game/war/shield';
import type { wingMan } from 'client/Script/game/war/wingMan';
import { Fight } from './Fight';
import { loadContent } from './loadContent';
import { newPlayer } from './newPlayer';

let fight: Fight;
/** The plane's own: a salvo of missiles, for 100 gold. */
const salvo = 103101;
/** Made for one test. */
const own = 77;

beforeAll(loadContent);

beforeEach(() => {
  for (const what of ['sendPlayerClickRecord', 'sendClientData'] as const)
    vi.spyOn(WskMgr.ins, what).mockResolvedValue();
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
});

afterEach(() => {
  fight.game.outGame();
  // The table is shared, so a row left behind would still be there for the next test.
  delete SkillExcel.skill[own];
  fight.leave();
  vi.restoreAllMocks();
});

const use = (row: Partial<SkillRow>, atk = 100, node = fight.screen.player) => {
  // The given row comes last and overrides the defaults. Power counts in ten-thousandths of atk,
  // so the default of 10000 with atk 100 deals 100.
  SkillExcel.skill[own] = { ...{ power: 10000, skillIcon: '', skillName: '', desc: '' }, ...row } as SkillRow;
  SkillMgr.ins.useSkill(own, UseSkillEnum.plane, node, atk);
};

/** A plane that stands still on the screen, and doesn't shoot. */
function target(x: number, y: number, fields: Partial<Enemy> = {}): Enemy {
  const { screen } = fight;
  const row = { showtime: 0, enemyID: 1001001, flyin: 'line_1001_1', flyinSpeed: 0, level: 1 };
  screen.createEnemyPlane(row, screen.enemy, screen.blood, true);
  const enemy = screen.enemy.getComponentsInChildren<Enemy>('Enemy').at(-1)!;
  enemy.emitter!.active = false;
  enemy.animtion!.stop();
  // x and y are meant on the screen, while the plane hangs under a parent with a place of its own,
  // so they are converted first.
  enemy.node.setPosition(enemy.node.parent!.toLocal({ x, y }));
  // With a million health it outlives the blows dealt here, and 1e6 - hp is the damage it took.
  // The extra fields come last, so they can override these.
  return Object.assign(enemy, { enter: true, hp: 1e6, MaxHP: 1e6 }, fields);
}

const missiles = () => fight.screen.bullet.getComponentsInChildren(Bullet_Skill);

describe('a skill bought with the gold of the battle', () => {
  test('costs its price, bursts among enemies, and cools down', () => {
    fight = new Fight({ level: 1 });
    const { game, screen } = fight;
    // Without its main gun, the plane can't add wounds that don't come from the skill.
    Player.inst!.emitterList[MAIN_EMITTER_KEY]!.emitter.active = false;
    const { btn_skill1: button, btn_skill2 } = screen;
    const look = () => [button.interactable, button.node.opacity];
    expect([look(), btn_skill2.node.active, screen.lbl_skill1.text]).toEqual([[false, 100], false, '100']);
    // One below the price and then exactly the price: the button must wake at 100, not beyond it.
    game.goldNum = 99;
    fight.step();
    expect(look()).toEqual([false, 100]);
    game.goldNum = 100;
    fight.step();
    expect(look()).toEqual([true, 255]);

    game.goGuide = true;
    const crowd = [-400, -300, -200, -100, 0, 100, 200, 300, 400].map((x) => target(x, 300));
    screen.touchSkill1();
    expect([game.goldNum, screen.lbl_star.text, missiles().length]).toEqual([0, '0', 1]);
    const sign = screen.bullet.find('skill_sign/sign')!;
    expect(sign.getComponent(Sprite)!.picture).toBe(screen.skill1.icon.picture);
    // It rises where enemy shots come from, and hides none of them.
    expect(sign.parent!.zIndex).toBeLessThan(shotOrder.enemy);
    game.goldNum = 100;
    // Another finger in the same frame pays for nothing.
    screen.touchSkill1();
    fight.play(0.1);
    expect([game.goldNum, look()]).toEqual([100, [false, 100]]);
    // Of the 5 s to cool down, 0.1 have passed, which leaves 4.9 / 5 = 0.98 of the ring. With one
    // digit, a difference below 0.05 is accepted.
    expect(screen.skill1.cool.fill).toBeCloseTo(4.9 / 5, 1);
    fight.play(2);
    const damage = Math.floor((PlayerPlaneExcel.plane[1031]!.atk * 224900) / 10000);
    // Counts in blasts rather than health: a whole number for each plane shows that no partial
    // damage was dealt. As zero is whole too, the check for a maximum above zero is needed beside
    // it.
    const wounds = crowd.map(({ hp }) => (1e6 - hp) / damage);
    expect(Math.max(...wounds)).toBeGreaterThan(0);
    expect(wounds.every(Number.isInteger)).toBe(true);
    // Together with the 0.1 and 2 s before, this makes 5.1 s, just past the cooldown.
    fight.play(3);
    expect([look(), screen.skill1.cool.fill]).toEqual([[true, 255], 0]);

    // The button steps aside for the plane, and for what comes after that.
    const { x, y } = button.node.worldPosition;
    const shown = [
      { x, y },
      { x: -x, y },
    ].map((place) => {
      screen.player.setPosition(place);
      fight.play(0.5);
      return button.node.parent!.opacity;
    });
    // The button fades to 70 while the plane is on it, and is back at 255 once the plane is on the
    // mirrored side.
    expect(shown).toEqual([70, 255]);
  });

  test('of worn equipment is as strong as that; beginners are shown the first button once', () => {
    fight = new Fight({ level: 1, isBeginner: true, player: newPlayer(0, [[50021, 50021001]]) });
    const { game, screen } = fight;
    FingerMgr.ins.fingerNode = screen.node;
    // With no guide recorded as seen, this player counts as one who still has to be shown the
    // button.
    DataMgr.ins.serverData.otherGuide = {};
    const used = vi.spyOn(SkillMgr.ins, 'useSkill');
    game.goldNum = 300;
    fight.step();
    expect(screen.finger?.live).toBe(true);
    // It lies where enemies fly: it goes for a while, and comes again.
    const shown = [3, 3, 12].map((seconds) => {
      fight.play(seconds);
      return screen.finger!.opacity;
    });
    // Read after 3, 6 and 18 s: visible, gone, and visible again.
    expect(shown).toEqual([255, 0, 255]);
    screen.touchSkill2();
    screen.touchSkill1();
    expect(screen.finger).toBe(null);
    expect(used.mock.calls.map(([id, source]) => [id, source])).toEqual([
      ['50021001', UseSkillEnum.equip],
      [String(salvo), UseSkillEnum.plane],
    ]);
    // The skills cost 130 of the 300 gold: 100 for the salvo, so 30 for the one of the equipment.
    expect([used.mock.calls[0][3]! > 1, game.goldNum]).toEqual([true, 170]);
    fight.play(6);
    // The button can be pressed again after its cooldown, but the finger doesn't return.
    expect([screen.btn_skill1.interactable, screen.finger]).toEqual([true, null]);
  });
});

describe('missiles', () => {
  test('come one by one; a pause holds them, a second salvo of their kind takes over, the end stops them', () => {
    fight = new Fight({ level: 1 });
    const { game } = fight;
    game.goGuide = true;
    const sent = vi.spyOn(Bullet_Skill, 'get');
    use({ skillType: SkillTypeEnum.missile, time: 5, num: 3, cd: 5, res: 'bullet/ef_skill_5001' });
    fight.play(2.1);
    expect(sent).toHaveBeenCalledTimes(5);
    // The 10 s played while the game isn't running send nothing and don't count for the cooldown
    // either, so the next try is still too early.
    game.runing = false;
    fight.play(10);
    game.runing = true;
    expect(sent).toHaveBeenCalledTimes(5);
    // Too early for another.
    SkillMgr.ins.useSkill(own, UseSkillEnum.enemy);
    fight.play(3);
    SkillMgr.ins.useSkill(own, UseSkillEnum.enemy, undefined, 1);
    expect(sent).toHaveBeenCalledTimes(12);
    fight.play(20);
    // One missile leaves at once and then one each half second: 5 after 2.1 s, 11 after 5.1 s. A
    // full salvo has 5 x 3 = 15, so the second one took over while four of the first were still to
    // come.
    expect(sent).toHaveBeenCalledTimes(11 + 15);
    expect(missiles()).toEqual([]);
    SkillMgr.ins.useSkill(own, UseSkillEnum.enemy, undefined, 1);
    SkillMgr.ins.clear();
    fight.play(2);
    // Of the last salvo only the missile that left at once was sent, 26 + 1; clear stopped the
    // rest and ended the skill.
    expect([sent.mock.calls.length, SkillMgr.ins.checkSkillIsUse(own)]).toEqual([27, false]);
  });

  test('meteors fall across the screen until all are sent', () => {
    fight = new Fight({ level: 1 });
    const sent = vi.spyOn(Bullet_Skill, 'get');
    use({ skillType: SkillTypeEnum.meteor, ifReuse: 1, time: 2, num: 3, res: 'bullet/ef_skill_5001' });
    fight.play(0.8);
    for (const { node, velocity } of missiles()) {
      expect(velocity.x > 0 && velocity.y < 0).toBe(true);
      expect(Math.abs(node.y)).toBeLessThan(1300);
    }
    fight.play(5);
    // For time 2 and num 3, seven meteors are sent in all, and the long wait shows that no more
    // follow.
    expect(sent).toHaveBeenCalledTimes(7);
  });
});

test('a blast hurts once whoever it touches, and nobody who is safe or away', () => {
  fight = new Fight({ level: 1 });
  Player.inst!.emitterList[MAIN_EMITTER_KEY]!.emitter.active = false;
  // They stand at x = -200, 60 and 400. The blast has its centre at -200 and a radius of 250, so
  // the second, 260 away, is touched only by its outline.
  const [near, edge, away] = [0, 260, 600].map((x) => target(x - 200, 500));
  // Stands only 60 from the centre, so nothing but its invincibility can spare it.
  const safe = target(-200, 560, { invincibleType: 1, invincibleTime: 9 });
  SkillMgr.ins.initBoomNode(250, { x: -200, y: 500 }, 500);
  fight.play(0.2);
  expect([near, edge, away, safe].map(({ hp }) => 1e6 - hp)).toEqual([500, 500, 0, 0]);
  // The body of the blast must be out of the collision list when it is over, or it could go on
  // touching planes.
  expect(cCollider.inst.bodies.some(({ object }) => object?.node.name === 'SkillBoom')).toBe(false);
  use(
    { skillType: SkillTypeEnum.boomKeep, time: 0.3, num: 10, radius: 250, res: 'ef_skill_5002' },
    7,
    near.node,
  );
  fight.play(1);
  // The first blast cost 500. The lasting one strikes 10 times a second for 0.3 s, which is 3
  // blows of 7, so 521 in all.
  expect(1e6 - near.hp).toBe(500 + 3 * 7);
});

test.each([
  ['as strong as the shot', {}, 100],
  ['as strong as its gun says', { nextFireAtk: 30 }, 60],
])('the last blast of a shot is %s', (_, gun, damage) => {
  fight = new Fight({ level: 1 });
  Player.inst!.emitterList[MAIN_EMITTER_KEY]!.emitter.active = false;
  const [hit, beside, away] = [0, 150, 450].map((x) => target(x, 0));
  // Power 20000 doubles the strength the blast is given: 50 from the shot makes 100, and
  // nextFireAtk 30 makes 60.
  SkillExcel.skill[own] = { ...SkillExcel.skill[1031001]!, power: 20000, radius: 200 };
  // The huge cycleTime keeps the gun from firing a second time within the test.
  const bomb = { res: 200101, power: 10000, gunValue: 1, shootAngle: 90, cycleTime: 1e6, die_skill: own };
  GunExcel.gun[own] = { ...bomb, ...gun };
  Player.inst!.addEmitter('bomb', 0, 'gun_location_1', own, 50);
  fight.play(1);
  // afterEach clears only the skill table. The row of the gun is deleted before the check, so that
  // a failing check doesn't leave it behind.
  delete GunExcel.gun[own];
  // The plane that is hit takes the shot's 50 and the blast; the one 150 beside it lies within the
  // radius of 200 and takes the blast alone.
  expect([hit, beside, away].map(({ hp }) => 1e6 - hp)).toEqual([50 + damage, damage, 0]);
});

test('what is picked up goes off around the plane; a shockwave runs ahead of it', () => {
  fight = new Fight({ level: 1 });
  const { game, screen } = fight;
  game.goGuide = true;
  Player.inst!.emitterList[MAIN_EMITTER_KEY]!.emitter.active = false;
  const [near, far] = [target(0, -100), target(300, 500)];
  const wounds = () => [near, far].map(({ hp }) => 1e6 - hp);
  game.eatItem(50021);
  fight.play(0.3);
  expect(wounds()).toEqual([10000, 10000]);
  SkillMgr.ins.useSkill(107101, UseSkillEnum.plane, screen.player, 100);
  fight.play(0.15);
  // After 0.15 s the wave has reached only the near plane, for 3375 more. The far one loses the
  // same amount later, so each is struck once.
  expect(wounds()).toEqual([13375, 10000]);
  fight.play(1);
  expect(wounds()).toEqual([13375, 13375]);
});

test('the Albatross sweeps its beams over all that is near', () => {
  fight = new Fight({ level: 1 });
  Player.inst!.emitterList[MAIN_EMITTER_KEY]!.emitter.active = false;
  fight.game.goGuide = true;
  // Places are measured from the plane: the crowd 450 above it is within reach of the beams, the
  // one 900 above is not.
  const { y } = fight.screen.player;
  const crowd = [-300, 0, 300].map((x) => target(x, y + 450));
  const away = target(0, y + 900);
  SkillMgr.ins.useSkill(116101, UseSkillEnum.plane, fight.screen.player, 300);
  fight.play(5);
  expect([...crowd, away].map(({ hp }) => hp < 1e6)).toEqual([true, true, true, false]);
});

describe('what skills do for the plane', () => {
  test('a weapon is added, doubled or renewed; the own one returns after a swap', () => {
    fight = new Fight({ level: 1 });
    const player = Player.inst!;
    const weapon = { emitterId: 'gun_location_1', gunId: 50100101, time: 2, cd: 9 };
    // Counts only keys that still hold an emitter, as an ended weapon may leave an empty entry.
    const keys = () => Object.keys(player.emitterList).filter((key) => player.emitterList[key]);
    use({ skillType: SkillTypeEnum.shoot, ...weapon });
    fight.play(1.5);
    // Used again after 1.5 s, the weapon now lasts until 3.5 s. At 3 s it is still there under the
    // same key, while the first use alone would have ended at 2 s.
    use({ skillType: SkillTypeEnum.shoot, ...weapon });
    fight.play(1.5);
    expect(keys().sort()).toEqual([String(own), MAIN_EMITTER_KEY]);
    use({ skillType: SkillTypeEnum.layerShoot, ifReuse: 1, ...weapon });
    // The layered weapon gets a key of its own beside the two that are there, so it is found by
    // leaving those out.
    const twin = keys().find((key) => key !== MAIN_EMITTER_KEY && key !== String(own))!;
    expect([keys().length, player.emitterList[twin]!.emitter.parent]).toEqual([3, fight.screen.bullet]);
    fight.play(2.1);
    // Kept from before the swap, to show later that the very same emitter comes back and not a new
    // one.
    const gun = player.emitterList[MAIN_EMITTER_KEY]!.emitter;
    const beams = () => fight.screen.bullet.getComponentsInChildren(Bullet).filter(({ isLaser }) => isLaser);
    const burning = beams();
    expect(burning.length).toBeGreaterThan(0);
    use({ skillType: SkillTypeEnum.mainShoot, ...weapon });
    // The swapped weapon stands under the main key, while the old gun is switched off and its
    // beams are off the screen. When the 2 s are over, gun and beams both return.
    expect([keys(), gun.active, beams()]).toEqual([[MAIN_EMITTER_KEY], false, []]);
    fight.play(2.1);
    expect([player.emitterList[MAIN_EMITTER_KEY]!.emitter, gun.active]).toEqual([gun, true]);
    expect(beams()).toEqual(burning);
  });

  test('it is repaired, and its guns speed up for a while', () => {
    fight = new Fight({ level: 1 });
    const player = Player.inst!;
    Object.assign(player, { MaxHP: 1999, hp: 1000 });
    use({ skillType: SkillTypeEnum.heal, power: 500, res: 'ef_skill_1009' });
    // Power 500 is 5 percent of the full health: 1999 gives 99.95, which is rounded down to 99.
    expect(player.hp).toBe(1099);
    // Counted while the light of the repair is still on the plane. One child less at the end means
    // that this light and both later ones have gone.
    const children = player.node.children.length;
    const speed = { skillType: SkillTypeEnum.atkSpeed, power: 11400, time: 1, res: 'ef_skill_1011' };
    use({ ...speed, ifReuse: 1 });
    use({ ...speed, ifReuse: 1 });
    // Two uses of the same skill add up: 11400 + 11400.
    expect(BuffMgr.ins.getBuffValueUp(GamesBuffEnum.atkSpeed)).toBe(22800);
    fight.play(1.1);
    expect(BuffMgr.ins.getBuffValueUp(GamesBuffEnum.atkSpeed)).toBe(0);
    // The lights have gone with the skills.
    expect(player.node.children.length).toBe(children - 1);
  });

  test('a shield ends the planes that touch it one by one, is renewed, and breaks at a boss', () => {
    fight = new Fight({ level: 1 });
    const player = Player.inst!;
    const bubble = { skillType: SkillTypeEnum.invincible, res: 'ef_skill_shield' };
    use({ ...bubble, time: 2 });
    const up = player.shield!.getComponent<shield>('shield')!;
    use({ ...bubble, time: 5 });
    use({ ...bubble, time: 1 });
    // The longer time replaces the 2 s, the shorter one after it changes nothing, and it stays the
    // same shield throughout.
    expect([player.shield, up.liveTime]).toEqual([up.node, 5]);
    const planes = [-60, 60].map((x) => target(x, -330));
    fight.play(0.1);
    player.reduceHealth(1e9);
    // Both planes touch the shield, but after 0.1 s only one has been ended. Sorting makes it
    // irrelevant which one that is.
    expect(planes.map(({ isdie }) => isdie).sort()).toEqual([false, true]);
    fight.play(0.3);
    // The blow of 1e9 fell while the shield was up, so the plane must have survived it.
    expect([planes.every(({ isdie }) => isdie), player.isdie]).toEqual([true, false]);
    target(0, -330, { isBoss: true });
    fight.play(0.3);
    expect([player.shield, up.valid]).toEqual([null, false]);
  });
});

test('a worn wing man flies with the plane and shoots as the player does, with its own strength', () => {
  fight = new Fight({ level: 1, player: newPlayer(0, [[30011]]) });
  const { screen } = fight;
  const company = Player.inst!.wingMan as wingMan;
  screen.player.setPosition(200, -300);
  fight.play(0.5);
  expect(company.node.worldPosition).toMatchObject({ x: 200, y: -300 });
  expect([company.guns.length, company.guns[0].atk]).toEqual([8, company.atk]);
  const shots = screen.bullet.getComponentsInChildren(Bullet).map(({ power }) => power);
  // Each shot carries its power, so finding the wing man's own strength among them shows that some
  // come from its guns.
  expect(shots).toContain(company.atk);
  Player.inst!.reduceHealth(1e9);
  // The wing man is hidden with the fallen plane but not removed, so the revive can show the same
  // one again.
  expect(company.node.opacity).toBe(0);
  Player.inst!.revivePlayer();
  expect(company.node.opacity).toBe(255);
});
