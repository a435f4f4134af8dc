import type { SpawnRow } from 'client/Script/data/battle/rows';
import { Enemy } from 'client/Script/game/war/Enemy';
import { Player } from 'client/Script/game/war/Player';
import type { Pilot } from '../../tests/battle/dodger';
import { Fight } from '../../tests/battle/Fight';
import { newPlayer } from '../../tests/battle/newPlayer';

const seconds = 12;
/** From the player's plane to the nearest enemy. */
const distance = 450;

/** Planes that weapons of the first quality bring down at once, and in a second or two. */
const light = { enemyID: 1001001, hp: 1200 };
const medium = { enemyID: 3011001, hp: 9000 };

interface Target {
  second: number;
  hp: number;
  row: SpawnRow;
}

const places = [-300, 120, 260, -120, 340, -220, 0];
const flights = ['line_1002_1', 'bow_1002_1', 'wave_1001_1', 'rise_1001_1'];

function target(second: number, place: number, flyin: string, { enemyID, hp }: typeof light): Target {
  const posX = places[place % places.length]!;
  return { second, hp, row: { level: 1, showtime: 0, enemyID, posX, flyin, flyinSpeed: 3 } };
}

/** More than any weapon can bring down: light planes three a second, some stronger than others, medium ones each second. */
const targets = [
  ...Array.from({ length: 36 }, (_, i) =>
    target(i / 3, i, flights[i % flights.length]!, { ...light, hp: light.hp * (0.5 + (i % 11) / 10) }),
  ),
  ...Array.from({ length: seconds }, (_, i) => target(i, i * 3, flights[0]!, medium)),
].sort((a, b) => a.second - b.second);

/** A player whose other weapons do next to nothing. */
function wearing(id: number) {
  const player = newPlayer(0, [[id]]);
  const { equipInfo, equipWearIds } = player.playerEquipInfos!;
  const piece = equipInfo!.find((one) => one.id === id)!;
  equipWearIds!.find(({ post }) => post === 1)!.specialId = piece.type === 1 ? piece.specialId! : 0;
  return player;
}

/** Stays below the nearest enemy. */
const hunter: Pilot = ({ enemy, player }) => {
  const [near] = enemy
    .getComponentsInChildren(Enemy)
    .map(({ node }) => node.worldPosition)
    .filter(({ y }) => y > -300 && y < 800)
    .sort((a, b) => a.y - b.y);
  return near ? { x: near.x, y: Math.max(-700, near.y - distance) } : player;
};

/** Sends a target that does not shoot. */
function send({ screen }: Fight, { hp, row }: Target): Enemy {
  screen.createEnemyPlane(row, screen.enemy, screen.blood, true);
  const enemy = screen.enemy.getComponentsInChildren(Enemy).at(-1)!;
  enemy.emitter!.active = false;
  enemy.hp = enemy.MaxHP = hp;
  return enemy;
}

/** What a weapon takes from the same planes in the same battle: damage a second. */
export function firepower(id: number): number {
  const fight = new Fight({ level: 1, player: wearing(id), pilot: hunter });
  // The level's own enemies wait.
  fight.game.goGuide = true;
  Player.inst!.isInvincible = Infinity;
  const coming = [...targets];
  const start = fight.seconds;
  let flying: { enemy: Enemy; hp: number }[] = [];
  let damage = 0;
  for (let time = 0; time < seconds; time = fight.seconds - start) {
    while (coming.length && coming[0]!.second <= time) {
      const next = coming.shift()!;
      flying.push({ enemy: send(fight, next), hp: next.hp });
    }
    fight.step();
    for (const one of flying) {
      damage += one.hp - one.enemy.hp;
      one.hp = one.enemy.hp;
    }
    flying = flying.filter(({ enemy }) => !enemy.isdie);
  }
  fight.game.outGame();
  fight.leave();
  return damage / seconds;
}
