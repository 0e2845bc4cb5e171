import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { itemLook } from "#uikit/icons/itemLook";
import { single, summary } from "../../gear/vehicles/vehicleLook";
import type { HeroRecord } from "../../heroes/models/records";
import { type CrewCell, CrewLayer } from "./CrewLayer";

/** What heroes ride to work. It is theirs in every team: a change is sent at once. */
export class FormationAttributeLayer3 extends CrewLayer {
  protected readonly hint = "每位英雄一辆，所有队伍通用";

  protected fill({ growth, gear }: CrewCell, { bookId }: HeroRecord): void {
    const own = getModel("BookModel").getBookItemByUuid(bookId);
    growth.visible = !own;
    growth.text = I18N("走路上班中");
    gear.show(own ? [own] : [], ({ piece, what }, vehicle) => {
      piece.show({ ...itemLook(single(vehicle)), stars: undefined, level: undefined });
      what.text = summary(vehicle);
    });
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
