import { Piece } from "#engine/build";
import { playClip } from "#engine/clip";
import type { Names } from "#engine/prefab";
import type { tomatoKids } from "./parts";

/** In the last seconds nobody can overlook it. */
const HURRY = 10;
const two = (n: number): string => String(n).padStart(2, "0");

export class Tomato extends Piece<Names<typeof tomatoKids>> {
  show(seconds: number, until: string): void {
    const left = Math.max(seconds, 0);
    this.ui.time.text = `${Math.floor(left / 60)}:${two(left % 60)}`;
    this.ui.until.text = until;
    if (left > 0 && left <= HURRY) playClip(this.node, "shake");
  }
}
