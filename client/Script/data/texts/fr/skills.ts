/*
 * Builds the French names and descriptions of the skills, which the French table then spreads in
 * among its other topics. Each id leads to a pair whose order matters: the name comes first, the
 * description second, and both are plain strings, so swapping them would raise no type error.
 * Markers such as {time} and {power} stand where figures belong and may move freely within a
 * sentence to suit French word order, as in 103, which opens with {num}.
 */
import { skillTexts } from '../skillTexts';

/**
 * Ids fall into two groups, 101 to 116 with gaps for planes and 5001 to 5008 for skill equipment.
 * The numbers tie a text to its skill, so a gap such as 105 must not be closed by renumbering.
 * Equipment descriptions give no {power}, and 5002 has no marker at all. With 8 for {time} and 120
 * for {power}, 112 reads as a beam burning for 8 seconds whose hits each deal 120 % of the plane's
 * attack. In 115 the percentage is of the normal firing rate, so 100 would mean no change.
 * "Seconde" in 5004 is singular and suits a {time} of 1.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Tir de couverture',
    'Des canons en renfort tirent pendant {time} secondes. Chaque tir inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  102: [
    'Tenaille',
    'Deux rayons brûlent pendant {time} secondes. Chaque impact inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  103: [
    'Salve marine',
    '{num} missiles par seconde montent pendant {time} secondes. Chaque explosion inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  104: [
    'Travaux d’aiguille',
    'Pendant {time} secondes, des aiguilles traversent tout. Chacune inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  107: [
    'Onde de choc',
    'Une onde nettoie le ciel devant toi et inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  108: [
    'Partie de chasse',
    'Pendant {time} secondes, des missiles cherchent seuls leurs cibles. Chacun inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  109: ['Réparation en vol', 'Rend aussitôt {power} % de ta vie.'],
  111: [
    'Orage de nuit',
    'Un orage d’obus pendant {time} secondes. Chacun inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  112: [
    'Le long rayon',
    'Un rayon brûle pendant {time} secondes. Chaque impact inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  113: [
    'Lâcher de chiens',
    'Dix chasseurs trouvent seuls leur chemin. Chacun inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  114: [
    'Lance solaire',
    'Un rayon lourd brûle pendant {time} secondes. Chaque impact inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],
  115: ['Vent arrière', 'Pendant {time} secondes, tes canons principaux tirent à {power} % de leur cadence.'],
  116: [
    'Grandes ailes',
    'Deux rayons balaient le ciel pendant {time} secondes. Chaque impact inflige des dégâts égaux à {power} % de l’attaque de l’avion.',
  ],

  // Skill equipment.
  5001: ['Ligne de front', 'Huit canons tiennent leur position pendant {time} secondes.'],
  5002: ['Table rase', 'Une seule explosion touche tout l’écran.'],
  5003: ['Averse de grêle', 'La grêle tombe vers le haut pendant {time} secondes.'],
  5004: ['Paratonnerre', 'Pendant {time} seconde, une lumière brûle tout devant toi.'],
  5005: [
    'Meute de loups',
    'Pendant {time} secondes, deux lanceurs tirent des missiles qui cherchent seuls leurs cibles.',
  ],
  5006: ['Mousson', 'Une large pluie d’obus pendant {time} secondes.'],
  5007: [
    'Cercle de feu',
    'Huit canons restent en arrière pendant {time} secondes et percent tout ce qui vient.',
  ],
  5008: ['Boulet de démolition', 'Pendant {time} secondes, de lourdes boules écrasent tout devant toi.'],
});
