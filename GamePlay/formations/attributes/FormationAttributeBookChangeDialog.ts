import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { updateItem } from "#uikit/IconUtils";
import { showPowerChange } from "#uikit/rewards";
import { asIcon, nameStyle, rideName, single, summary } from "../../gear/vehicles/vehicleLook";
import type prefab from "./FormationAttributeBookChangeDialog.prefab";

/** Where vehicles are drawn, a row of systemOpen. */
const DRAWS = 150;

/** Another vehicle for a hero, or the first. */
export class FormationAttributeBookChangeDialog extends BaseDialog<
  typeof prefab,
  { heroId: number; bookId?: string; bindCallBack: () => void }
> {
  override oninit(): void {
    const { ui } = this;
    const { heroId, bookId } = this.inData;
    const book = getModel("BookModel");
    const own = bookId ? book.getBookItemByUuid(bookId) : null;
    if (own) updateItem(ui.own, { ...single(own), click: 2 });
    else ui.own.clear();
    ui.worth.text = own ? `${rideName(own.id)} · ${summary(own)}` : I18N("没有装配座驾");
    const vehicles = book.getListData(bookId);
    ui.none.visible = !vehicles.length;
    if (!vehicles.length) ui.none.show(I18N("车库里只有灰"), Lang("ROLL_ARENA_PLACE_27"));
    ui.none.onTap(() => SystemUtils.systemJump(DRAWS, undefined, true));
    const [best] = vehicles;
    ui.rides.show(
      vehicles,
      (cell, vehicle) => {
        updateItem(cell.thing, { ...asIcon(vehicle), click: 2 });
        cell.name.text = rideName(vehicle.id);
        cell.name.style = nameStyle(vehicle.id);
        cell.adds.text = summary(vehicle);
        cell.take.text = I18N(vehicle.heroId ? "互换" : "佩戴");
        cell.take.color = vehicle === best ? "main" : "second";
      },
      {
        take: ({ uuid, heroId: holder }) =>
          holder
            ? ask("HeroesServer", "ExchangeBiHeroBook", { oldId: heroId, newId: holder }, () => this.done())
            : ask("HeroesServer", "BindBook", { heroId, bUuid: uuid }, () => this.done()),
      },
    );
  }
  private done(): void {
    this.inData.bindCallBack();
    this.close();
    showPowerChange();
  }
}
