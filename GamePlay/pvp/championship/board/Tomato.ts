import { Piece } from "#engine/build";
import { playClip } from "#engine/clip";
import type { Names } from "#engine/prefab";
import { minutes } from "../countdown";
import type { tomatoKids } from "./parts";

/** In the last seconds nobody can overlook it. */
const HURRY = 10;

export class Tomato extends Piece<Names<typeof tomatoKids>> {
  show(seconds: number, until: string): void {
    const left = Math.max(seconds, 0);
    this.ui.time.text = minutes(left);
    this.ui.until.text = until;
    if (left > 0 && left <= HURRY) playClip(this.node, "shake");
  }
}
