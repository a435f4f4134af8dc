/** Gems. No command carries them. */
export const gem = {
  GemAttrInfo: { gemId: 'int32 = 1', num: 'int64 = 2' },
  GemComposeOneKeyReq: { data: 'string = 1' },
  GemComposeOneKeyResp: { data: 'gem.GemComposeResp[] = 1' },
  GemComposeReq1: { id: 'string = 1', attrInfos: 'gem.GemAttrInfo[] = 2' },
  GemComposeResp: { gemInfo: 'gem.GemInfo = 1', upGemInfo: 'gem.GemInfo = 2' },
  GemInfo: { id: 'string = 1', attrInfos: 'gem.GemAttrInfo[] = 2' },
  GemMosaicReq: { packIndex: 'int32 = 1', id: 'string = 2', gemId: 'int32 = 3' },
  GemMosaicResp: { packIndex: 'int32 = 1', id: 'string = 2', gemId: 'int32 = 3', index: 'int32 = 4' },
  GemUnloadReq: { packIndex: 'int32 = 1', id: 'string = 2', index: 'int32 = 3' },
  GemUnloadResp: { packIndex: 'int32 = 1', id: 'string = 2', index: 'int32 = 3' },
  GemWashingReq: { id: 'string = 1', gemId: 'int32 = 2' },
  GemWashingResp: { id: 'string = 1', deductGem: 'gem.GemAttrInfo = 2', addGem: 'gem.GemAttrInfo = 3' },
  PlayerGemInfo: { id: 'string = 1', gemId: 'int32 = 2', index: 'int32 = 3' },
} as const;
