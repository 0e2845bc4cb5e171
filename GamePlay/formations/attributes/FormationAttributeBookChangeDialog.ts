import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { updateItem } from "#uikit/IconUtils";
import { heroPicture } from "#uikit/icons/heroPicture";
import { showPowerChange } from "#uikit/rewards";
import { nameStyle, rideName, ridePicture, single, summary } from "../../gear/vehicles/vehicleLook";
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
    ui.who.show(heroPicture(heroId));
    ui.own.visible = !!own;
    if (own) ui.own.show(ridePicture(own.id));
    ui.worth.text = own ? `${rideName(own.id)} · ${summary(own)}` : I18N("没有装配座驾");
    const vehicles = book.getListData(bookId);
    ui.none.visible = !vehicles.length;
    if (!vehicles.length)
      ui.none.show(I18N("车库里只有灰，还有一堆头盔。"), I18N("去哪儿找"), () =>
        SystemUtils.systemJump(DRAWS, undefined, true),
      );
    const [best] = vehicles;
    ui.rides.show(
      vehicles,
      (cell, vehicle) => {
        updateItem(cell.thing, { ...single(vehicle), click: 2 });
        cell.name.text = rideName(vehicle.id);
        cell.name.style = nameStyle(vehicle.id);
        cell.adds.text = summary(vehicle);
        cell.rider.visible = !!vehicle.heroId;
        cell.rider.text = format(I18N("现在是{0}在开"), vehicle.heroId ? HeroesUtils.nameOf(vehicle.heroId) : "");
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
