import { armoury, equipIcon, slots } from './economy/armoury';
import { qualities } from './economy/fleet';
import { equipLvUp, equipStarUp } from './economy/growth';
import type { EquipRow } from './economy/rows';
import { tables, type Table } from './Table';

const scrap = { 1: '1=100', 2: '1=200', 3: '3=2', 4: '3=4' };
/** A new piece rolls 5 to 10 % of its base on top, with luck up to 20 %. */
const roll = '1=500_1000=9000;2=1000_2000=1000';
/** Of a skill piece, whose attack counts for a tenth. */
const skillRoll = '1=50_100=9000;2=100_200=1000';
/** Of the beam, which is the weakest gun. Only the one that everybody starts with does without. */
const beamRoll = '1=6000_7000=9000;2=7000_10000=1000';
const beam = 11;
const noRoll = '1=0_0=10000';

/** What the pieces of a slot have in common. */
const bySlot: Record<number, (family: number) => Partial<EquipRow>> = {
  1: (family) => ({
    typeUp: 3,
    lvUpTemp: 10011,
    starUpTemp: 10011,
    emitterId: `gun_location_equip_${10001 + family * 10}`,
    ...(family === beam && { rangeAtk: beamRoll }),
  }),
  2: () => ({ typeUp: 1, lvUpTemp: 20011 }),
  3: (family) => ({
    typeUp: 2,
    starUpTemp: 30011,
    emitterId: `gun_location_winman_${family}`,
    res: `prefab_winman_${100 + family}`,
  }),
  4: (family) => ({ typeUp: 2, starUpTemp: 40011, emitterId: `gun_location_missile_${family}` }),
  5: (family) => ({ typeUp: 2, starUpTemp: 50001 + family * 10, rangeAtk: skillRoll }),
};

function equip(): Table<EquipRow> {
  const table: Table<EquipRow> = {};
  for (const type of slots)
    armoury[type]!.forEach(({ base, guns }, index) => {
      const family = index + 1;
      for (const quality of qualities) {
        const id = type * 10000 + family * 10 + quality;
        const value = base[quality - 1]!;
        table[id] = {
          quality,
          type,
          typeUp: 2,
          ...(guns && { gunId: guns }),
          repeatToItemList: scrap[quality],
          ...(type === 2 ? { hp: value, rangeHp: roll } : { atk: value, rangeAtk: roll }),
          ...bySlot[type]!(family),
          icon: equipIcon(type, family),
          name: `EquipExcel_equip_name_${id}`,
          desc: `EquipExcel_equip_desc_${id}`,
        };
      }
    });

  const [gun, armour] = [table[10111]!, table[20011]!];
  const named = (id: number) => ({
    name: `EquipExcel_equip_name_${id}`,
    desc: `EquipExcel_equip_desc_${id}`,
  });
  // What stands in for an empty slot …
  table[10001] = {
    ...gun,
    ...named(10001),
    typeUp: 1,
    atk: 1,
    emitterId: 'gun_location_1001',
    gunId: '1000101',
    rangeAtk: noRoll,
    isNoWeaing: 1,
  };
  table[20001] = { ...armour, ...named(20001), hp: 5, rangeHp: noRoll, isNoWeaing: 1 };
  // … and what a new pilot wears.
  table[10002] = { ...gun, rangeAtk: noRoll, defaultEquip: 1 };
  table[20002] = { ...armour, name: named(20002).name, rangeHp: noRoll, defaultEquip: 1 };
  return table;
}

export default tables({ equip, equipLvUp, equipStarUp });
