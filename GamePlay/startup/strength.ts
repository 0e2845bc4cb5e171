// Titles strengthen all heroes while they last.
import { tab } from "#content/tab";
import type { Show } from "#content/tables/shell/show";
import type { PlayerData } from "#main/playerData";
import type { Strengths } from "../heroes/power/Strength";

/** Rows of "show" below it are titles. */
const FRAMES = 1000;
const JOBS = [1, 2, 3, 4, 5];

/** Those that are activated and have not run out. */
export function titlesNow({ decorations }: PlayerData, now: number): Show[] {
  return Object.entries(decorations?.decoration ?? {}).flatMap(([item, { active, endTime }]) => {
    const id = tab.showitem[item]?.titleID ?? FRAMES;
    return active && endTime > now && id < FRAMES ? (tab.show[id] ?? []) : [];
  });
}

export default {
  titles: {
    power: (data, _, now) => ({ flat: titlesNow(data, now).reduce((sum, { sNum = 0 }) => sum + sNum, 0) }),
    // By job: so main guns are left out.
    battle(data, now) {
      const attr = titlesNow(data, now).flatMap((title) => (title.attr ?? []).map(([id, value]) => ({ id, value })));
      return attr.length ? { attrs: { career: Object.fromEntries(JOBS.map((job) => [job, { attr }])) } } : {};
    },
  },
} satisfies Strengths;
