import { pictureInfo } from "#engine/pictures";
import type { Sprite } from "#engine/Sprite";

/** Makes a picture as large as fits into a square, in its own proportions. */
export function fitPicture(sprite: Sprite, side: number): void {
  const { w, h } = pictureInfo(sprite.pic);
  const scale = side / Math.max(w, h);
  sprite.node.replace({ w: w * scale, h: h * scale });
}
