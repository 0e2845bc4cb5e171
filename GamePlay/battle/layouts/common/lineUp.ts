import { tab } from "#content/tab";
import type { HeroTable } from "../../sim/creation/hero";
import type { BattleAgent, FighterCannonInfo } from "../../sim/types";
import type { BattleLayout } from "./BattleLayout";

type Offset = readonly [dx: number, dy: number];

/** Takes a hero among those of its side. */
export function join(logic: BattleLayout, hero: BattleAgent): void {
  logic.herosOf(hero.camp).set(hero.id, hero);
  if (logic.replayShow) logic.addHeros.push(hero);
}

/** A side without a main gun still uses up the gun's id, so that its heroes keep theirs. */
export function createGun(
  logic: BattleLayout,
  camp: 1 | 2,
  info: FighterCannonInfo | undefined,
  [x, y]: Offset,
  [dx, dy]: Offset,
  table: HeroTable = 0,
): BattleAgent | undefined {
  if (!info) {
    logic.GenID();
    logic.shieldOffset[camp] = [dx, dy];
    return undefined;
  }
  const gun = logic.CreateHeroCannon(camp, info.ID, info.lv - 1, x + dx, y + dy, info, table);
  join(logic, gun);
  return gun;
}

/** Averages each side's attributes for what has no caster of its own. */
export function countTotals(logic: BattleLayout): void {
  logic.totalAttr[1] = logic.getTotalAttr(1);
  logic.totalAttr[2] = logic.getTotalAttr(2);
}

/** Whether the player's side plays by itself from the start is the mode's rule; whether the other casts is the field's. */
export function startAuto(logic: BattleLayout, enemyCasts: boolean): void {
  logic.SetAutoBattle(!!tab.fbjm[logic.battleInfo.fbjmId!]?.mrzd);
  logic.autoCastSkill[2] = enemyCasts;
}
