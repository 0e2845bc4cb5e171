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

/** A number that every corner carries; the first two are pixi's. */
export const Look = { plain: 0, wholePixels: 1, grey: 2, hdr: 3, hsb: 4 } as const;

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
    header: `
      in float vLook;
      const vec3 light = vec3(0.3, 0.59, 0.11);
      /** Both colours are multiplied with their opacity, which stays as it is. */
      vec4 changed(vec4 picture, vec4 tint) {
        vec3 by = tint.rgb / max(tint.a, 0.001);
        vec3 c = picture.rgb;
        if (vLook < 2.5) c = vec3(dot(c, light)) * by;
        else if (vLook < 3.5) c *= by * 255.0 / 32.0;
        else {
          float turn = (by.r * 255.0 - 128.0) / 256.0 * 6.2832;
          vec3 axis = vec3(0.57735);
          c = c * cos(turn) + cross(axis, c) * sin(turn) + axis * dot(axis, c) * (1.0 - cos(turn));
          c = mix(vec3(dot(c, light)), c, by.g * 255.0 / 64.0) * by.b * 255.0 / 128.0;
        }
        return vec4(clamp(c, 0.0, picture.a), picture.a) * tint.a;
      }`,
    end: "if (vLook > 1.5) finalColor = changed(outColor, vColor);",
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
