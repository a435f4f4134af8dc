/*
 * Builds the Spanish names and descriptions of the skills. Each numeric id maps to a pair, the
 * name first and the description second, and skillTexts turns the whole table into the exported
 * texts. The descriptions carry the markers {time}, {power} and {num} in place of figures. They
 * sit in ordinary quoted strings, so they pass through here as literal characters, and translating
 * or respelling one would leave a marker that no longer matches its name.
 */
import { skillTexts } from '../skillTexts';

/**
 * A description names just the markers it needs: 103 is the one with {num}, 107, 109 and 113 have
 * {power} without {time}, and 5002 has none. Other amounts are written out as words, such as the
 * ten fighters of 113 or the eight cannons of 5001 and 5007, so a change to those amounts has to
 * be made in the sentence too. In 115 the percentage is a share of the normal rate: 150 reads as
 * one and a half times as fast, not as 150 % added. The singular "segundo" in 5004 fits a {time}
 * of 1 and no other number.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Fuego de cobertura',
    'Cañones de apoyo disparan durante {time} segundos. Cada disparo causa daño equivalente al {power} % del ataque del avión.',
  ],
  102: [
    'Tenaza',
    'Dos rayos arden durante {time} segundos. Cada impacto causa daño equivalente al {power} % del ataque del avión.',
  ],
  103: [
    'Salva marina',
    'Suben {num} misiles por segundo durante {time} segundos. Cada explosión causa daño equivalente al {power} % del ataque del avión.',
  ],
  104: [
    'Costura fina',
    'Durante {time} segundos, las agujas lo atraviesan todo. Cada una causa daño equivalente al {power} % del ataque del avión.',
  ],
  107: [
    'Onda de choque',
    'Una onda despeja el cielo por delante y causa daño equivalente al {power} % del ataque del avión.',
  ],
  108: [
    'Cacería',
    'Durante {time} segundos, los misiles buscan solos sus blancos. Cada uno causa daño equivalente al {power} % del ataque del avión.',
  ],
  109: ['Reparación en vuelo', 'Restaura al instante el {power} % de tu vida.'],
  111: [
    'Tormenta nocturna',
    'Una tormenta de proyectiles durante {time} segundos. Cada uno causa daño equivalente al {power} % del ataque del avión.',
  ],
  112: [
    'El rayo largo',
    'Un rayo arde durante {time} segundos. Cada impacto causa daño equivalente al {power} % del ataque del avión.',
  ],
  113: [
    'Sin correa',
    'Diez cazadores hallan solos su camino. Cada uno causa daño equivalente al {power} % del ataque del avión.',
  ],
  114: [
    'Lanza solar',
    'Un rayo pesado arde durante {time} segundos. Cada impacto causa daño equivalente al {power} % del ataque del avión.',
  ],
  115: [
    'Viento de cola',
    'Durante {time} segundos, tus cañones principales disparan al {power} % de su velocidad.',
  ],
  116: [
    'Alas abiertas',
    'Dos rayos barren el cielo durante {time} segundos. Cada impacto causa daño equivalente al {power} % del ataque del avión.',
  ],

  // Skill equipment.
  5001: ['Línea de defensa', 'Ocho cañones mantienen su puesto durante {time} segundos.'],
  5002: ['Borrón y cuenta nueva', 'Una sola explosión alcanza toda la pantalla.'],
  5003: ['Granizada', 'El granizo cae hacia arriba durante {time} segundos.'],
  5004: ['Pararrayos', 'Durante {time} segundo, una luz quema todo lo que hay delante.'],
  5005: [
    'Manada de lobos',
    'Durante {time} segundos, dos lanzadores disparan misiles que buscan solos sus blancos.',
  ],
  5006: ['Monzón', 'Una ancha lluvia de proyectiles durante {time} segundos.'],
  5007: [
    'Anillo de fuego',
    'Ocho cañones se quedan atrás durante {time} segundos y atraviesan lo que venga.',
  ],
  5008: ['Bola de demolición', 'Durante {time} segundos, bolas pesadas arrollan todo lo que hay delante.'],
});
