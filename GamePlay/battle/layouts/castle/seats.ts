import { BattleSetting } from "#content/tab";
import { countTotals, createGun, join } from "../common/lineUp";
import type { CastleLayout } from "./CastleLayout";

/** The main gun and the heroes take their seats in and around the bunker. */
export function createCastle(logic: CastleLayout): void {
  const [dx, dy] = logic.herosOffset;
  const art = logic.bunkerArtIndex1;
  const { cannon, hero: heros = [] } = logic.battleInfo.fighters[0]!;
  createGun(logic, 1, cannon, BattleSetting[`POS_ZHUTA_${art}`]!, logic.herosOffset);
  for (const info of heros.slice(0, 6)) {
    const [x, y] = BattleSetting[`POS_FUTA_${art}_${info.gridId}`]!;
    join(logic, logic.CreateHero(1, info.id, info.level - 1, x + dx, y + dy, false, info));
  }
  countTotals(logic);
}
