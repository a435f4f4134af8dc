import SkillExcel from '../SkillExcel';
import { rowsOf } from '../Table';
import type { Texts } from './Texts';

/** By what a skill's number begins with: its family's name and what it does. */
type SkillWords = Record<number, [name: string, description: string]>;

const levels = ['I', 'II', 'III', 'IV'];

/** Texts of all skills that are shown. Descriptions may name columns of the skill: {power}, {time}, {num}. */
export function skillTexts(words: SkillWords): Texts {
  const texts: Record<string, string> = {};
  for (const [id, { desc }] of rowsOf(SkillExcel.skill)) {
    const family = Object.keys(words).find((start) => String(id).startsWith(start));
    if (!family || typeof desc !== 'string') continue;
    const [name, description] = words[Number(family)];
    // A plane's skill has its level as the last digit: 101103 is the third of family 101.
    const level = family.length === 3 ? ` ${levels[(id % 10) - 1]}` : '';
    texts[`SkillExcel_skill_skillName_${id}`] = name + level;
    texts[desc] = description;
  }
  return texts;
}
