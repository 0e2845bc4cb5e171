/*
 * Hands the handbook each hero and main gun that still has experience to give, then takes rewards
 * until none is ready. Both loops look at the models afresh after each request, so one entry can
 * come up several times.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

const heroes = () => getModel("HeroesModel");
const book = () => getModel("GuidBookModel");

/** Shows it every new star, and takes what it gives. */
export default {
  door: "heroHandbook",
  glows: () => heroes().getListRedPoint(),
  visit() {
    const all = () => [...Object.values(heroes().getData().hero), ...heroes().getOwnerGun()];
    const next = () => all().find((one) => heroes().checkHeroBookExp(one));
    for (let one = next(); one; one = next()) ask("GuidBookServer", "TakeExp", { id: one.id });
    while (book().getCanReward()) ask("GuidBookServer", "TakeReward", {});
  },
} satisfies Habit;
