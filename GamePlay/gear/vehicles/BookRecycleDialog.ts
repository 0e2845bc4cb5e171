import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { updateItem } from "#uikit/IconUtils";
import { showRewardView } from "#uikit/rewards";
import type { VehicleRecord } from "./BookRecords";
import type prefab from "./BookRecycleDialog.prefab";
import { nameStyle, rideName, single } from "./vehicleLook";

/** A vehicle as it was built, and back comes all that went into it. */
export class BookRecycleDialog extends BaseDialog<typeof prefab, { itemData: VehicleRecord }> {
  override oninit(): void {
    const { ui } = this;
    const { itemData } = this.inData;
    const { uuid, id, star } = itemData;
    ui.name.text = rideName(id);
    ui.name.style = nameStyle(id);
    updateItem(ui.ride, { ...single(itemData), star: 0 });
    ui.stars.show(star);
    updateItem(ui.fresh, { ...single({ ...itemData, level: 1 }), star: 0 });
    ui.freshStars.show(1);
    ui.returns.show(getModel("BookModel").getBookReBornItemForShow(uuid), ({ thing }, returned) =>
      updateItem(thing, { ...returned, click: 1 }),
    );
    ui.go.onTap(() =>
      ask("BookServer", "Rebirth", { uuid }, (rewardData) => {
        this.close();
        showRewardView({ rewardData, title: I18N("重置成功"), splitBook: true });
      }),
    );
  }
}
