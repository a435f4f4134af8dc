import { CollisionObject } from 'client/Tool/collision/Object';
import { CollisionTag } from './CollisionTag';

/** Something that the ball can touch. */
export class FieldCollider extends CollisionObject {
  tag = CollisionTag.NONE;
}
