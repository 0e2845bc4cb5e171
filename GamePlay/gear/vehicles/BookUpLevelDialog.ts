import { tween } from "#engine/tween";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { updateItem } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { shortNumber } from "#uikit/numbers";
import type { Offer } from "#uikit/pieces/CostButton";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import type { VehicleRecord } from "./BookRecords";
import type prefab from "./BookUpLevelDialog.prefab";
import { offerUndo } from "./offerUndo";
import { bonusLines, showBonuses } from "./showBonuses";
import { nameStyle, rideName, single } from "./vehicleLook";
import { levelCap, TOP_LEVEL } from "./vehicleRules";

/** One level more for so much chili oil. */
export class BookUpLevelDialog extends BaseDialog<typeof prefab, { itemData: Pick<VehicleRecord, "uuid"> }> {
  override oninit(): void {
    offerUndo(this, () => this.vehicle);
    this.keepDrawn(() => this.draw(), "BookModel", "ItemModel");
  }
  private get vehicle(): VehicleRecord {
    return getModel("BookModel").getBookItemByUuid(this.inData.itemData.uuid)!;
  }

  private draw(): void {
    const { ui, vehicle } = this;
    const { uuid, id, star, level } = vehicle;
    const book = getModel("BookModel");
    const cap = levelCap(star);
    updateItem(ui.ride, { ...single(vehicle), level: undefined, star: 0 });
    ui.stars.show(star);
    ui.name.text = rideName(id);
    ui.name.style = nameStyle(id);
    ui.level.show(level, cap, `${I18N("等级")} ${level}/${cap}`);
    ui.cap.text = cap < TOP_LEVEL ? I18N("每颗星多10级") : "";
    const next = level < TOP_LEVEL ? book.getLevelAttrByUUid(uuid, true) : undefined;
    showBonuses(ui.bonuses, bonusLines(book.getLevelAttrByUUid(uuid), next));
    ui.again.visible = level > 1;
    const offer = this.offer(vehicle);
    ui.raise.show(offer);
    ui.raise.onTap(offer.tap);
  }
  private offer({ uuid, star, level }: VehicleRecord): Offer & { tap: () => void } {
    const text = I18N("升级");
    if (level >= TOP_LEVEL) return { text: I18N("已满级"), color: "off", tap: () => ShowTips(I18N("等级已满")) };
    if (level >= levelCap(star)) {
      const tap = () => ShowTips(I18N("已达到等级上限，提升星级可提升上限"));
      return { text, why: I18N("先升星"), color: "off", tap };
    }
    const [item, cost] = getModel("BookModel").getLevelUpCost(uuid)!;
    const have = getModel("ItemModel").getItemNumById(item);
    const enough = have >= cost;
    const icon = itemPicture(item);
    return {
      text,
      icon,
      cost: `${shortNumber(have)}/${cost}`,
      enough,
      tap: () => (enough ? this.levelUp(uuid) : showMissing(item)),
    };
  }
  private levelUp(uuid: string): void {
    ask("BookServer", "UpLevel", { id: uuid }, () => {
      showPowerChange();
      const { node } = this.ui.ride;
      tween(node).to(0.08, { scale: 1.12 }, "quadOut").to(0.2, { scale: 1 }, "backOut").start();
    });
  }
}
