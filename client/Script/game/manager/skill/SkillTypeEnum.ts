export enum SkillTypeEnum {
  missile = 1,
  boom = 2,
  /** A shield around the plane. */
  invincible = 3,
  /** Another weapon on the plane. */
  shoot = 4,
  heal = 5,
  boomKeep = 6,
  atkSpeed = 7,
  meteor = 8,
  /** Another weapon that stays where it is put. */
  layerShoot = 9,
  /** A weapon in the place of the plane's own. */
  mainShoot = 101,
}
