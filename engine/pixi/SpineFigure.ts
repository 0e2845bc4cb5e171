// The one place that knows the Spine runtime. A skeleton "path" is its JSON; its parts are the pictures "path/<part>".
import {
  AtlasAttachmentLoader,
  type Event,
  type SkeletonData,
  SkeletonJson,
  Spine,
  SpineTexture,
  TextureAtlas,
  TextureAtlasPage,
  TextureAtlasRegion,
} from "@esotericsoftware/spine-pixi-v8";
import { placeOf } from "../assets";
import type { Page } from "../pages";
import type { SkeletonFigure } from "../SkeletonView";
import type { Material } from "../Sprite";
import { Look } from "./batch";
import { pageTexture } from "./textures";

const VERSION = "4.3";
/** Seconds in which one animation flows into the next. */
const MIX = 0.1;

/** Finds a skeleton's parts among the pictures. */
class Parts extends AtlasAttachmentLoader {
  readonly pages = new Set<Page>();
  constructor(private readonly path: string) {
    super(new TextureAtlas(""));
  }
  protected override findRegion(_name: string, part: string): TextureAtlasRegion {
    const place = placeOf(`${this.path}/${part}`);
    if (!place) throw new Error(`skeleton ${this.path} has no picture "${part}"`);
    const { page, scale, x, y, w, h, ow = w, oh = h, ox = 0, oy = 0 } = place;
    const { source } = pageTexture(page);
    const region = new TextureAtlasRegion(new TextureAtlasPage(page.url), part);
    region.texture = SpineTexture.from(source);
    region.u = x / source.width;
    region.v = y / source.height;
    region.u2 = (x + w * scale) / source.width;
    region.v2 = (y + h * scale) / source.height;
    region.width = w;
    region.height = h;
    region.originalWidth = ow;
    region.originalHeight = oh;
    region.offsetX = ox;
    region.offsetY = oh - oy - h;
    this.pages.add(page);
    return region;
  }
}

/** Read once for all figures of a kind; its pages stay as long as one of them lives. */
interface Kind {
  data: SkeletonData;
  pages: Set<Page>;
  figures: number;
}
const kinds = new Map<string, Kind>();

function read(path: string, json: any): Kind {
  const version = String(json.skeleton?.spine);
  if (version !== VERSION && !version.startsWith(`${VERSION}.`))
    throw new Error(`skeleton ${path} is of version ${version}; this game reads ${VERSION}`);
  const parts = new Parts(path);
  const data = new SkeletonJson(parts).readSkeletonData(json);
  for (const page of parts.pages) page.use(() => {});
  return { data, pages: parts.pages, figures: 0 };
}

export class SpineFigure implements SkeletonFigure {
  readonly drawn: Spine;
  readonly animations: readonly string[];
  readonly skins: readonly string[];
  /** What it takes up as drawn, from its origin; y up. */
  readonly frame: { x: number; y: number; width: number; height: number };
  listener: SkeletonFigure["listener"];

  private constructor(
    private readonly path: string,
    private readonly kind: Kind,
  ) {
    const { data } = kind;
    kind.figures++;
    this.drawn = new Spine({ skeletonData: data, autoUpdate: false });
    this.animations = data.animations.map((a) => a.name);
    this.skins = data.skins.map((s) => s.name);
    const { x, y, width, height } = data;
    // Hand-made data may lack them.
    this.frame = { x: x || 0, y: y || 0, width: width || 1, height: height || 1 };
    const { state } = this.drawn;
    state.data.defaultMix = MIX;
    state.addListener({
      complete: () => this.listener?.end(),
      event: (_, event: Event) => this.listener?.event(event.data.name),
    });
  }

  /** Its pictures must be loaded. */
  static make(path: string, json: any): SpineFigure {
    let kind = kinds.get(path);
    if (!kind) kinds.set(path, (kind = read(path, json)));
    return new SpineFigure(path, kind);
  }

  play(name: string, loop: boolean): boolean {
    if (!this.animations.includes(name)) return false;
    this.drawn.state.setAnimation(0, name, loop);
    return true;
  }
  setSkin(name: string): void {
    const { skeleton } = this.drawn;
    skeleton.setSkin(name);
    skeleton.setupPoseSlots();
  }
  setColors(tint: number, material: Material): void {
    const { drawn } = this;
    drawn.tint = tint;
    // The runtime hands this number on to each corner, like our own pictures their look.
    drawn._roundPixels = Look[material || "plain"] as 0 | 1;
    drawn.spineAttachmentsDirty = true;
    drawn.update(0);
  }
  update(dt: number): void {
    this.drawn.update(dt);
  }

  destroy(): void {
    this.drawn.destroy();
    if (--this.kind.figures) return;
    for (const page of this.kind.pages) page.leave();
    kinds.delete(this.path);
  }
}
