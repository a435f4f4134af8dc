import { Component, register, type Skeleton } from 'engine';

/** Dresses the slots of a skeleton in parts of any of its skins. No prefab carries it yet. */
export class spineSlotTool extends Component {
  skeleton: Skeleton | null = null;
  /** "skin/slot/part"; without a part, the slot is emptied. */
  slotAttachments: string[] = [];

  override start(): void {
    for (const entry of this.slotAttachments) {
      const [skin = '', slot = '', part = ''] = entry.split('/');
      this.setSlotAttachment(skin, slot, part);
    }
  }

  /** What the skin itself lacks leaves the slot empty. */
  setSlotAttachment(skin: string, slot: string, part: string): void {
    const isThere = this.skeleton?.data?.skins[skin]?.[slot]?.[part];
    this.skeleton?.setSlotPart(slot, isThere ? part : '', skin);
  }
}

register('spineSlotTool', spineSlotTool);
