/*
 * Clips a node's pixi object, either by the alpha of a picture or by an ellipse, a rounded or a
 * plain rectangle of the node's size. A sync builds the mask anew. Until the picture's page is
 * loaded the shape serves instead, and the page use gets view.again to have the look taken over
 * once more.
 */
import { Graphics, Rectangle, Sprite, Texture } from "pixi.js";
import { placeOf } from "../assets";
import type { Mask } from "../Mask";
import type { Show } from "./kinds";
import type { NodeView } from "./NodeView";
import { PageUse } from "./PageUse";

/** Of round corners. */
const RADIUS = 22;

export class MaskShow implements Show {
  private mask: Graphics | Sprite | undefined;
  private texture: Texture | undefined;
  private readonly page: PageUse;

  constructor(
    private readonly view: NodeView,
    private readonly comp: Mask,
  ) {
    this.page = new PageUse(view.again);
  }

  sync(): void {
    const { drawn, node } = this.view;
    const { w, h } = node;
    const x = -node.anchorX * w;
    // The upper edge, with y down from the anchor: h 40 and anchorY 0.25 put it at -30.
    const y = (node.anchorY - 1) * h;
    const place = this.comp.pic ? placeOf(this.comp.pic) : undefined;
    const source = this.page.take(place?.page)?.source;
    this.clear();
    if (place && source) {
      const frame = new Rectangle(place.x, place.y, place.w * place.scale, place.h * place.scale);
      this.texture = new Texture({ source, frame });
      this.mask = new Sprite({ texture: this.texture, x, y, width: w, height: h });
      drawn.setMask({ mask: this.mask, channel: "alpha" });
    } else {
      const shape = new Graphics();
      if (this.comp.shape === "ellipse") shape.ellipse(x + w / 2, y + h / 2, w / 2, h / 2);
      else if (this.comp.shape === "round") shape.roundRect(x, y, w, h, RADIUS);
      else shape.rect(x, y, w, h);
      this.mask = shape.fill(0xffffff);
      drawn.mask = this.mask;
    }
    // As a child the mask moves, turns and scales with the node.
    drawn.addChild(this.mask);
  }

  private clear(): void {
    if (!this.mask) return;
    this.view.drawn.mask = null;
    this.mask.destroy();
    // Without an argument this leaves the source alone, which belongs to the page and may serve
    // others.
    this.texture?.destroy();
    this.mask = this.texture = undefined;
  }
  destroy(): void {
    this.clear();
    this.page.take(undefined);
  }
}
