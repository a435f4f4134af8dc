import { AlgoMath } from 'client/Script/AlgoMath';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { makeChance } from 'server/chance';
import type { PlayerState } from 'server/players/PlayerState';
import { newGame } from 'server/testing/newGame';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { kept, readPlayer, shown } from './belongings';
import { career, gifts, type Step } from './career';
import { MortalServer } from './MortalServer';
import { Player } from './Player';
import { Way } from './Way';

/** How many of each item, of pieces and of planes one step has brought or cost. */
type Change = Record<string, number>;

/** Comes out of the idle chest by chance. */
const byChance = '102';

const counts = ({ items, equips, planes }: PlayerState): Change => ({
  ...items,
  pieces: equips.length,
  planes: planes.length,
  [byChance]: 0,
});

function change(before: PlayerState, after: PlayerState): Change {
  const [old, now] = [counts(before), counts(after)];
  const changes = Object.entries(now).map(([name, count]) => [name, count - (old[name] ?? 0)] as const);
  return Object.fromEntries(changes.filter(([, count]) => count));
}

/** A new guest with gifts, the server, and the way between them. */
async function begin() {
  const game = await newGame({ developer: true });
  const way = new Way(makeChance(5));
  const player = new Player(way, game.server.port);
  onTestFinished(() => player.leave());
  await player.enter();
  for (const gift of gifts) await player.ask(CmdData.TestAddSubCmd, () => WskMgr.ins.sendTestAdd(gift));
  return { game, way, player };
}

/** Plays a whole career. After each step, and after a fresh login, the client shows what the server keeps. */
async function play(player: Player, dataDir: string): Promise<[Step, Change][]> {
  const changes: [Step, Change][] = [];
  let before = readPlayer(dataDir);
  for (const step of career()) {
    await step.run(player);
    await player.settle();
    const after = readPlayer(dataDir);
    expect(shown(player.record), step.name).toEqual(kept(after));
    changes.push([step, change(before, after)]);
    before = after;
  }
  player.leave();
  await player.enter();
  expect(shown(player.record)).toEqual(kept(before));
  expect(Number(AlgoMath.getPower())).toBe(player.record.playerInfo.battlePower);
  return changes;
}

/** What each step brings when nothing goes wrong. */
let calm: [Step, Change][];

/** No step has brought more or less. What is asked only once may be lost, as a whole. */
function expectNoneLost(troubled: [Step, Change][]): void {
  const same = (a: Change, b: Change) => JSON.stringify(a) === JSON.stringify(b);
  const wrong = troubled.filter(
    ([{ isSure }, change], i) => !same(change, calm[i][1]) && (isSure || !same(change, {})),
  );
  expect(wrong).toEqual([]);
}

beforeEach(async () => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
  const { game, player } = await begin();
  calm = await play(player, game.dataDir);
  player.leave();
});

test('a connection that is lost 200 times costs no reward and brings none twice', async () => {
  const { game, way, player } = await begin();
  way.trouble(200, 16, (line) => (way.strikes % 40 ? line.cut() : line.freeze()));
  const troubled = await play(player, game.dataDir);
  expectNoneLost(troubled);
  expect(way.strikes).toBe(200);
});

test('a server that is killed 50 times knows all that it has answered', async () => {
  const { game, way, player } = await begin();
  await game.server.close();
  const server = new MortalServer(game.server.port, game.dataDir);
  onTestFinished(() => server.end());
  await server.start();
  player.seesNetwork = () => server.isUp;
  way.trouble(50, 44, () => server.kill());
  const troubled = await play(player, game.dataDir);
  expectNoneLost(troubled);
  expect(way.strikes).toBe(50);
});
