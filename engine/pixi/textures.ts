// Pages as textures of the graphics processor. They go there in strips, a few a frame: a whole page takes longer than one.
import { ExtensionType, extensions, type GLTextureUploader, Texture, TextureSource, type WebGLRenderer } from "pixi.js";
import { warning } from "../log";
import type { Page } from "../pages";
import { type ImageLike, platform } from "../platform";

/** The part of the time that pages on their way may take; at least one strip goes in each frame. */
const SHARE = 1 / 4;
/** ms between two frames; longer gaps count as this. */
const LONGEST_GAP = 250;
/** Pixels of a strip. */
const STRIP = 1 << 16;

class PageSource extends TextureSource {
  override uploadMethodId = "page";
  /** Rows that are there. */
  rows = 0;
  done = () => {};

  constructor(
    readonly page: Page,
    /** Until all of it is there. */
    public image: ImageLike | undefined,
  ) {
    const { width, height } = image!;
    super({ width, height, alphaMode: "premultiply-alpha-on-upload" });
  }
}

const isBitmap = (image: ImageLike): image is ImageBitmap => "close" in image;

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: "page" },
  id: "page",
  /** Brings the next strip. */
  upload(from, texture, gl, version) {
    const source = from as PageSource;
    const { width, height, image } = source;
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== width) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      texture.width = width;
      texture.height = height;
      source.rows = 0;
      if (!image) bringAgain(source);
    }
    const { rows } = source;
    // A small page is there with its first strip.
    if (!image || rows === height) return;
    // Other images would be unpacked anew for each strip.
    if (version === 2 && isBitmap(image) && !platform.system.wholePictures) {
      const count = Math.min(Math.ceil(STRIP / width), height - rows);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, rows);
      gl.texSubImage2D(target, 0, 0, rows, width, count, format, type, image);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
      source.rows += count;
    } else {
      gl.texSubImage2D(target, 0, 0, 0, format, type, image as TexImageSource);
      source.rows = height;
    }
  },
};
extensions.add(uploader);

const textures = new Map<Page, Texture<PageSource>>();
/** On their way; the first goes first. */
const queue: PageSource[] = [];

/** The texture of a loaded page. */
export const pageTexture = (page: Page): Texture => textures.get(page)!;

/** Brings a page's image to the graphics processor. */
export function bringPage(page: Page, image: ImageLike): Promise<void> {
  const texture = new Texture({ source: new PageSource(page, image) });
  textures.set(page, texture);
  page.onDrop = () => {
    textures.delete(page);
    texture.destroy(true);
  };
  return new Promise((done) => {
    texture.source.done = done;
    queue.push(texture.source);
  });
}

/** The graphics processor has forgotten everything, and images are not kept here. */
function bringAgain(source: PageSource): void {
  platform.loadImage(source.page.url).then(
    (image) => {
      source.image = image;
      queue.push(source);
    },
    (e) => warning("picture", source.page.url, String(e)),
  );
}

/**
 * Adds the page at half its size, for pictures that are shown much smaller than they are. Not at a quarter: there the
 * neighbours on the page would shine through.
 */
function smoothen(source: PageSource): void {
  source.mipLevelCount = 2;
  source.autoGenerateMipmaps = true;
  source.update();
  source.style.update();
}

let last = 0;
/** Every frame, before it is drawn. */
export function bringStrips(renderer: WebGLRenderer): void {
  const begun = platform.now();
  const share = SHARE * Math.min(begun - last, LONGEST_GAP);
  last = begun;
  for (let source = queue[0]; source; source = queue[0]) {
    if (!source.destroyed) {
      renderer.texture.initSource(source);
      source.update();
    }
    if (source.destroyed || source.rows === source.height) {
      if (!source.destroyed && source.page.shrinks && renderer.context.webGLVersion === 2) smoothen(source);
      queue.shift();
      if (source.image && isBitmap(source.image)) source.image.close();
      source.image = undefined;
      source.done();
    }
    if (platform.now() - begun > share) return;
  }
}
