/*
 * Compares the names of the game's sound clips with the places that can ask for them, and finds
 * clips without an asker and skills without a sound. Names are gathered from the data tables, the
 * resource packages and the sounds that belong to pictures; nothing is played. A clip counts as
 * asked for when its exact name stands anywhere in a listed table, whatever the column means.
 */
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import BulletExcel from 'client/Script/data/BulletExcel';
import CommonRes from 'client/Script/data/CommonRes';
import { resPkg, resPkg_screenLogo } from 'client/Script/data/GameConfig';
import GunExcel from 'client/Script/data/GunExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf } from 'client/Script/data/Table';
import { bundle } from 'content/Audio';
import { soundsOf } from 'content/Audio/pictureSounds';
import { bundle as effects } from 'content/TeXiao';
import { bundle as prefabs } from 'content/YuZhiTi';

/**
 * Texts are searched in these tables, so a clip named in another table alone would be reported as
 * unused.
 */
const tables = [
  BossExcel,
  BossPartExcel,
  BulletExcel,
  CommonRes,
  LevelConfigExcel,
  PlaneExcel,
  PlaneGoodsExcel,
  PlayerPlaneExcel,
  SkillExcel,
];

/** All texts that stand in a table, lists taken apart. */
const textsIn = (value: unknown): string[] => {
  // A text such as "a;b" counts as the two names "a" and "b".
  if (typeof value === 'string') return value.split(';');
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
};

/** Clips that neither a screen, a table nor a picture asks for. */
export function unused(): string[] {
  const pictures = [...effects.list!(''), ...prefabs.list!('')];
  const packages = [resPkg, resPkg_screenLogo].flatMap(({ Audio }) => Audio.urls);
  const asked = new Set([...packages, ...textsIn(tables), ...pictures.flatMap(soundsOf)]);
  return bundle.list!('').filter((clip) => !asked.has(clip));
}

/** Skills that a player can buy and would not hear. */
export function silentSkills(): string[] {
  return rowsOf(SkillExcel.skill).flatMap(([id, { skillName, skillAudio, res = '', gunId = '' }]) => {
    // An empty list drops the skill from the result.
    if (skillAudio || typeof skillName === 'number') return [];
    // Each gun's id leads to its bullet's row and from there to a picture path. A gun that isn't
    // found falls back to bullet 0.
    const bullets = String(gunId)
      .split(';')
      .map((gun) => `bullet/${BulletExcel.bullet[GunExcel.gun[gun]?.res ?? 0]?.res}`);
    // One path with a sound is enough for the skill to be heard.
    return [res, ...bullets].some((path) => soundsOf(path).length) ? [] : [String(id)];
  });
}
