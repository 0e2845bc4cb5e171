import { tab } from "#content/tab";
import type { Box } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { Lang, LangWithParam } from "#main/text";
import { attributeText } from "../../heroes/attributeText";
import type { CampPennant } from "./CampPennant";
import type { tierLines } from "./parts";
import { nextGoal, pills, tierReached, tiersOf } from "./tiers";

/** The camp's name and its bonuses line by line: "2 heroes: Attack +2%, Health +2%". */
export function showTiers(
  { name, tiers }: { name: Label; tiers: NonNullable<ReturnType<typeof tierLines>["h"]> },
  camp: number,
  reached = 0,
  most?: number,
): void {
  name.text = Lang(tab.camp[camp]!.name);
  tiers.show(tiersOf(camp, most), ({ tile, line }, tier, i) => {
    const on = i + 1 === reached;
    const gains = tier.map(([, attribute, value]) => attributeText(attribute, value));
    tile.pic = on ? pills[reached]! : "";
    line.text = LangWithParam("CAMP_ADD_DES", [tier[0]![0], ...gains]);
    line.style = on ? "light" : "side";
  });
}
/** The same, with how many of its heroes are here. */
export function showCamp(
  ui: Parameters<typeof showTiers>[0] & { pennant: CampPennant; near: Box },
  camp: number,
  count = 0,
  most?: number,
): void {
  const goal = nextGoal(camp, count, most);
  ui.pennant.show({ camp, count, goal });
  ui.near.visible = count + 1 === goal;
  showTiers(ui, camp, tierReached(camp, count, most), most);
}
