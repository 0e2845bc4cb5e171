import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { written } from "#uikit/numbers";
import type prefab from "./CampHeroAttrChangeDialog.prefab";
import type { CampAttrSnapshot } from "./CampModel";
import { groupIcon, groupName, percent } from "./looks";

const SECONDS = 1;

/** A teacher has a star more: for a moment, what that brings. */
export class CampHeroAttrChangeDialog extends BaseLayer<
  typeof prefab,
  { campId: number; oldData: CampAttrSnapshot; newData: CampAttrSnapshot; cb?: () => void }
> {
  override oninit(): void {
    const { ui } = this;
    const { campId, oldData, newData, cb } = this.inData;
    const school = getModel("CampModel")
      .getCampList()
      .find(({ id }) => id === campId)!;
    const rise = (of: keyof CampAttrSnapshot) => `+${written(newData[of] - oldData[of], 2)}%`;
    ui.icon.pic = groupIcon(school);
    ui.total.text = `${groupName(school)} ${percent(oldData.armyAttr)}`;
    ui.totalUp.text = rise("armyAttr");
    ui.base.text = `${Lang("CAMP_5")} ${percent(oldData.baseAttr)}`;
    ui.baseUp.text = rise("baseAttr");
    ui.board.node.scale = 0.3;
    tween(ui.board.node).to(0.11, { scale: 1 }).to(0.13, { scale: 1.1 }, "quadOut").to(0.2, { scale: 1 }).start();
    this.delayCall(
      1000 * SECONDS,
      () => {
        this.destroy();
        cb?.();
      },
      1,
    );
  }
}
