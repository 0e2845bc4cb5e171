// What the mine's science adds.
import { tab } from "#content/tab";
import type { PlayerData } from "#main/playerData";
import type { Strengths } from "../heroes/power/Strength";
import { sum } from "../heroes/power/sum";

/**
 * Group 101 at level 5 reads row 10105. An id without a row is left out, and a player without a
 * mine gives an empty list.
 */
const rowsOf = ({ miningAdventure }: PlayerData) =>
  Object.entries(miningAdventure?.scienceInfo ?? {}).flatMap(
    ([group, { level }]) => tab.minerScience[100 * Number(group) + level] ?? [],
  );

export default {
  mining: {
    // Each group counts with the row of its present level alone; lower levels aren't added.
    power(data) {
      const rows = rowsOf(data);
      return { systems: sum(rows.map(({ bP = 0 }) => bP)), flat: sum(rows.map(({ sP = 0 }) => sP)) };
    },
    battle: ({ miningAdventure }) => ({ mineScience: miningAdventure?.scienceInfo }),
  },
} satisfies Strengths;
