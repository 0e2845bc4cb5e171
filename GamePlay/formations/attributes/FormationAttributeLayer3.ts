import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { itemLook } from "#uikit/icons/itemLook";
import { ridePicture, single, summary } from "../../gear/vehicles/vehicleLook";
import type { HeroRecord } from "../../heroes/models/records";
import { type CrewCell, CrewLayer, type Room } from "./CrewLayer";

/** What heroes ride to work. It is theirs in every team: a change is sent at once. */
export class FormationAttributeLayer3 extends CrewLayer {
  protected readonly hint = "点一位，换座驾";

  protected fill({ growth, gear }: CrewCell, { bookId }: HeroRecord): void {
    const own = getModel("BookModel").getBookItemByUuid(bookId);
    growth.text = own ? summary(own) : I18N("走路上班中");
    gear.visible = !!own;
    gear.show(own ? [own] : [], ({ piece, what }, vehicle) => {
      piece.show({ ...itemLook(single(vehicle)), stars: undefined, level: undefined });
      what.visible = false;
    });
  }
  /** The best of the team's vehicles stands in the garage. */
  protected showRoom({ lockers, traders, ride }: Room): void {
    const rides = this.crew.map((id) => getModel("HeroesModel").getHeroDataByHeroId(id)?.bookId);
    const book = getModel("BookModel");
    const [best] = rides
      .flatMap((id) => (id && book.getBookItemByUuid(id)) || [])
      .sort((a, b) => b.star - a.star || b.level - a.level);
    lockers.visible = false;
    traders.visible = false;
    ride.visible = !!best;
    if (best) ride.show(ridePicture(best.id));
  }
  protected tap(heroId: number): void {
    const [open, , , tip] = SystemUtils.checkSystemOpen("weaponY", heroId);
    if (!open) return ShowTips(tip || I18N("未达到装备条件"));
    const { bookId } = getModel("HeroesModel").getHeroDataByHeroId(heroId)!;
    const bindCallBack = () => {
      this.choose(0);
      this.hop(heroId);
    };
    ShowDialog("formationView", "FormationAttributeBookChangeDialog", { heroId, bookId, bindCallBack });
  }
}
