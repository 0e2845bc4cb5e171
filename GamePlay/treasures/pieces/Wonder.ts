import { tab } from "#content/tab";
import { placeOf } from "#engine/assets";
import { Piece } from "#engine/build";
import { arrangeKids } from "#engine/layout";
import { pictureInfo } from "#engine/pictures";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { wonderKids } from "../parts";

export type Mood = "sleep" | "awake" | "sing" | "wow";
/** Larger ones would look blurred. */
const LARGEST = 1.9;
/** As "hsb": a third of the colours is left. */
const PALE = 0x80167a;
/** What sleepers leave free above them for their dreams. */
const DREAM = 34;
/** In seconds. */
const [FALL, HOP] = [0.2, 0.16];
/** In units. */
const HIGH = 260;

/** A treasure, alive: its face lies in the middle of its picture. */
export class Wonder extends Piece<Names<typeof wonderKids>> {
  /** Who sleeps is pale, and dreams beside his head. */
  show({ id, mood = "awake" }: { id: number; mood?: Mood }): void {
    const { body, face, snore } = this.ui;
    const sleeps = mood === "sleep";
    body.pic = `tex/treasure/${tab.treasure[id]!.icon}`;
    face.pic = `tex/treasure/face/${mood}`;
    body.material = sleeps ? "hsb" : "";
    body.tint = sleeps ? PALE : 0xffffff;
    snore.visible = sleeps;
    this.arrange();
  }
  override arrange(): void {
    arrangeKids(this.node);
    const { w, h } = this.node;
    const { body, face, snore } = this.ui;
    const whole = pictureInfo(body.pic);
    const { ox = 0, oy = 0, ...part } = placeOf(body.pic) ?? { ...whole, ox: 0, oy: 0 };
    const scale = Math.min(w / part.w, (h - (snore.visible ? DREAM : 0)) / part.h, LARGEST);
    const x = scale * (whole.w / 2 - ox - part.w / 2);
    const y = scale * (oy + part.h - whole.h / 2) - h / 2;
    const size = pictureInfo(face.pic);
    body.node.setSize(scale * whole.w, scale * whole.h);
    face.node.setSize(scale * size.w, scale * size.h);
    for (const { node } of [body, face]) node.setPositionXY(x, y);
    snore.node.setPositionXY(Math.min((scale * part.w) / 2, (w - snore.node.w) / 2), scale * part.h + (DREAM - h) / 2);
  }

  /** Drops into its place, squashes and settles. By the next frame it has one. */
  drop(done?: () => void): void {
    const { node } = this;
    stopTweens(node);
    node.opacity = 0;
    tween(node)
      .delay(0.05)
      .call(() => {
        const { x, y } = node;
        node.opacity = 255;
        node.setPositionXY(x, y + HIGH);
        tween(node)
          .to(FALL, { y }, "quadIn")
          .to(0.07, { scaleX: 1.14, scaleY: 0.86 })
          .call(() => done?.())
          .to(0.2, { scaleX: 1, scaleY: 1 }, "backOut")
          .start();
      })
      .start();
  }
  /** For joy, after so many seconds. */
  hop(after = 0): void {
    const { node } = this;
    const jump = (t: ReturnType<typeof tween<typeof node>>) =>
      t.by(HOP, { y: 20 }, "quadOut").by(HOP, { y: -20 }, "quadIn").delay(0.2);
    tween(node).delay(after).repeat(3, jump).start();
  }
}
