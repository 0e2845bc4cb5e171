import { WISH_HELPS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { itemPicture } from "#uikit/icons/itemLook";
import type { doughnutKids } from "./parts";

const FROSTINGS = 6;
const TOP = 0.25;

export class Doughnut extends Piece<Names<typeof doughnutKids>> {
  /** Whose it is, and how much of it is frosted. */
  private whose: unknown;
  private frosted = 0;

  /** Without a wish it is bare. `whose`: more helps for the same one run around it. */
  show(wish?: { taskId?: number; helps: number; whose?: unknown }): void {
    const { hole, item, frosting } = this.ui;
    const reward = tab.unionHG[wish?.taskId ?? 0]?.reward;
    hole.visible = item.visible = frosting.visible = !!reward;
    stopTweens(this);
    if (!wish || !reward) return void (this.whose = undefined);
    const row = getItemCfg(reward[0]);
    hole.pic = `tex/wish/hole/${row ? qualityOf(row) : 1}`;
    item.pic = itemPicture(reward[0]);
    frosting.pic = `tex/wish/frosting/${1 + (wish.taskId! % FROSTINGS)}`;
    const to = Math.min(wish.helps / Setting[WISH_HELPS], 1);
    const from = wish.whose === this.whose ? this.frosted : to;
    this.whose = wish.whose;
    if (from < to)
      tween(this)
        .run(0.3, (t) => this.frost(from + (to - from) * t))
        .start();
    else this.frost(to);
  }
  private frost(share: number): void {
    this.frosted = share;
    this.ui.frosting.setFill("radial", TOP, -share);
  }
}
