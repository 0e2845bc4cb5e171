import { tab } from "#content/tab";
import { ownPieces } from "../../battle/fighters/gear";
import { gearPicture } from "../../gear/equipment/gearLook";
import type { HeroRecord } from "../../heroes/models/records";
import type { CrewCell } from "./CrewLayer";
import { TradeLayer } from "./TradeLayer";

/** What heroes wear; a piece that is missing leaves its place empty. */
export class FormationAttributeLayer2 extends TradeLayer {
  protected readonly what = "heroEquipId";
  protected readonly hint = "点两位，互换装备";

  protected fill({ growth, gear }: CrewCell, { id, equips }: HeroRecord): void {
    const { weapon = [] } = tab.heroBase[id]!;
    const pieces = ownPieces(id, equips);
    growth.visible = false;
    gear.show(weapon, ({ piece, what }, _, i) => {
      const own = pieces[i];
      if (own) piece.show({ icon: gearPicture(own.id, own.quality), fills: true, quality: own.quality });
      else piece.clear();
      what.text = own?.level ?? "";
    });
  }
}
