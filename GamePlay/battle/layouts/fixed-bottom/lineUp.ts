import { BattleSetting } from "#content/tab";
import type { BattleAgent } from "../../sim/BattleAgent";
import { countTotals, createGun, join } from "../common/lineUp";
import type { Fixed_Bottom } from "./Fixed_Bottom";

/** The main gun, a `guest` if there is one, then the heroes from the last seat to the first, all `down` cells lower than usual. */
export function createDefenders(logic: Fixed_Bottom, down: number, guest?: () => BattleAgent): void {
  const { cannon } = logic.battleInfo.fighters[0]!;
  const [gunX, gunY] = BattleSetting[`POS_ZHUTA_${logic.bunkerArtIndex1}`]!;
  if (createGun(logic, 1, cannon, [gunX, gunY], [0, -down])) logic.heroRangeCount++;
  if (guest) takePlace(logic, guest());
  createHeroes(logic, (seat) => {
    const [x, y] = BattleSetting.POS_X[seat]!;
    return [x, y - down];
  });
}

/** The heroes of the line-up, from the last seat to the first. */
export function createHeroes(logic: Fixed_Bottom, placeOf: (seat: number) => readonly [x: number, y: number]): void {
  const { hero: heros = [] } = logic.battleInfo.fighters[0]!;
  for (let i = 5; i >= 0; i--) {
    const info = heros[i];
    if (!info) continue;
    takePlace(logic, logic.CreateHero(1, info.id, info.level - 1, ...placeOf(Number(info.gridId)), false, info));
    logic.heroRangeCount++;
  }
  countTotals(logic);
}

function takePlace(logic: Fixed_Bottom, hero: BattleAgent): void {
  join(logic, hero);
  logic.selfRowAgents[hero.x | 0]!.set(hero.id, hero);
}
