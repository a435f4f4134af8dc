/** What a collider of the field is. */
export enum CollisionTag {
  NONE,
  PLAYER,
  TARGET,
  BOUNDARY,
  STATIC_OBJECT,
}
