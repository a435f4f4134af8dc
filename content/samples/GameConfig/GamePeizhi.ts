/**
 * Names four roles and two stances, with values equal to their names.
 */
export enum Role {
  Archer = 'Archer',
  Mage = 'Mage',
  Warrior = 'Warrior',
  Tank = 'Tank',
}

export enum Stance {
  Attack = 'Attack',
  Defence = 'Defence',
}
