import { equipIds } from 'client/Script/data/economy/armoury';
import { loadContent } from '../../../tests/battle/loadContent';
import { firepower } from '../range';

/** Main guns, wing men and missiles. */
const slots = [1, 3, 4];
/** The beam that everybody starts with: any other gun is a step up. */
const first = 10111;
/** Of the strongest family of a slot to the weakest. */
const tolerance = 1.5;

/** All families of a slot do about the same in battle. Qualities differ by their bases alone: one stands for all. */
export async function weapons(): Promise<string[]> {
  await loadContent();
  return slots.flatMap((slot) => {
    const families = equipIds(slot, 1)
      .filter((id) => id !== first)
      .map((id) => ({ id, damage: Math.round(firepower(id)) }))
      .sort((a, b) => a.damage - b.damage);
    const [weak, strong] = [families[0]!, families.at(-1)!];
    if (strong.damage <= weak.damage * tolerance) return [];
    return `equipment ${strong.id} does a damage of ${strong.damage} a second where ${weak.id} does ${weak.damage}`;
  });
}
