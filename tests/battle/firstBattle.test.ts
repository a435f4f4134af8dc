/*
 * Flies the first battle of a new player and checks that each picture seen on the way lies on a
 * page that was due by then. The pages come from three packs: the first one and the battle's own
 * part count from the start, the skill pack only after eight seconds. Every tenth of a second of
 * play, the names on live nodes are compared with them.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { bundles, director, Particles, pictures, Skeleton, Sprite } from 'engine';
import { firstPkg, skillPkg } from 'client/Script/data/GameConfig';
import type { ResPackage } from 'client/Script/data/ResPackage';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { ownPart } from 'client/Script/game/manager/data/LevelPackage';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { dodger } from './dodger';
import { Fight } from './Fight';
import { loadContent } from './loadContent';
import { newPlayer } from './newPlayer';

beforeAll(loadContent);

const pagesOf = (pack: ResPackage) =>
  Object.entries(pack).flatMap(([bundle, { assetType, urls }]) =>
    urls.flatMap((url) => bundles.get(bundle)!.pagesOf(url, assetType)),
  );

/** Names of the pictures that show at this moment. */
function shown(): string[] {
  // Nodes that are not live are left out, so a picture that merely waits in the tree is not held
  // to be missing.
  const root = director.root!;
  const live = <T extends { node: { live: boolean } }>(parts: T[]) => parts.filter(({ node }) => node.live);
  return [
    ...live(root.getComponentsInChildren(Sprite)).map(({ picture }) => picture),
    ...live(root.getComponentsInChildren(Particles)).map(({ data }) => data?.picture ?? ''),
    ...live(root.getComponentsInChildren(Skeleton)).flatMap(({ data }) =>
      Object.values(data?.skins.default ?? {}).flatMap((slot) =>
        Object.values(slot).map(({ picture }) => picture),
      ),
    ),
  ];
}

test('what the first battle shows has come before, or is the first to come while it is flown', async () => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
  const player = newPlayer(0);
  const battle = ownPart(DataMgr.ins.getLevelLoadingInfo(1, FightModeEnum.MAIN, player)!);
  const before = new Set([...pagesOf(firstPkg), ...pagesOf(battle)]);
  const soon = new Set(pagesOf(skillPkg));

  const fight = new Fight({ level: 1, player, pilot: dodger, isBeginner: true });
  fight.game.goGuide = false;
  const missing = new Set<string>();
  let skills = 0;
  while (fight.result === null && fight.seconds < 120) {
    fight.play(0.1);
    // Icons come a moment later.
    await Promise.resolve();
    // Counts the moments with at least 100 gold, just before the skill is touched. Had there been
    // none, the skill pack would not have been put to the test.
    if (fight.game.goldNum >= 100) skills++;
    fight.screen.touchSkill1();
    for (const name of shown()) {
      const [page] = pictures.pagesOf([name]);
      const isThere = before.has(page) || (fight.seconds > 8 && soon.has(page));
      // A name without a page is passed over; for the others the first page decides.
      if (page && !isThere) missing.add(name);
    }
  }
  fight.leave();
  expect([...missing]).toEqual([]);
  expect(skills).toBeGreaterThan(0);
});
