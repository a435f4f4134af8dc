/*
 * Gives each skill family its Romanian name and description and lets skillTexts spread them over
 * the rows of the skill table. A row belongs to the family whose number its own id begins with, so
 * one entry here serves all levels of a plane's skill. The result has two kinds of keys: one built
 * from the row's id for the name, and the row's desc value for the description. Rows without a
 * matching family get no text, so a new family needs an entry here before its skills can be named
 * in Romanian.
 */
import { skillTexts } from '../skillTexts';

/**
 * Id 101103 begins with 101 and ends in 3, so its name becomes "Foc de acoperire III". Only
 * three-digit families get such a numeral, and four-digit ones like 5001 keep the bare name. No
 * number may be the beginning of another, or a row could match the wrong family.  {power}, {time}
 * and {num} stand for columns of the skill and must keep their English spelling. Amounts written
 * as words, such as the ten hunters of 113 or the eight guns of 5001, don't follow the table and
 * change only by hand. The singular "secundă" in 5004 fits a time of 1.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Foc de acoperire',
    'Tunuri suplimentare trag timp de {time} secunde. Fiecare foc lovește cu {power}% din atacul avionului.',
  ],
  102: [
    'Clește',
    'Două raze ard timp de {time} secunde. Fiecare impact lovește cu {power}% din atacul avionului.',
  ],
  103: [
    'Salvă marină',
    'Timp de {time} secunde se ridică {num} rachete pe secundă. Fiecare explozie lovește cu {power}% din atacul avionului.',
  ],
  104: [
    'Goblen',
    'Timp de {time} secunde, acele trec prin orice. Fiecare lovește cu {power}% din atacul avionului.',
  ],
  107: ['Undă de șoc', 'O undă curăță cerul din față și lovește cu {power}% din atacul avionului.'],
  108: [
    'Vânătoare',
    'Timp de {time} secunde, rachetele își caută singure ținta. Fiecare lovește cu {power}% din atacul avionului.',
  ],
  109: ['Reparație în zbor', 'Reface pe loc {power}% din viața ta.'],
  111: [
    'Furtună de noapte',
    'O furtună de proiectile timp de {time} secunde. Fiecare lovește cu {power}% din atacul avionului.',
  ],
  112: [
    'Raza lungă',
    'O rază arde timp de {time} secunde. Fiecare impact lovește cu {power}% din atacul avionului.',
  ],
  113: [
    'Fără lesă',
    'Zece vânători își găsesc singuri drumul. Fiecare lovește cu {power}% din atacul avionului.',
  ],
  114: [
    'Lance solară',
    'O rază grea arde timp de {time} secunde. Fiecare impact lovește cu {power}% din atacul avionului.',
  ],
  115: [
    'Vânt din spate',
    'Timp de {time} secunde, tunurile tale principale trag cu {power}% din viteza lor.',
  ],
  116: [
    'Aripi întinse',
    'Două raze mătură cerul timp de {time} secunde. Fiecare impact lovește cu {power}% din atacul avionului.',
  ],

  // Skill equipment.
  5001: ['Avanpost', 'Opt tunuri își țin poziția timp de {time} secunde.'],
  5002: ['Tabula rasa', 'O singură explozie lovește tot ce e pe ecran.'],
  5003: ['Grindină', 'Grindina cade în sus timp de {time} secunde.'],
  5004: ['Paratrăsnet', 'Timp de {time} secundă, o lumină arde tot ce ai în față.'],
  5005: [
    'Haită de lupi',
    'Două lansatoare trag timp de {time} secunde rachete care își caută singure ținta.',
  ],
  5006: ['Muson', 'O ploaie deasă de proiectile timp de {time} secunde.'],
  5007: ['Cerc de foc', 'Opt tunuri rămân în urmă timp de {time} secunde și ciuruiesc tot ce vine.'],
  5008: ['Bilă de demolare', 'Timp de {time} secunde, bile grele se rostogolesc peste tot ce ai în față.'],
});
