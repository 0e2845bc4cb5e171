// Draws the node tree with pixi.js.
import "pixi.js/unsafe-eval"; // despite its name: shaders without eval
import "pixi.js/filters"; // masks of pictures need them
import { Container, extensions, WebGLRenderer } from "pixi.js";
import type { Backend } from "../backend";
import type { Node } from "../Node";
import { dropOldPages } from "../pages";
import { teachBatch } from "./batch";
import { DrawnPipe } from "./Drawn";
import { letters } from "./LabelShow";
import { fillLists } from "./ListShow";
import { NodeView } from "./NodeView";
import { bringPage, bringStrips } from "./textures";

const BACKGROUND = 0x2b1d14;
/** Frames between two looks for pages that nobody shows. */
const SWEEP = 300;

export class PixiBackend implements Backend {
  /** Of the last frame. */
  drawCalls = 0;
  triangles = 0;
  private readonly stage = new Container();
  private root: Node | undefined;
  private frames = 0;

  private constructor(private readonly renderer: WebGLRenderer) {
    const { gl } = renderer;
    const draw = gl.drawElements.bind(gl);
    gl.drawElements = (mode, count, type, offset) => {
      this.drawCalls++;
      this.triangles += count / 3;
      draw(mode, count, type, offset);
    };
  }

  static async start(canvas: HTMLCanvasElement): Promise<PixiBackend> {
    extensions.add(DrawnPipe);
    const renderer = new WebGLRenderer();
    await renderer.init({ canvas, backgroundColor: BACKGROUND, antialias: false, skipExtensionImports: true });
    teachBatch(renderer);
    return new PixiBackend(renderer);
  }

  create(node: Node): NodeView {
    return new NodeView(node);
  }

  readonly bringPage = bringPage;

  /** Pixels of the canvas, and how many of them a unit takes. */
  resize(width: number, height: number, scale: number): void {
    this.renderer.resize(width, height);
    this.stage.position.set(width / 2, height / 2);
    this.stage.scale.set(scale);
    letters.resize(scale);
  }

  render(root: Node): void {
    if (root !== this.root) {
      this.stage.removeChildren();
      this.stage.addChild((root.view as NodeView).drawn);
      this.root = root;
    }
    fillLists();
    if (letters.ready()) this.buildAnew();
    bringStrips(this.renderer);
    this.drawCalls = this.triangles = 0;
    this.renderer.render(this.stage);
    if (++this.frames % SWEEP) return;
    dropOldPages();
    this.buildAnew();
  }
  /** Batches keep the pages that they were built for, also when nothing in them shows those any more. */
  private buildAnew(): void {
    const { renderGroup } = this.stage;
    if (renderGroup) renderGroup.structureDidChange = true;
  }

  /** Bytes of all textures on the graphics processor. Pixi leaves gaps in its list where it has dropped one. */
  get textureMemory(): number {
    return this.renderer.texture.managedTextures.reduce(
      (sum, t) => sum + (t ? t.pixelWidth * t.pixelHeight * 4 : 0),
      0,
    );
  }
}
