// Pixi's own batch, taught what our pictures need: colours that differ by corner, and looks such as grey. So everything
// that shares pages is drawn at once, whatever it looks like.
import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  generateTextureBatchBitGl,
  type Renderer,
  roundPixelsBitGl,
} from "pixi.js";
import { Element } from "./Drawn";

/** Bits that every corner carries; the first is pixi's. */
export const Look = { plain: 0, wholePixels: 1, grey: 2 } as const;

const packOthers = DefaultBatcher.prototype.packAttributes;
DefaultBatcher.prototype.packAttributes = function (element, floats, ints, index, textureId) {
  if (!(element instanceof Element)) {
    packOthers.call(this, element, floats, ints, index, textureId);
    return;
  }
  const { a, b, c, d, tx, ty } = element.transform;
  const { positions, uvs, colors, count } = element.quads;
  const { color, alpha } = element;
  const flags = (textureId << 16) | element.look;
  for (let i = 0; i < count * 4; i++) {
    const x = positions[i * 2]!;
    const y = positions[i * 2 + 1]!;
    floats[index++] = a * x + c * y + tx;
    floats[index++] = d * y + b * x + ty;
    floats[index++] = uvs[i * 2]!;
    floats[index++] = uvs[i * 2 + 1]!;
    ints[index++] = colors ? faded(colors[i]!, alpha) : color;
    ints[index++] = flags;
  }
};
const faded = (color: number, alpha: number): number =>
  alpha === 255 ? color : ((color & 0xffffff) | ((((color >>> 24) * alpha) / 255) << 24)) >>> 0;

const looks = {
  name: "looks",
  vertex: { header: "out float vLook;", main: "vLook = aTextureIdAndRound.x;" },
  fragment: {
    header: "in float vLook;",
    main: `if (vLook > 1.5) outColor.rgb = vec3(dot(outColor.rgb, vec3(0.3, 0.59, 0.11)));`,
  },
};

/** All batches of a renderer share one shader; ours takes its place. */
export function teachBatch(renderer: Renderer): void {
  const textures = renderer.limits.maxBatchableTextures;
  new DefaultBatcher({ maxTextures: textures }).shader.glProgram = compileHighShaderGlProgram({
    name: "pictures",
    bits: [colorBitGl, generateTextureBatchBitGl(textures), roundPixelsBitGl, looks],
  });
}
