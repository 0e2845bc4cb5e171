import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { setPowerNumberShow } from "#uikit/numbers";
import { leagueLook } from "../leagueLook";
import type { duelistKids } from "./parts";

export interface DuelistLook {
  /** A picture of tex/hero. */
  portrait: string;
  name: string;
  /** Of both teams. */
  power: number;
  points: number;
  /** Against the player. */
  taste?: "green" | "red";
}

export class Duelist extends Piece<Names<ReturnType<typeof duelistKids>>> {
  show({ portrait, name, power, points, taste }: DuelistLook): void {
    const { ui } = this;
    ui.about.visible = true;
    ui.who.show(portrait);
    ui.name.text = name;
    ui.power.text = setPowerNumberShow(power);
    ui.strength.pic = `tex/ui/pill/${taste ?? "night"}`;
    ui.cap.pic = leagueLook(points).cap;
    ui.points.text = points;
  }
  /** It could be anybody. */
  guess(portrait: string): void {
    this.ui.about.visible = false;
    this.ui.who.show(portrait);
  }
}
