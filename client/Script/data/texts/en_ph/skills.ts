/*
 * Gives the en_ph names and descriptions of the same skills as the English set, under the same
 * numeric ids, and turns them into texts through skillTexts. The result is spread into the en_ph
 * language object beside the other groups. Most plane skills keep their English names, while
 * several equipment skills have Filipino ones, such as Barikada for 5001. Placeholders are matched
 * by name, so {time}, {power} and {num} must be spelled exactly as in English, though a sentence
 * may place them wherever the grammar needs them.
 */
import { skillTexts } from '../skillTexts';

/**
 * Name first, description second, as in the English set. The ids join the two languages: an entry
 * under the wrong id would describe a different skill. {time} is in seconds and {power} a
 * percentage; with {time} at 5 and {power} at 80, 101 speaks of guns firing for 5 seconds, each
 * shot dealing 80% of the plane's attack. The equipment entries from 5001 on give no {power}, and
 * 5002 has no placeholder at all, because it is a single blast that hits the whole screen. Counts
 * written as words, such as "Walong" (eight) and "Sampung" (ten), don't follow the game's numbers
 * and need editing by hand when a skill changes.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Covering Fire',
    'Dagdag na guns na nagpapaputok nang {time} segundo. Bawat tira, {power}% ng attack ng plane ang damage.',
  ],
  102: [
    'Pincer',
    'Dalawang laser na nakasindi nang {time} segundo. Bawat tama, {power}% ng attack ng plane ang damage.',
  ],
  103: [
    'Sea Salvo',
    '{num} missile kada segundo ang lumilipad nang {time} segundo. Bawat sabog, {power}% ng attack ng plane ang damage.',
  ],
  104: [
    'Needlework',
    'Sa loob ng {time} segundo, tagos sa lahat ang mga karayom. Bawat isa, {power}% ng attack ng plane ang damage.',
  ],
  107: ['Shockwave', 'Isang alon na humahawi sa daan. {power}% ng attack ng plane ang damage.'],
  108: [
    'Hunting Party',
    'Mga missile na naghahanap ng sariling target nang {time} segundo. Bawat isa, {power}% ng attack ng plane ang damage.',
  ],
  109: ['Field Repair', 'Ibinabalik agad ang {power}% ng HP mo.'],
  111: [
    'Night Storm',
    'Bagyo ng bala nang {time} segundo. Bawat isa, {power}% ng attack ng plane ang damage.',
  ],
  112: [
    'The Long Laser',
    'Isang laser na nakasindi nang {time} segundo. Bawat tama, {power}% ng attack ng plane ang damage.',
  ],
  113: [
    'Off the Leash',
    'Sampung hunter na marunong humanap ng daan. Bawat isa, {power}% ng attack ng plane ang damage.',
  ],
  114: [
    'Sunlance',
    'Mabigat na laser na nakasindi nang {time} segundo. Bawat tama, {power}% ng attack ng plane ang damage.',
  ],
  115: ['Tailwind', 'Sa loob ng {time} segundo, {power}% ang bilis ng pagputok ng main guns mo.'],
  116: [
    'Spread Wings',
    'Dalawang laser na nagwawalis sa langit nang {time} segundo. Bawat tama, {power}% ng attack ng plane ang damage.',
  ],

  // Skill equipment.
  5001: ['Barikada', 'Walong gun na hindi umaalis sa puwesto nang {time} segundo.'],
  5002: ['Burado Lahat', 'Isang sabog na tumatama sa lahat ng nasa screen.'],
  5003: ['Ulan ng Yelo', 'Yelong umuulan pataas nang {time} segundo.'],
  5004: ['Kidlat', 'Sa loob ng {time} segundo, sinusunog ng liwanag ang lahat ng nasa harap.'],
  5005: ['Wolfpack', 'Dalawang rack ng missile na naghahanap ng sariling target nang {time} segundo.'],
  5006: ['Habagat', 'Malapad na ulan ng bala nang {time} segundo.'],
  5007: [
    'Ring of Fire',
    'Walong gun ang naiiwan nang {time} segundo at tumatagos ang tira sa anumang dumating.',
  ],
  5008: [
    'Wrecking Ball',
    'Sa loob ng {time} segundo, ginugulungan ng mabibigat na bola ang lahat ng nasa harap.',
  ],
});
