/*
 * Holds the German names and descriptions of skills by number, aircraft first and equipment from
 * 5001 on. skillTexts turns them into the table that de.ts spreads among the other German texts,
 * so its result has to be texts by key. The descriptions still hold their named placeholders here.
 */
import { skillTexts } from '../skillTexts';

/**
 * Each entry is a pair whose order matters: the name, then the description. Placeholders go by
 * name, so a translation may move them freely within the sentence, but {time}, {power} and {num}
 * must keep their spelling. Numbers written as words are fixed: "Zehn Jäger" in 113 or "Acht
 * Kanonen" in 5001 has to be edited by hand if the count changes. The singular "Sekunde" in 5004
 * likewise fits a time of 1 only. In 115 {power} is a share of the whole fire rate, so 150 means
 * one and a half times the rate, not 150 % on top.
 */
export const skills = skillTexts({
  // Flugzeuge.
  101: [
    'Feuerschutz',
    'Zusätzliche Kanonen feuern {time} Sekunden lang. Jeder Schuss verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  102: [
    'Zange',
    'Zwei Strahlen brennen {time} Sekunden lang. Jeder Treffer verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  103: [
    'Seesalve',
    '{num} Raketen je Sekunde steigen {time} Sekunden lang auf. Jede verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  104: [
    'Nadelwerk',
    '{time} Sekunden lang gehen Nadeln durch alles hindurch. Jede verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  107: [
    'Druckwelle',
    'Eine Welle fegt die Luft vor dir leer und verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  108: [
    'Jagdgesellschaft',
    'Raketen suchen {time} Sekunden lang ihr Ziel. Jede verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  109: ['Feldreparatur', 'Stellt sofort {power} % deiner Lebenspunkte wieder her.'],
  111: [
    'Nachtsturm',
    'Ein Sturm aus Geschossen für {time} Sekunden. Jedes verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  112: [
    'Der lange Strahl',
    'Ein Strahl brennt {time} Sekunden lang. Jeder Treffer verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  113: [
    'Von der Leine',
    'Zehn Jäger finden ihren Weg allein. Jeder verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  114: [
    'Sonnenlanze',
    'Ein schwerer Strahl brennt {time} Sekunden lang. Jeder Treffer verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],
  115: ['Rückenwind', '{time} Sekunden lang feuern deine Hauptkanonen mit {power} % ihrer Feuerrate.'],
  116: [
    'Weite Schwingen',
    'Zwei Strahlen fegen {time} Sekunden lang den Himmel. Jeder Treffer verursacht {power} % vom Angriffswert des Flugzeugs als Schaden.',
  ],

  // Fähigkeiten der Ausrüstung.
  5001: ['Vorposten', 'Acht Kanonen halten {time} Sekunden lang die Stellung.'],
  5002: ['Reiner Tisch', 'Ein Knall trifft alles auf dem Bildschirm.'],
  5003: ['Hagelsturm', 'Hagel fällt {time} Sekunden lang nach oben.'],
  5004: ['Blitzableiter', '{time} Sekunde lang brennt ein Licht durch alles vor dir.'],
  5005: ['Wolfsrudel', 'Zwei Werfer schicken {time} Sekunden lang Raketen, die ihr Ziel selbst suchen.'],
  5006: ['Monsun', 'Ein breiter Regen aus Geschossen für {time} Sekunden.'],
  5007: ['Feuerring', 'Acht Kanonen bleiben {time} Sekunden lang zurück und schießen durch alles hindurch.'],
  5008: ['Abrissbirne', '{time} Sekunden lang rollen schwere Kugeln durch alles vor dir.'],
});
