import { tab } from "#content/tab";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import type { treasureCellKids } from "../parts";
import type { Mood } from "./Wonder";

const CASTS = 1;
export interface CellLook {
  id: number;
  /** What calls: by default whatever can be done with it. */
  red?: boolean;
  /** It can be made whole with a tap. */
  ready?: boolean;
  /** What the album gains by a star that it has not seen. */
  fresh?: number;
  mood?: Mood;
  hideLevel?: boolean;
}

/** A treasure on its dish: owned ones show stars, the others how many pieces are there. */
export class TreasureCell extends Pressable<Names<typeof treasureCellKids>> {
  /** Who stands here. */
  treasure = 0;

  show({ id, ready = false, fresh = 0, mood, red, hideLevel }: CellLook): void {
    const { ui } = this;
    this.treasure = id;
    const model = getModel("TreasureModel");
    const { qu, type, name, cn3 } = tab.treasure[id]!;
    const info = model.getTreasureInfo(id);
    ui.dish.pic = `tex/treasure/dish${(info ? qu : 1) as 4}`;
    ui.wonder.show({ id, mood: mood ?? (info ? "awake" : ready ? "wow" : "sleep") });
    ui.name.text = Lang(name);
    ui.name.style = info || ready ? `wonder${qu as 4}` : "wonderOff";
    ui.kind.pic = type === CASTS ? "tex/treasure/cast" : "tex/treasure/always";
    const { star, level } = model.grownOf(id);
    ui.stars.visible = !!info;
    if (info) ui.stars.show(star);
    ui.bits.visible = !info && !ready;
    if (!info) ui.bits.show(model.fragmentsOf(id), cn3);
    ui.level.text = info && level && !hideLevel && model.checkCanShowLv(id) ? `Lv.${level}` : "";
    ui.ready.visible = ready;
    ui.fresh.visible = fresh > 0;
    ui.worth.text = `+${fresh}`;
    ui.red.show(red ?? (ready || (!!info && (model.checkTreaCanStarUp(id) || model.checkTreaCanLevel(id)))));
  }
}
