import { type Place, placeOf } from "../assets";
import { warning } from "../log";
import { foreignPage } from "../pages";
import { NO_PICTURE } from "../pictures";
import type { Sprite } from "../Sprite";
import { Look } from "./batch";
import type { Show } from "./kinds";
import type { NodeView } from "./NodeView";
import { PageUse } from "./PageUse";
import { filled, nineSliced, plain, tiled } from "./shapes";

/**
 * Names already warned about, for syncs may ask for the same one again and again.
 */
const missed = new Set<string>();
function standIn(pic: string): Place | undefined {
  if (!missed.has(pic)) warning(`no loaded bundle has the picture "${pic}"`);
  missed.add(pic);
  return placeOf(NO_PICTURE);
}

/**
 * Swaps red and blue, the order in which corners carry their colours: 0x112233 becomes 0x332211.
 */
export const bgr = (rgb: number): number => ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16);
/**
 * One target for all sprites: the next draw overwrites it, so nothing may hold on to it.
 */
const to = { x: 0, y: 0, w: 0, h: 0 };

export class SpriteShow implements Show {
  private readonly own: PageUse;
  private readonly foreign: PageUse;

  constructor(
    private readonly view: NodeView,
    private readonly comp: Sprite,
  ) {
    this.own = new PageUse(view.again);
    this.foreign = new PageUse(view.again);
  }

  sync(): void {
    const { comp, view } = this;
    const { drawn } = view;
    const { element, quads } = drawn;
    quads.clear();
    element.tint = bgr(comp.tint);
    element.look = Look[comp.material || "plain"];
    if (!this.elsewhere()) {
      const place = comp.pic ? (placeOf(comp.pic) ?? standIn(comp.pic)) : undefined;
      const texture = this.own.take(place?.page);
      if (texture) {
        element.texture = texture;
        this.draw(place!, texture.source.width, texture.source.height);
      }
    }
    drawn.redrawn();
  }

  /** A picture by its address, once it is there. */
  private elsewhere(): boolean {
    const page = this.comp.url ? foreignPage(this.comp.url) : undefined;
    // Called without a url too, which gives back the page of an earlier one.
    const texture = this.foreign.take(page);
    if (!texture) return false;
    const { width: w, height: h } = texture.source;
    this.view.drawn.element.texture = texture;
    this.draw({ page: page!, x: 0, y: 0, w, h, scale: 1 }, w, h);
    return true;
  }

  private draw(place: Place, pageW: number, pageH: number): void {
    const { comp, view } = this;
    const { node, drawn } = view;
    const { quads } = drawn;
    // A node that nobody gave a size shows the picture in its own.
    const sized = node.w > 0 || node.h > 0;
    // One side is enough to count as a size: with w 0 and h 50 the width stays 0.
    to.w = sized ? node.w : (place.ow ?? place.w);
    to.h = sized ? node.h : (place.oh ?? place.h);
    to.x = -node.anchorX * to.w;
    to.y = (node.anchorY - 1) * to.h;
    // The first that applies wins: a filled sprite is neither tiled nor sliced.
    if (comp.fill) filled(quads, place, pageW, pageH, to, comp.fill, comp.fillStart, comp.fillRange);
    else if (comp.tiled) tiled(quads, place, pageW, pageH, to);
    else if (place.slice) nineSliced(quads, place, pageW, pageH, to);
    else plain(quads, place, pageW, pageH, to);
    if (comp.flipX) {
      const { positions, count } = quads;
      // Mirrors x about the middle of the target, so it must follow the cutting: in a target from
      // 0 to 100, 10 becomes 90. The step of 2 leaves y alone.
      for (let i = 0; i < count * 8; i += 2) positions[i] = 2 * to.x + to.w - positions[i]!;
    }
  }

  destroy(): void {
    this.own.take(undefined);
    this.foreign.take(undefined);
  }
}
