import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { heroPicture } from "#uikit/icons/heroPicture";
import type { villagerKids } from "./parts";

/** Whoever has no hero to show. */
const SOMEBODY = 101;
/** Under their feet: above them it would lie on the pot. */
const BELOW = 184;

/** A member in the village. */
export class Villager extends Piece<Names<typeof villagerKids>> {
  show(name: string, heroId: number | undefined, { isOwn = false, isInFront = false } = {}): void {
    this.ui.plate.node.replace({ top: isInFront ? BELOW : 0 });
    this.visible = true;
    this.ui.who.show(heroPicture(heroId || SOMEBODY));
    this.ui.name.text = name;
    this.ui.name.style = isOwn ? "tiny" : "tinyLight";
    this.ui.pill.pic = isOwn ? "tex/ui/pill/yellow" : "tex/ui/pill/label";
  }
}
