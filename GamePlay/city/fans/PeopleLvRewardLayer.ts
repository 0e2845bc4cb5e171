import type { PopLv } from "#content/tables/city/popLv";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { IconUtils } from "#uikit/IconUtils";
import type { CityStreetDialog } from "./CityStreetDialog";
import type prefab from "./PeopleLvRewardLayer.prefab";

/** Posts in a row. */
const ROW = 4;

/** The red carpet: what each level of fans brings, and how far the rope is gold. */
export class PeopleLvRewardLayer extends BaseLayer<typeof prefab> {
  initData({ parentView }: { parentView: CityStreetDialog }): void {
    this.parentView = parentView;
    this.refresh();
    const rows = this.rows.findIndex((levels) => levels.some(({ id }) => id >= this.model.peopleLv));
    this.ui.levels.scrollTo(Math.max(rows, 0));
  }
  private get model() {
    return getModel("CityBuildModel");
  }
  private get rows(): PopLv[][] {
    const all = this.model.getPeopleRewards();
    return Array.from({ length: Math.ceil(all.length / ROW) }, (_, i) => all.slice(ROW * i, ROW * (i + 1)));
  }
  refresh(): void {
    const { peopleLv } = this.model;
    const last = this.model.getPeopleRewards().at(-1)!.id;
    this.ui.levels.show(this.rows, ({ posts }, levels) =>
      posts.show(levels, (cell, { id, reward = [] }) => {
        const reached = peopleLv > id;
        cell.level.text = id + 1;
        cell.post.pic = `tex/city/fans/post/${reached ? "done" : peopleLv === id ? "now" : "later"}`;
        cell.rope.pic = id < last ? `tex/city/fans/rope/${reached ? "gold" : "red"}` : "";
        cell.gifts.show(reward, ({ gift }, [itemId, count]) =>
          IconUtils.updateItem(gift, { itemId, count, click: 2, isGetSp: reached }),
        );
      }),
    );
  }
}
