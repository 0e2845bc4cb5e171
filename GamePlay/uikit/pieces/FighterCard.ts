import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { singleColor } from "../colors";
import { setNumberShow } from "../numbers";
import { type fighterCardKids, LINE } from "../parts/fighterCard";

export interface FighterLook {
  face: string;
  quality: number;
  camp?: string;
  job?: string;
  time?: string;
  damage?: number;
  /** 0 to 1. */
  hp?: number;
  /** Of so many of a kind these are left. */
  left?: number;
  all?: number;
  dark?: boolean;
  /** The damage stands below, the number above. */
  turned?: boolean;
}

export class FighterCard extends Piece<Names<typeof fighterCardKids>> {
  show(o: FighterLook): void {
    const { ui } = this;
    const { left = 0, all = 0 } = o;
    ui.frame.pic = `tex/ui/cell/${o.quality}`;
    ui.face.pic = o.face;
    for (const mark of ["camp", "job"] as const) {
      ui[mark].visible = !!o[mark];
      ui[mark].pic = o[mark] ?? "";
    }
    ui.time.text = o.time ?? "";
    ui.hp.progress = o.hp ?? 0;
    ui.hurt.text = setNumberShow(o.damage ?? 0);
    ui.number.visible = all > 0;
    ui.left.text = left;
    ui.left.color = left < all ? singleColor.DC4 : singleColor.DC2;
    ui.all.text = `/${all}`;
    ui.damage.node.replace({ y: o.turned ? -LINE : LINE });
    ui.number.node.replace({ y: o.turned ? LINE : -LINE });
    ui.veil.visible = !!o.dark;
  }
}
