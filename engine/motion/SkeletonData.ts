import type { Track } from './Clip';

export interface BoneData {
  name: string;
  /** A bone further up in the list; without it, the skeleton's node. */
  parent?: string;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotData {
  name: string;
  bone: string;
  /** What the slot shows at first: one of the names that the skins give it. */
  show?: string;
  additive?: boolean;
}

/** A picture and how it sits on its bone. */
export interface PartData {
  picture: string;
  x?: number;
  y?: number;
  angle?: number;
  scale?: number;
}

export interface PoseClip {
  length: number;
  /**
   * `path` names a bone or slot. The values of x, y, angle are added to its resting pose, those of scale, scaleX,
   * scaleY and opacity (0 to 1) multiply it; 'show' names the part that a slot shows.
   */
  tracks: readonly Track[];
}

export interface SkeletonData {
  bones: readonly BoneData[];
  /** From the lowest to the topmost. What hangs on one bone is drawn together, where the lowest of it lies. */
  slots: readonly SlotData[];
  /** Skin, slot, part. What a skin lacks comes from the skin "default". */
  skins: Readonly<Record<string, Readonly<Record<string, Readonly<Record<string, PartData>>>>>>;
  animations: Readonly<Record<string, PoseClip>>;
}
