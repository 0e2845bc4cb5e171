import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { IconUtils } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import type prefab from "./PeopleLvSuccessDialog.prefab";

/** A new level of fans, and what the one before has paid. */
export class PeopleLvSuccessDialog extends BaseDialog<typeof prefab, { cb?: () => void }> {
  override oninit(): void {
    const { ui } = this;
    const { peopleLv } = getModel("CityBuildModel");
    ui.level.text = peopleLv;
    ui.rewards.show(tab.popLv[peopleLv - 1]?.reward ?? [], ({ reward, name }, [itemId, count]) => {
      IconUtils.updateItem(reward, { itemId, count, click: 2 });
      name.style = `q${qualityOf(getItemCfg(itemId)!) as 1}`;
      name.text = itemName(itemId);
    });
    const size = ui.badge.node.scale;
    ui.badge.node.scale = 3 * size;
    tween(ui.badge.node)
      .to(0.1, { scale: size })
      .to(0.1, { scale: 0.95 * size })
      .to(0.1, { scale: size })
      .start();
  }
}
