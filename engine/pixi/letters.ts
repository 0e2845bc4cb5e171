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

/** The page; only its rows with new letters go to the graphics processor, for a whole page takes longer than a frame. */
class Sheet extends CanvasSource {
  override uploadMethodId = "letters";
  /** Rows that changed. */
  from = 0;
  to = 0;
  constructor(
    canvas: ICanvas,
    readonly context: ICanvasRenderingContext2D,
  ) {
    super({ resource: canvas });
  }
}
const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: "letters" },
  id: "letters",
  upload(source, texture, gl) {
    const sheet = source as Sheet;
    const { width, height } = sheet;
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== width) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      texture.width = width;
      texture.height = height;
      sheet.from = 0;
    }
    const rows = sheet.to - sheet.from;
    if (rows <= 0) return;
    const { data } = sheet.context.getImageData(0, sheet.from, width, rows);
    gl.texSubImage2D(target, 0, 0, sheet.from, width, rows, format, type, new Uint8Array(data.buffer));
    sheet.from = sheet.to;
  },
};
extensions.add(uploader);

const FIRST = 1024;
const LARGEST = 2048;
/** Empty pixels around each letter, so that neighbours don't shine through. */
const GAP = 2;
/** Some letters reach out of their width and height. */
const REACH = 0.15;

export class Letters {
  private sheet: Sheet | undefined;
  texture = Texture.EMPTY;
  /** Pixels per unit. */
  private scale = 1;
  private size = FIRST;
  private fonts = new Map<string, Map<string, Letter>>();
  private x = 0;
  private y = 0;
  private rowH = 0;
  private dirty = false;
  private startedAnew = false;

  /** `onNew`: all letters are gone and texts must ask for theirs again. */
  constructor(private readonly onNew: () => void) {}

  /** Letters are drawn as large as the screen shows them. */
  resize(scale: number): void {
    if (this.sheet && scale === this.scale) return;
    this.scale = scale;
    this.clear();
  }
  /** Forgets all letters: the page is full, or a font has come. */
  clear(): void {
    this.fonts.clear();
    this.x = this.y = this.rowH = 0;
    const canvas = DOMAdapter.get().createCanvas(this.size, this.size);
    const context = canvas.getContext("2d", { willReadFrequently: true }) as ICanvasRenderingContext2D;
    context.fillStyle = context.strokeStyle = "#fff";
    context.textBaseline = "middle";
    context.lineJoin = "round";
    if (this.sheet) this.texture.destroy(true);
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
    if (this.x + w > this.size) {
      this.x = 0;
      this.y += this.rowH + GAP;
      this.rowH = 0;
    }
    if (this.y + h > this.size) {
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
    sheet.from = Math.min(sheet.from, y);
    sheet.to = Math.max(sheet.to, y + h);
    this.dirty = true;
    this.x += w + GAP;
    this.rowH = Math.max(this.rowH, h);
    return {
      u0: x / this.size,
      v0: y / this.size,
      u1: (x + w) / this.size,
      v1: (y + h) / this.size,
      x: -reach / scale,
      y: -h / 2 / scale,
      w: w / scale,
      h: h / scale,
    };
  }

  /** Once a frame at most: what is on the screen now must fit. */
  private makeRoom(): boolean {
    if (this.size < LARGEST) this.size = LARGEST;
    else if (this.startedAnew) {
      warning("more letters than fit on the largest page");
      return false;
    } else this.startedAnew = true;
    this.clear();
    return true;
  }

  /** Brings new letters to the graphics processor, before a frame is drawn. */
  ready(): void {
    this.startedAnew = false;
    if (this.dirty) this.sheet?.update();
    this.dirty = false;
  }
}
