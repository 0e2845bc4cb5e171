import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { plateKids } from "./parts";

/** Who stands in a stall. */
export interface Keeper {
  name: string;
  /** Their picture. */
  who: string;
  isOwn: boolean;
}

/** The name below somebody's stall; the player's own is yellow. */
export class ClashPlate extends Piece<Names<typeof plateKids>> {
  show(keeper: Keeper | undefined): void {
    const { pill, name } = this.ui;
    this.visible = !!keeper;
    if (!keeper) return;
    name.text = keeper.name;
    name.style = keeper.isOwn ? "tiny" : "tinyLight";
    pill.pic = keeper.isOwn ? "tex/ui/pill/yellow" : "tex/ui/pill/label";
  }
}
