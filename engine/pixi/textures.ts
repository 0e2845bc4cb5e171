// Pages as textures of the graphics processor.
import { ImageSource, Texture } from "pixi.js";
import type { Page } from "../pages";

const textures = new Map<Page, Texture>();

/** The texture of a loaded page. */
export function pageTexture(page: Page): Texture {
  let texture = textures.get(page);
  if (!texture) {
    const { image } = page;
    texture = new Texture({
      source: new ImageSource({
        resource: image as any, // whatever the platform calls an image
        width: image!.width,
        height: image!.height,
        alphaMode: "premultiply-alpha-on-upload",
      }),
    });
    textures.set(page, texture);
    page.onDrop = () => {
      textures.delete(page);
      texture!.destroy(true);
    };
  }
  return texture;
}
