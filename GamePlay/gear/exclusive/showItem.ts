/*
 * Fills the lists of stats and skills with what ownItem works out. Sheet asks for just these two
 * parts of the ui, so the detail dialog and the upgrade page can share the code.
 */
import type { Ui } from "#engine/prefab";
import type prefab from "./ExclusiveDetailDialog.prefab";
import { type OwnSkill, ownItemStats } from "./ownItem";

type Sheet = Pick<Ui<typeof prefab>, "stats" | "skills">;

export function showStats({ stats }: Sheet, heroId: number, withNext = false): void {
  stats.show(ownItemStats(heroId, withNext), ({ stat }, look) => stat.show(look));
}
export function showSkills({ skills }: Sheet, all: readonly OwnSkill[]): void {
  // A skill not learned yet stays readable, but gets the dark badge and a lock.
  skills.show(all, (cell, { when, text, learned }) => {
    cell.badge.pic = learned ? "tex/ui/pill/good" : "tex/ui/pill/night";
    cell.when.text = when;
    cell.text.text = text;
    cell.lock.visible = !learned;
  });
}
