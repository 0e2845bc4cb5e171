/*
 * Draws the vehicle card of one hero in one of three states: locked, open without a vehicle, or
 * ridden. draw finds the state through checkSystemOpen and rideOf and sets what the states share;
 * showRide adds the look of an actual vehicle.
 */
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { FreshLayer } from "#uikit/FreshLayer";
import { updateItem } from "#uikit/IconUtils";
import type { GearCardData } from "../equipment/cardList";
import type { VehicleRecord } from "./BookRecords";
import { openRide, rideOf, rideRed } from "./rideOf";
import type prefab from "./VehicleCardLayer.prefab";
import { nameStyle, rideName, single, summary } from "./vehicleLook";

/** In the dressing room: what the hero on the rug rides. */
export class VehicleCardLayer extends FreshLayer<typeof prefab, GearCardData> {
  protected draw(): void {
    const { ui } = this;
    const { heroId } = this.inData.view;
    // The fourth entry is the text for a closed system: it stands in `worth` and is shown again on
    // a tap.
    const [open, , , tip = ""] = SystemUtils.checkSystemOpen("weaponY", heroId);
    const own = open ? rideOf(heroId) : null;
    ui.lock.visible = !open;
    ui.plus.visible = open && !own;
    ui.grown.visible = !!own;
    ui.red.show(open && rideRed(heroId));
    if (own) this.showRide(own);
    else {
      ui.thing.clear();
      ui.name.text = I18N("座驾");
      ui.name.style = "heading";
      ui.worth.text = open ? I18N("走路上班中") : tip;
    }
    ui.card.onTap(() => (open ? openRide(heroId) : ShowTips(tip)));
  }
  private showRide(own: VehicleRecord): void {
    const { ui } = this;
    const { id, star, level } = own;
    // Star and level are blanked in the cell because the card shows both in fields of its own.
    updateItem(ui.thing, { ...single(own), star: 0, level: undefined });
    ui.name.text = rideName(id);
    ui.name.style = nameStyle(id);
    ui.level.text = `Lv.${level}`;
    ui.stars.show(star);
    ui.worth.text = summary(own);
  }
}
