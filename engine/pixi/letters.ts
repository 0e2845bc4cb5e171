// Letters of system fonts, each drawn once in white and kept on one page: texts that change cost nothing but rectangles.
import {
  CanvasSource,
  DOMAdapter,
  ExtensionType,
  extensions,
  type GLTextureUploader,
  type ICanvas,
  type ICanvasRenderingContext2D,
  Texture,
} from "pixi.js";
import { warning } from "../log";
import { fontOf } from "../platform/textWidth";
import type { TextStyle } from "../textStyles";

export interface Letter {
  /** Fractions of the page. */
  u0: number;
  v0: number;
  u1: number;
  v1: number;
  /** Units from the pen and from the line's middle, y down. */
  x: number;
  y: number;
  w: number;
  h: number;
}

/** In pixels of the page. */
interface Place {
  x: number;
  y: number;
  w: number;
  h: number;
}
/** The page; only new letters go to the graphics processor, for a whole page takes longer than a frame. */
class Sheet extends CanvasSource {
  override uploadMethodId = "letters";
  /** Of letters in the order they came; neighbours that came together share one. */
  private readonly places: Place[] = [];
  private brought = 0;
  constructor(
    readonly canvas: ICanvas,
    readonly context: ICanvasRenderingContext2D,
  ) {
    super({ resource: canvas });
  }
  add(x: number, y: number, w: number, h: number): void {
    const last = this.places[this.places.length - 1];
    if (last?.y !== y || this.brought === this.places.length) this.places.push({ x, y, w, h });
    else {
      last.w = x + w - last.x;
      last.h = Math.max(last.h, h);
    }
  }
  /** Places that the graphics processor doesn't have yet. */
  fresh(anew: boolean): Place[] {
    const fresh = this.places.slice(anew ? 0 : this.brought);
    this.brought = this.places.length;
    return fresh;
  }
}
const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: "letters" },
  id: "letters",
  upload(source, texture, gl) {
    const sheet = source as Sheet;
    const { width, height } = sheet;
    const { target, internalFormat, format, type } = texture;
    const anew = texture.width !== width;
    if (anew) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      texture.width = width;
      texture.height = height;
    }
    for (const { x, y, w, h } of sheet.fresh(anew)) {
      const { data } = sheet.context.getImageData(x, y, w, h);
      gl.texSubImage2D(target, 0, x, y, w, h, format, type, new Uint8Array(data.buffer));
    }
  },
};
extensions.add(uploader);

const SIZE = 2048;
/** Empty pixels around each letter, so that neighbours don't shine through. */
const GAP = 2;
/** Some letters reach out of their width and height. */
const REACH = 0.15;

function blank(): { canvas: ICanvas; context: ICanvasRenderingContext2D } {
  const canvas = DOMAdapter.get().createCanvas(SIZE, SIZE);
  const context = canvas.getContext("2d", { willReadFrequently: true }) as ICanvasRenderingContext2D;
  context.fillStyle = context.strokeStyle = "#fff";
  context.textBaseline = "middle";
  context.lineJoin = "round";
  return { canvas, context };
}

export class Letters {
  private sheet: Sheet | undefined;
  texture = Texture.EMPTY;
  /** Pixels per unit. */
  private scale = 1;
  private fonts = new Map<string, Map<string, Letter>>();
  private x = 0;
  private y = 0;
  private rowH = 0;
  private dirty = false;
  /** Pages before this one, which some texts still show. */
  private readonly before: Texture[] = [];

  /** `onNew`: texts must ask for their letters again, in their own time; `moved` tells whether all have done so. */
  constructor(
    private readonly onNew: () => void,
    private readonly moved: () => boolean,
  ) {}

  /** Letters are drawn as large as the screen shows them. */
  resize(scale: number): void {
    if (this.sheet && scale === this.scale) return;
    this.scale = scale;
    this.clear();
  }
  /** A new font may draw them otherwise. What shows them still finds them in their places. */
  forget(): void {
    this.fonts.clear();
  }
  /** Begins an empty page. */
  private clear(): void {
    this.forget();
    this.x = this.y = this.rowH = 0;
    if (this.sheet) {
      if (this.dirty) this.sheet.update();
      this.before.push(this.texture);
    }
    // Always the same canvas: the first letter on a new one takes longer than a frame.
    const { canvas, context } = this.sheet ?? blank();
    context.clearRect(0, 0, SIZE, SIZE);
    this.sheet = new Sheet(canvas, context);
    this.texture = new Texture({ source: this.sheet });
    this.onNew();
  }

  /** The letters of a style, with a stroke of a width around them when `edge` is given. */
  font(style: TextStyle, edge = 0): (char: string, advance: number) => Letter | undefined {
    const key = `${style.font} ${style.size} ${edge}`;
    let letters = this.fonts.get(key);
    if (!letters) this.fonts.set(key, (letters = new Map()));
    const known = letters;
    return (char, advance) => {
      let letter = known.get(char);
      if (!letter) {
        letter = this.draw(char, advance, style, edge);
        if (letter) this.fonts.get(key)?.set(char, letter);
      }
      return letter;
    };
  }

  private draw(char: string, advance: number, style: TextStyle, edge: number): Letter | undefined {
    const { scale } = this;
    const reach = Math.ceil((style.size * REACH + edge / 2) * scale) + 1;
    const w = Math.ceil(advance * scale) + 2 * reach;
    const h = Math.ceil(style.size * scale) + 2 * reach;
    if (this.x + w > SIZE) {
      this.x = 0;
      this.y += this.rowH + GAP;
      this.rowH = 0;
    }
    if (this.y + h > SIZE) {
      if (!this.makeRoom()) return undefined;
      return this.draw(char, advance, style, edge);
    }
    const { x, y } = this;
    const sheet = this.sheet!;
    const { context } = sheet;
    context.font = fontOf(style, style.size * scale);
    const middle = y + h / 2;
    if (edge) {
      context.lineWidth = edge * scale;
      context.strokeText(char, x + reach, middle);
    }
    context.fillText(char, x + reach, middle);
    sheet.add(x, y, w, h);
    this.dirty = true;
    this.x += w + GAP;
    this.rowH = Math.max(this.rowH, h);
    return {
      u0: x / SIZE,
      v0: y / SIZE,
      u1: (x + w) / SIZE,
      v1: (y + h) / SIZE,
      x: -reach / scale,
      y: -h / 2 / scale,
      w: w / scale,
      h: h / scale,
    };
  }

  /** What is on the screen now must fit. */
  private makeRoom(): boolean {
    if (this.before.length) {
      warning("more letters than fit on their page");
      return false;
    }
    this.clear();
    return true;
  }

  /** Brings new letters to the graphics processor, before a frame is drawn; true when pages have gone. */
  ready(): boolean {
    const ends = this.before.length > 0 && this.moved();
    if (ends) for (const page of this.before.splice(0)) page.destroy(true);
    if (this.dirty) this.sheet?.update();
    this.dirty = false;
    return ends;
  }
}
