/*
 * Supplies the Polish name and description of the plane skills and of the skill equipment, keyed
 * by numeric id. skillTexts converts the pairs when the module loads, and its result is spread
 * into the Polish table, so it has to be a flat set of texts like the other sections.
 */
import { skillTexts } from '../skillTexts';

/**
 * Durations use the abbreviation s because the Polish word changes with the number: 1 sekunda, 3
 * sekundy, 5 sekund. Placeholders are found by name, so their order may suit the language; 103
 * puts {time} before {num}, while the Malay and Portuguese versions put {num} first. In 115,
 * {power} is the resulting rate of fire and not the gain, so 150 means one and a half times the
 * normal rate. 5002 has no placeholder, since its blast has no duration to show.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Ogień osłonowy',
    'Dodatkowe działka strzelają przez {time} s. Obrażenia strzału: {power}% ataku samolotu.',
  ],
  102: ['Kleszcze', 'Dwa promienie palą przez {time} s. Obrażenia trafienia: {power}% ataku samolotu.'],
  103: [
    'Morska salwa',
    'Przez {time} s z morza wzbijają się rakiety, po {num} na sekundę. Obrażenia wybuchu: {power}% ataku samolotu.',
  ],
  104: [
    'Akupunktura',
    'Przez {time} s igły przechodzą przez wszystko. Obrażenia igły: {power}% ataku samolotu.',
  ],
  107: ['Podmuch', 'Fala oczyszcza niebo z przodu. Obrażenia: {power}% ataku samolotu.'],
  108: [
    'Polowanie',
    'Przez {time} s rakiety same szukają celów. Obrażenia rakiety: {power}% ataku samolotu.',
  ],
  109: ['Naprawa polowa', 'Od razu przywraca {power}% zdrowia.'],
  111: ['Nocna burza', 'Burza pocisków przez {time} s. Obrażenia pocisku: {power}% ataku samolotu.'],
  112: ['Długi promień', 'Jeden promień pali przez {time} s. Obrażenia trafienia: {power}% ataku samolotu.'],
  113: ['Bez smyczy', 'Dziesięciu łowców samo znajduje drogę. Obrażenia każdego: {power}% ataku samolotu.'],
  114: ['Lanca słońca', 'Ciężki promień pali przez {time} s. Obrażenia trafienia: {power}% ataku samolotu.'],
  115: ['Wiatr w plecy', 'Przez {time} s działka główne strzelają z szybkością {power}% normy.'],
  116: [
    'Rozpostarte skrzydła',
    'Dwa promienie zamiatają niebo przez {time} s. Obrażenia trafienia: {power}% ataku samolotu.',
  ],

  // Skill equipment.
  5001: ['Rubież', 'Osiem działek trzyma pozycję przez {time} s.'],
  5002: ['Czysta karta', 'Jeden wybuch trafia wszystko na ekranie.'],
  5003: ['Gradobicie', 'Przez {time} s grad pada do góry.'],
  5004: ['Piorunochron', 'Przez {time} s światło przepala wszystko z przodu.'],
  5005: ['Wataha', 'Przez {time} s rakiety z dwóch wyrzutni same szukają celów.'],
  5006: ['Monsun', 'Szeroka ulewa pocisków przez {time} s.'],
  5007: ['Krąg ognia', 'Osiem działek zostaje z tyłu na {time} s i dziurawi wszystko, co nadleci.'],
  5008: ['Kula do wyburzeń', 'Przez {time} s ciężkie kule toczą się przez wszystko z przodu.'],
});
