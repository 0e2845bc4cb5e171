import { tab } from "#content/tab";
import { ownPieces } from "../../battle/fighters/gear";
import type { HeroRecord } from "../../heroes/models/records";
import type { CrewCell } from "./CrewLayer";
import { TradeLayer } from "./TradeLayer";

/** By row of weapon. */
const pictures = ["", "wrench", "coat", "helmet", "shoe"];

/** What heroes wear; a piece that is missing leaves its place empty. */
export class FormationAttributeLayer2 extends TradeLayer {
  protected readonly what = "heroEquipId";
  protected readonly hint = "选两位，互换装备";

  protected fill({ growth, gear }: CrewCell, { id, equips }: HeroRecord): void {
    const { weapon = [] } = tab.heroBase[id]!;
    const pieces = ownPieces(id, equips);
    growth.visible = false;
    gear.show(weapon, ({ piece }, item, i) => {
      const own = pieces[i];
      if (own) piece.show({ icon: `tex/ui/item/${pictures[item]}`, quality: own.quality, level: own.level });
      else piece.clear();
    });
  }
}
