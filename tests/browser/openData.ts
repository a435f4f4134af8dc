/** What screens must be told when they open, by name. */
export const openData: Record<string, unknown> = {
  LevelUI: 1,
  EquipUpUI: 1,
  PlaneUpUI: 1031,
  ItemUI: { id: 12, num: 1 },
  MailInfoUI: { emailId: 0, endTime: 1, equips: [], planes: [], reward: [{ id: 1, num: 5 }] },
};
