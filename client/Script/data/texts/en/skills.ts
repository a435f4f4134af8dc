/*
 * Holds the English names and descriptions of the skills, keyed by numeric skill id, and passes
 * them through skillTexts to form one exported set of texts. Ids from 101 to 116 belong to planes,
 * and 5001 to 5008 to skill equipment. Numbers that can be tuned stay out of the prose as named
 * placeholders in braces, to be filled in when a description is shown. The en_ph version uses the
 * same ids and placeholders, so a skill added or renumbered here has to be changed there too.
 */
import { skillTexts } from '../skillTexts';

/**
 * Each entry is a pair with the name first and the description second; nothing else marks which is
 * which, so keep that order. The ids have gaps (104 is followed by 107, 109 by 111), so never work
 * out an id from a position. {power} is a percentage, but of different things: the plane's attack
 * for damage, health for 109, normal firing speed for 115. With {power} at 150, 115 reads "150% of
 * their normal speed", half again as fast and not 150% faster. Only 103 uses {num}; counts such as
 * "Ten hunters" or "Eight guns" are fixed words and must be edited by hand.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Covering Fire',
    "Extra guns fire for {time} seconds. Each shot deals {power}% of the plane's attack as damage.",
  ],
  102: [
    'Pincer',
    "Two beams burn for {time} seconds. Each hit deals {power}% of the plane's attack as damage.",
  ],
  103: [
    'Sea Salvo',
    "{num} missiles a second rise for {time} seconds. Each blast deals {power}% of the plane's attack as damage.",
  ],
  104: [
    'Needlework',
    "For {time} seconds needles pass through everything. Each deals {power}% of the plane's attack as damage.",
  ],
  107: ['Shockwave', "A wave clears the air ahead and deals {power}% of the plane's attack as damage."],
  108: [
    'Hunting Party',
    "Missiles seek their own targets for {time} seconds. Each deals {power}% of the plane's attack as damage.",
  ],
  109: ['Field Repair', 'Restores {power}% of your health at once.'],
  111: [
    'Night Storm',
    "A storm of shells for {time} seconds. Each deals {power}% of the plane's attack as damage.",
  ],
  112: [
    'The Long Beam',
    "One beam burns for {time} seconds. Each hit deals {power}% of the plane's attack as damage.",
  ],
  113: [
    'Off the Leash',
    "Ten hunters find their own way. Each deals {power}% of the plane's attack as damage.",
  ],
  114: [
    'Sunlance',
    "A heavy beam burns for {time} seconds. Each hit deals {power}% of the plane's attack as damage.",
  ],
  115: ['Tailwind', 'For {time} seconds your main guns fire at {power}% of their normal speed.'],
  116: [
    'Spread Wings',
    "Two beams sweep the sky for {time} seconds. Each hit deals {power}% of the plane's attack as damage.",
  ],

  // Skill equipment.
  5001: ['Picket Line', 'Eight guns hold their position for {time} seconds.'],
  5002: ['Clean Slate', 'One blast hits everything on the screen.'],
  5003: ['Hailstorm', 'Hail falls upwards for {time} seconds.'],
  5004: ['Lightning Rod', 'For {time} second a light burns through everything ahead.'],
  5005: ['Wolfpack', 'Two racks of missiles seek their own targets for {time} seconds.'],
  5006: ['Monsoon', 'A wide rain of shells for {time} seconds.'],
  5007: ['Ring of Fire', 'Eight guns stay behind for {time} seconds and shoot through whatever comes.'],
  5008: ['Wrecking Ball', 'For {time} seconds heavy balls roll through everything ahead.'],
});
