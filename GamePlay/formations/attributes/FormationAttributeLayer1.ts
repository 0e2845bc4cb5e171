import { I18N } from "#main/text";
import type { HeroRecord } from "../../heroes/models/records";
import { levelText } from "../board/looks";
import type { CrewCell } from "./CrewLayer";
import { TradeLayer } from "./TradeLayer";

/** Levels and ranks, which belong to the places where heroes have grown. */
export class FormationAttributeLayer1 extends TradeLayer {
  protected readonly what = "heroGridId";
  protected readonly hint = "点两位，互换等级和阶级";

  protected fill({ growth, gear }: CrewCell, { level, stage }: HeroRecord): void {
    growth.text = `${levelText(level)}\n${I18N("阶级")} +${stage}`;
    gear.visible = false;
  }
}
