// Whoever stands on the sundae, and what they have reached. Makes both known to prefabs.
import { Piece, registerKinds } from "#engine/build";
import { playClip } from "#engine/clip";
import type { Names } from "#engine/prefab";
import type { scoopKids, scorePlateKids } from "./parts";

class Scoop extends Piece<Names<ReturnType<typeof scoopKids>>> {
  /** A picture of tex/hero; nobody without one. Poked, the ice cream wobbles. */
  show(portrait?: string, onTap?: () => void): void {
    const { who, badge } = this.ui;
    badge.visible = false;
    who.visible = !!portrait;
    if (portrait) who.show(portrait);
    this.poked(onTap);
  }
  showGuild(avatar?: number, flag?: number, onTap?: () => void): void {
    this.ui.who.visible = false;
    this.ui.badge.show(avatar, flag);
    this.poked(onTap);
  }
  private poked(then?: () => void): void {
    this.onTap(() => {
      playClip(this.node, "wobble");
      then?.();
    });
  }
}
class ScorePlate extends Piece<Names<ReturnType<typeof scorePlateKids>>> {
  show(name: string, score: string): void {
    this.ui.name.text = name;
    this.ui.score.text = score;
  }
}

const pieces = { Scoop, ScorePlate };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
