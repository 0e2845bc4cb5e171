import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { liftKids } from "./parts";

/** The lift's buttons: what is done, where the player is, and what lies above. */
export class Lift extends Piece<Names<typeof liftKids>> {
  /** `count` floors with the box above them, of which `done` are passed. */
  show(count: number, done: number): void {
    const floors = Array.from({ length: count }, (_, i) => count - i);
    this.ui.stops.show(floors, ({ face, at }, floor) => {
      const now = floor === done + 1;
      const box = floor === count;
      const kind = now ? "now" : floor <= done ? "done" : floor === count - 1 ? "boss" : "next";
      face.pic = `tex/tower/stop/${box ? (now ? "boxNow" : "box") : kind}`;
      at.text = box || kind === "done" ? "" : floor;
    });
  }
}
