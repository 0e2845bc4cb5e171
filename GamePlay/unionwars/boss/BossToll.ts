import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import type { bossTollKids } from "./parts";
import { shareText } from "./shareText";

export interface Toll {
  name: string;
  face: string;
  /** As large as there is a picture. */
  figure: string;
  /** Hit points: all of them, those before the fight, and those that it took. */
  most: number;
  before: number;
  damage: number;
}
/** Seconds until the bite is taken, and until it is there. */
const [PAUSE, BITE] = [0.9, 0.5];

export class BossToll extends Piece<Names<typeof bossTollKids>> {
  show({ name, face, most, before: all, damage }: Toll): void {
    const { ui } = this;
    ui.head.show({ face });
    ui.name.text = name;
    const draw = (left: number) => {
      ui.left.progress = left / most;
      ui.percent.text = shareText(left, most);
    };
    ui.before.progress = all / most;
    draw(all);
    tween(this.node)
      .delay(PAUSE)
      .run(BITE, (t) => draw(all - t * damage), "backOut")
      .start();
  }
}
