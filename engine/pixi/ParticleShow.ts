/*
 * Turns particles into turned, coloured rectangles, all in the quads of one Drawn and from one
 * page. A sync rebuilds the lot from the component's list: size and opacity run linearly with age,
 * while the place on the page is worked out once for all. Without a kind or a loaded page the
 * quads stay empty.
 */
import { placeOf } from "../assets";
import type { Particles } from "../Particles";
import type { Show } from "./kinds";
import type { NodeView } from "./NodeView";
import { PageUse } from "./PageUse";
import { bgr } from "./SpriteShow";

export class ParticleShow implements Show {
  private readonly page: PageUse;

  constructor(
    private readonly view: NodeView,
    private readonly comp: Particles,
  ) {
    this.page = new PageUse(view.again);
  }

  sync(): void {
    const { drawn } = this.view;
    const { element, quads } = drawn;
    const { kind, all, count } = this.comp;
    quads.clear();
    const place = kind && placeOf(kind.pic);
    const texture = this.page.take(place?.page);
    if (kind && place && texture) {
      element.texture = texture;
      const { width, height } = texture.source;
      const u0 = place.x / width;
      const v0 = place.y / height;
      // The scale turns w into pixels of the page: w 100 at scale 0.5 covers 50 of them.
      const u1 = u0 + (place.w * place.scale) / width;
      const v1 = v0 + (place.h * place.scale) / height;
      const [born, dead] = kind.scale ?? full;
      const [clear, faded] = kind.opacity ?? solid;
      const color = bgr(kind.tint ?? 0xffffff);
      for (let i = 0; i < count; i++) {
        const p = all[i]!;
        const way = p.age / p.life;
        // Halved, as corners lie on both sides of the centre: going from 1 to 0, half of life
        // gives 0.25, so a picture 40 wide reaches 10 each way.
        const size = (born + (dead - born) * way) / 2;
        const a = (-p.angle * Math.PI) / 180;
        // Half the picture's width and height, turned.
        const wx = Math.cos(a) * place.w * size;
        const wy = Math.sin(a) * place.w * size;
        const hx = -Math.sin(a) * place.h * size;
        const hy = Math.cos(a) * place.h * size;
        const { x } = p;
        const y = -p.y;
        quads.corners(
          x - wx - hx,
          y - wy - hy,
          x + wx - hx,
          y + wy - hy,
          x + wx + hx,
          y + wy + hy,
          x - wx + hx,
          y - wy + hy,
          u0,
          v0,
          u1,
          v0,
          u1,
          v1,
          u0,
          v1,
        );
        // Opacity goes into the top byte. From 128 on the shift gives a negative number, which >>>
        // 0 makes unsigned: 128 with white is 0x80ffffff.
        const c = ((Math.round(clear + (faded - clear) * way) << 24) | color) >>> 0;
        quads.color(c, c);
      }
    }
    // Runs with no quads too, since clearing them is a change as well.
    drawn.redrawn();
  }
  destroy(): void {
    this.page.take(undefined);
  }
}
const full = [1, 1] as const;
const solid = [255, 255] as const;
