import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

const WRAPPED = 2;
const heroes = () => getModel("HeroesModel");
const wrapped = (): number[] =>
  Object.keys(tab.skin)
    .map(Number)
    .filter((id) => heroes().getHeroSkinState(id) === WRAPPED);

/** Unwraps what heroes can wear: all of them are stronger for it. */
export default {
  door: "skin",
  glows: () => wrapped().length > 0,
  visit() {
    for (const skinId of wrapped()) ask("HeroesServer", "ActiveSkin", { skinId });
  },
} satisfies Habit;
