// What the schools add: their desks, and the heroes who teach there.
import { tab } from "#content/tab";
import type { PlayerData } from "#main/playerData";
import type { Strengths } from "../heroes/power/Strength";
import { sum } from "../heroes/power/sum";
import { MAIN_GUN } from "../heroes/rules/mainGun";
import { belongsTo, desksOf, lesson } from "./campRules";

/**
 * An empty desk, or a hero who is not found, gets star 0, for which lesson gives 0.
 */
const taughtIn = ({ army, heroes }: PlayerData) =>
  desksOf(army?.arms).map((desk) => ({ ...desk, star: heroes?.hero[desk.hero]?.star ?? 0 }));

export default {
  camps: {
    // An empty desk still counts. With upB 10 and upExB 20 it brings a hero of the school's group
    // 30 per mille, which is returned as 3, and others 10, returned as 1. The flat part counts
    // just the desks with a teacher, and is 0 if the level has no row.
    power(data, { row }) {
      if (row.type === MAIN_GUN) return undefined;
      const desks = taughtIn(data);
      const shares = desks.map(({ camp, desk, hero, star }) => {
        const { upB, upExB } = tab.campInfo[desk]!;
        const own = belongsTo(tab.camp[camp]!, row) ? upExB + lesson(hero, star, "campexb") : 0;
        return upB + lesson(hero, star, "campb") + own;
      });
      const { aB = 0 } = tab.campBonus[data.army?.info?.level ?? 0] ?? {};
      // In per mille.
      return { systems: sum(shares) / 10, flat: aB * desks.filter(({ star }) => star).length };
    },
    // The same desks, nested by school and desk. Empty ones stay in with hero 0 and star 0.
    battle(data) {
      const arms: { [camp: number]: { grids: { [desk: number]: { heroId: number; star: number } } } } = {};
      for (const { camp, desk, hero, star } of taughtIn(data))
        (arms[camp] ??= { grids: {} }).grids[desk] = { heroId: hero, star };
      return { arms, army: { level: data.army?.info?.level } };
    },
  },
} satisfies Strengths;
