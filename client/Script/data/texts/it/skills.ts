/*
 * Builds the Italian names and descriptions of the skills by passing a table of numeric ids to
 * skillTexts. Each id holds a pair of name and description, and the marks {time}, {num} and
 * {power} stand where a skill's own figures belong. Plane skills quote their strength as a
 * percentage, while the equipment skills from 5001 on describe only the effect and, apart from
 * 5002, its duration.
 */
import { skillTexts } from '../skillTexts';

/**
 * A mark may stand anywhere in the sentence, as it is known by name: entry 103 puts {time} before
 * {num}, so 5 and 4 give "Per 5 secondi salgono 4 missili al secondo". The mark itself must not be
 * translated. In 115 the percentage is the resulting rate of fire and not an addition: 150 means
 * one and a half times the normal rate, and 100 would change nothing. Most sentences say "secondi"
 * and suit a plural duration, while 5004 has the singular "secondo", which suits a time of 1.
 * Descriptions with an elision such as "dell'attacco" need double quotes.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Fuoco di copertura',
    "Cannoni extra sparano per {time} secondi. Danno per colpo: {power}% dell'attacco dell'aereo.",
  ],
  102: [
    'Tenaglia',
    "Due raggi bruciano per {time} secondi. Danno per colpo: {power}% dell'attacco dell'aereo.",
  ],
  103: [
    'Salva marina',
    "Per {time} secondi salgono {num} missili al secondo. Danno per esplosione: {power}% dell'attacco dell'aereo.",
  ],
  104: [
    'Punto croce',
    "Per {time} secondi gli aghi attraversano tutto. Danno per ago: {power}% dell'attacco dell'aereo.",
  ],
  107: ["Onda d'urto", "Un'onda ti sgombra la strada. Danno: {power}% dell'attacco dell'aereo."],
  108: [
    'Battuta di caccia',
    "Per {time} secondi i missili cercano da soli il bersaglio. Danno per missile: {power}% dell'attacco dell'aereo.",
  ],
  109: ['Rattoppo in volo', "Vita recuperata all'istante: {power}%."],
  111: [
    'Tempesta notturna',
    "Una tempesta di proiettili per {time} secondi. Danno per colpo: {power}% dell'attacco dell'aereo.",
  ],
  112: [
    'Il raggio lungo',
    "Un raggio brucia per {time} secondi. Danno per colpo: {power}% dell'attacco dell'aereo.",
  ],
  113: [
    'Senza guinzaglio',
    "Dieci cacciatori trovano la strada da soli. Danno per missile: {power}% dell'attacco dell'aereo.",
  ],
  114: [
    'Lancia solare',
    "Un raggio pesante brucia per {time} secondi. Danno per colpo: {power}% dell'attacco dell'aereo.",
  ],
  115: [
    'Vento in coda',
    'Per {time} secondi i tuoi cannoni principali sparano al {power}% della loro velocità.',
  ],
  116: [
    'Ali spiegate',
    "Due raggi spazzano il cielo per {time} secondi. Danno per colpo: {power}% dell'attacco dell'aereo.",
  ],

  // Skill equipment.
  5001: ['Avamposto', 'Otto cannoni tengono la posizione per {time} secondi.'],
  5002: ['Tabula rasa', 'Un solo botto colpisce tutto lo schermo.'],
  5003: ['Grandinata', "Grandina verso l'alto per {time} secondi."],
  5004: ['Parafulmine', 'Per {time} secondo una luce brucia tutto quello che hai davanti.'],
  5005: ['Branco', 'Per {time} secondi due lanciamissili sparano missili che cercano da soli il bersaglio.'],
  5006: ['Monsone', "Un'ampia pioggia di proiettili per {time} secondi."],
  5007: ['Cerchio di fuoco', 'Otto cannoni restano indietro per {time} secondi e trapassano ciò che arriva.'],
  5008: ['Palla demolitrice', 'Per {time} secondi sfere pesanti travolgono tutto quello che hai davanti.'],
});
