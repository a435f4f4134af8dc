import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
  type BatchableMeshElement,
  type BatcherOptions,
} from 'pixi.js';
import { batchName } from './Element';

/** An element that writes its own corners. */
export interface SelfPacking {
  pack(floats: Float32Array, ints: Uint32Array, index: number, textureId: number): void;
}

/**
 * Additive and grey pieces share a batch with all others: colours are premultiplied, so a pixel without alpha adds
 * its light to what lies below.
 */
const effectsBit = {
  name: 'effects-bit',
  vertex: {
    header: 'out vec2 vEffects;',
    main: 'vEffects = vec2(mod(floor(aTextureIdAndRound.x / 2.), 2.), floor(aTextureIdAndRound.x / 4.));',
  },
  fragment: {
    header: 'in vec2 vEffects;',
    end: `
      finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(.3, .59, .11))), vEffects.y);
      finalColor.a *= 1. - vEffects.x;
    `,
  },
};

let shader: Shader | null = null;

function shaderFor(maxTextures: number): Shader {
  return (shader ??= new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'pieces',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, effectsBit],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  }));
}

/** Draws pictures, texts and particles of all kinds together. */
export class PieceBatcher extends DefaultBatcher {
  // The library types the name as its own batcher's.
  static override extension = { type: [ExtensionType.Batcher], name: batchName } as never;

  constructor(options: BatcherOptions) {
    super(options);
    Object.assign(this, { name: batchName, shader: shaderFor(options.maxTextures) });
  }

  override packAttributes(
    element: BatchableMeshElement,
    floats: Float32Array,
    ints: Uint32Array,
    index: number,
    textureId: number,
  ): void {
    if ('pack' in element) (element as unknown as SelfPacking).pack(floats, ints, index, textureId);
    else super.packAttributes(element as never, floats, ints, index, textureId);
  }
}
