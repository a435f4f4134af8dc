import { skillTexts } from '../skillTexts';

export const skills = skillTexts({
  // Planes.
  101: [
    'Tir de couverture',
    "Des canons en renfort tirent pendant {time} secondes. Chaque tir inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  102: [
    'Tenaille',
    "Deux rayons brûlent pendant {time} secondes. Chaque impact inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  103: [
    'Salve marine',
    "{num} missiles par seconde montent pendant {time} secondes. Chaque explosion inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  104: [
    'Travaux d’aiguille',
    "Pendant {time} secondes, des aiguilles traversent tout. Chacune inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  107: [
    'Onde de choc',
    "Une onde nettoie le ciel devant toi et inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  108: [
    'Partie de chasse',
    "Pendant {time} secondes, des missiles cherchent seuls leurs cibles. Chacun inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  109: ['Réparation en vol', 'Rend aussitôt {power} % de ta vie.'],
  111: [
    'Orage de nuit',
    "Un orage d’obus pendant {time} secondes. Chacun inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  112: [
    'Le long rayon',
    "Un rayon brûle pendant {time} secondes. Chaque impact inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  113: [
    'Lâcher de chiens',
    "Dix chasseurs trouvent seuls leur chemin. Chacun inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  114: [
    'Lance solaire',
    "Un rayon lourd brûle pendant {time} secondes. Chaque impact inflige {power} % de l'attaque de l'avion en dégâts.",
  ],
  115: ['Vent arrière', 'Pendant {time} secondes, tes canons principaux tirent à {power} % de leur cadence.'],
  116: [
    'Grandes ailes',
    "Deux rayons balaient le ciel pendant {time} secondes. Chaque impact inflige {power} % de l'attaque de l'avion en dégâts.",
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
