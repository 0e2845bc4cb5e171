import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { updateItem } from "#uikit/IconUtils";
import { showMissing } from "#uikit/popups/items/showMissing";
import type { VehicleRecord } from "./BookRecords";
import type prefab from "./BookUpStarDialog.prefab";
import { offerUndo } from "./offerUndo";
import { bonusLines, showBonuses } from "./showBonuses";
import { nameStyle, rideName, single, skillName, skillOrPromise } from "./vehicleLook";
import { copiesNeeded, levelCap, partsOf, starBonuses } from "./vehicleRules";

/** Fresh copies of the same kind become one more star. */
export class BookUpStarDialog extends BaseDialog<
  typeof prefab,
  { itemData: Pick<VehicleRecord, "uuid">; showReBtn: boolean }
> {
  override oninit(): void {
    offerUndo(this, () => this.vehicle);
    this.keepDrawn(() => this.draw(), "BookModel");
  }
  private get vehicle(): VehicleRecord {
    return getModel("BookModel").getBookItemByUuid(this.inData.itemData.uuid)!;
  }

  private draw(): void {
    const { ui, vehicle } = this;
    const { id, star } = vehicle;
    const needed = copiesNeeded(vehicle);
    const rises = needed !== undefined;
    ui.name.text = rideName(id);
    ui.name.style = nameStyle(id);
    const look = { ...single(vehicle), star: 0, level: undefined };
    updateItem(ui.ride, look);
    ui.stars.show(star);
    updateItem(ui.nextRide, look);
    ui.nextStars.show(star + 1);
    const caps = {
      what: I18N("等级上限"),
      now: String(levelCap(star)),
      next: rises ? String(levelCap(star + 1)) : undefined,
    };
    const next = rises ? starBonuses(id, star + 1) : undefined;
    showBonuses(ui.bonuses, [...bonusLines(starBonuses(id, star), next), caps]);
    const shown = rises ? star + 1 : star;
    ui.skill.text = skillName(id, shown);
    ui.words.text = skillOrPromise(id, shown);
    for (const part of [ui.arrow, ui.next, ui.price, ui.raise]) part.visible = rises;
    ui.full.visible = !rises;
    ui.again.visible = this.inData.showReBtn && star > 1;
    if (rises) this.offer(vehicle, needed);
  }
  private offer(vehicle: VehicleRecord, needed: number): void {
    const { copy, copies, fresh, raise } = this.ui;
    const have = getModel("BookModel").getBoookCountByIdAStar(vehicle);
    updateItem(copy, { itemId: vehicle.id, click: 1 });
    copies.show(have, needed);
    const name = rideName(vehicle.id);
    fresh.text =
      have < needed
        ? format(I18N("还差{0}辆新的{1}"), needed - have, name)
        : format(I18N("用掉{0}辆新的{1}"), needed, name);
    raise.color = have < needed ? "off" : "main";
    raise.onTap(() => (have < needed ? showMissing(partsOf(vehicle.id)) : this.starUp(vehicle)));
  }
  private starUp(vehicle: VehicleRecord): void {
    const before = { ...vehicle };
    const request = { uuid: vehicle.uuid, delUuids: getModel("BookModel").getBoookUpCostT(vehicle) };
    ask("BookServer", "UpStar", request, () => ShowDialog("bookView", "BookUpStarSucessDialog", { itemData: before }));
  }
}
