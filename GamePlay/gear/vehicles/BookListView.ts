import { ANY_RIDE } from "#content/items";
import { tab } from "#content/tab";
import { BaseView, ShowAnimType, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { updateItem } from "#uikit/IconUtils";
import { power } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import type prefab from "./BookListView.prefab";
import type { VehicleRecord } from "./BookRecords";
import { asIcon, nameStyle, rideName, ridePicture, summary } from "./vehicleLook";

/** Which of the player's vehicles a hero takes to work. */
export class BookListView extends BaseView<typeof prefab, { heroId: number; bookUuid: string }> {
  override readonly music = "music/counter";
  override showAnimType: number = ShowAnimType.None;
  override preloadResList = ["tex/ride/garage"];
  override getTopNodeData(): TopNodeData {
    return {
      showNode: [power, { type: 1, id: "3" }],
    };
  }

  override oninit(): void {
    const { ui } = this;
    const { heroId, bookUuid } = this.inData;
    const heroes = getModel("HeroesModel");
    ui.name.text = HeroesUtils.nameOf(heroId);
    ui.who.show(HeroesUtils.getHeroLihui(heroes.getHeroArtByHeroId(heroId, 1)!.art));
    ui.off.onTap(() => ask("HeroesServer", "UnbindBook", { heroId, bUuid: bookUuid }, () => this.close()));
    ui.close.onTap(() => this.close());
    this.keepDrawn(() => this.draw(), "BookModel");
  }

  private draw(): void {
    const { ui } = this;
    const { heroId } = this.inData;
    const book = getModel("BookModel");
    const { bookId } = getModel("HeroesModel").getDataById(heroId)!;
    const own = book.getBookItemByUuid(bookId);
    ui.ride.visible = !!own;
    if (own) ui.ride.show(ridePicture(own.id));
    const vehicles = book.getListData(bookId);
    ui.none.visible = !vehicles.length;
    if (!vehicles.length)
      ui.none.show(I18N(own ? "就这一辆，可它最懂您。" : "车库里只有灰，还有一堆头盔。"), I18N("去哪儿找"), () =>
        ShowDialog("common", "ItemDetailDialog", { id: ANY_RIDE }),
      );
    ui.off.visible = !!own;
    const fitting = tab.heroBase[heroId]!.book ?? [];
    ui.rides.show(
      vehicles,
      (cell, vehicle) => {
        const { id } = vehicle;
        updateItem(cell.thing, asIcon(vehicle));
        cell.kind.text = rideName(id);
        cell.kind.style = nameStyle(id);
        cell.worth.text = summary(vehicle);
        cell.fits.visible = fitting.includes(id);
      },
      { card: (vehicle) => this.choose(vehicle), thing: (vehicle) => this.choose(vehicle) },
    );
  }
  private choose(itemData: VehicleRecord): void {
    ShowDialog("bookView", "BookChangeDialog", { itemData, ...this.inData, bindCallBack: () => this.close() });
  }
}
