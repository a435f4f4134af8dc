/*
 * Holds each row of the boss table against what is built for it. `bosses` creates the model and
 * hands it to `parts`, which compares parts, movements and muzzles. A boss without a model gets
 * one finding in place of all those, while its portrait is looked up either way.
 */
import { type Node, type Prefab, Skeleton } from 'engine';
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import { rowsOf } from 'client/Script/data/Table';
import { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';
import { Gun } from 'client/Script/game/war/Gun';
import { bossPortraits } from 'content/art/ui/portraits';
import { bundle } from 'content/YuZhiTi';

const create = (path: string): Node | undefined =>
  (bundle.get(path, 'prefab') as Prefab | undefined)?.create();

/** The parts of a boss: each has a row, a place on the model, its movements there, and a muzzle for each gun. */
function parts(where: string, ids: string[], model: Node): string[] {
  const findings: string[] = [];
  // Ids without a row drop out here; `battle` reports them.
  const rows = ids.flatMap((id) => BossPartExcel.bossPart[id] ?? []);
  const built = model.getComponentsInChildren(EnemyBossPart).map(({ node }) => node.name);
  // Without a skeleton, each movement that a row names counts as missing.
  const animations = model.getComponentInChildren(Skeleton)?.data?.animations ?? {};
  for (const name of built)
    if (!rows.some(({ id }) => id === name)) findings.push(`${where}: ${name} has no row`);
  for (const { id, emitter, gun = '', ...row } of rows) {
    if (!built.includes(id)) findings.push(`${where}: the model has no ${id}`);
    for (const clip of [row.hit_spine, row.fire_spine, row.die_spine])
      if (clip && !animations[clip]) findings.push(`${where}: the model has no movement ${clip} for ${id}`);
    // An emitter that can't be created has 0 muzzles, which matters only to a part with guns.
    const muzzles = create(`emitter/${emitter}`)?.getComponentsInChildren(Gun).length ?? 0;
    // A single gun may be a number, hence `String`: 11 is one gun, "11;12;13" are three.
    const guns = gun ? String(gun).split(';').length : 0;
    // Spare muzzles pass.
    if (muzzles < guns) findings.push(`${where}: ${id} has ${guns} guns and ${emitter} ${muzzles} muzzles`);
  }
  return findings;
}

/** Bosses whose row, parts, emitters, model and portrait don't agree. */
export function bosses(): string[] {
  const portraits = new Set(bossPortraits().map(({ name }) => name.split('/').at(-1)));
  return rowsOf(BossExcel.boss).flatMap(([id, { res, part, small_res }]) => {
    const where = `boss ${id}`;
    const model = create(`plane/${res}`);
    return [
      ...(model ? parts(where, String(part).split(';'), model) : [`${where} has no model ${res}`]),
      ...(portraits.has(small_res) ? [] : [`${where} has no portrait ${small_res}`]),
    ];
  });
}
