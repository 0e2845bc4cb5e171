// One pixi object a node: what the node shows, as rectangles of one page, and the nodes inside it.
import {
  type Batch,
  type Batcher,
  type BLEND_MODES,
  type DefaultBatchableMeshElement,
  ExtensionType,
  type InstructionSet,
  type Matrix,
  type Renderer,
  type RenderPipe,
  Texture,
  ViewContainer,
} from "pixi.js";
import type { Node } from "../Node";
import { Quads, quadIndices } from "./Quads";

/** The rectangles of one node as pixi's batches take them. */
export class Element implements DefaultBatchableMeshElement {
  readonly batcherName = "default";
  readonly topology = "triangle-list";
  readonly packAsQuad = false;
  readonly attributeOffset = 0;
  readonly indexOffset = 0;
  texture = Texture.EMPTY;
  /** 0xBBGGRR */
  tint = 0xffffff;
  /** One of `Look`; it travels where pixi keeps a flag for each corner. */
  look = 0;
  readonly roundPixels = 0;
  readonly transform: Matrix;
  /** How many rectangles the batch was built for. */
  built = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;

  constructor(
    private readonly owner: Drawn,
    readonly quads: Quads,
  ) {
    this.transform = owner.groupTransform;
  }
  get positions(): Float32Array {
    return this.quads.positions;
  }
  get uvs(): Float32Array {
    return this.quads.uvs;
  }
  get indices(): Uint16Array {
    return quadIndices(this.quads.count);
  }
  get indexSize(): number {
    return this.quads.count * 6;
  }
  get attributeSize(): number {
    return this.quads.count * 4;
  }
  get blendMode(): BLEND_MODES {
    return this.owner.groupBlendMode;
  }
  get alpha(): number {
    return this.owner.groupColorAlpha >>> 24;
  }
  get color(): number {
    return ((this.alpha << 24) | this.tint) >>> 0;
  }
}

export class Drawn extends ViewContainer {
  override readonly renderPipeId = "drawn";
  readonly batched = true;
  readonly quads = new Quads();
  readonly element: Element;

  constructor(readonly node: Node) {
    super({ label: "Drawn" });
    this.allowChildren = true;
    this.element = new Element(this, this.quads);
  }

  /** Must be called after the rectangles, their page or their colours have changed. */
  redrawn(): void {
    this.onViewUpdate();
  }

  protected override updateBounds(): void {
    const { positions, count } = this.quads;
    const b = this._bounds;
    b.clear();
    if (!count) b.set(0, 0, 0, 0);
    for (let i = 0; i < count * 8; i += 2)
      b.addFrame(positions[i]!, positions[i + 1]!, positions[i]!, positions[i + 1]!);
  }
}

export class DrawnPipe implements RenderPipe<Drawn> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: "drawn" } as const;
  constructor(private readonly renderer: Renderer) {}

  addRenderable({ element, quads }: Drawn, set: InstructionSet): void {
    element.built = quads.count;
    if (quads.count) this.renderer.renderPipes.batch.addToBatch(element, set);
  }
  /** Whether the batches must be built anew. */
  validateRenderable({ element, quads }: Drawn): boolean {
    if (element.built !== quads.count) return true;
    return quads.count > 0 && !element._batcher.checkAndUpdateTexture(element, element.texture);
  }
  updateRenderable({ element, quads }: Drawn): void {
    if (quads.count && element.built) element._batcher.updateElement(element);
  }
  destroy(): void {}
}
