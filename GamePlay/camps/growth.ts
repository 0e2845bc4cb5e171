/*
 * Turns two states of the schools or of their teachers into rows of name, old value and new value,
 * and writes such rows into a dialog. School rows are told as percentages even if nothing changed,
 * while teacher rows drop out when equal or too small to notice.
 */
import { tab } from "#content/tab";
import type { View } from "#main/registry";
import { I18N, Lang } from "#main/text";
import type { CampAttrSnapshot, CampBonusInfo } from "./CampModel";
import { groupName, percent } from "./looks";

export type Grown = readonly [name: string, from: string | number, to: string | number];

/** What a school brings, before and after. */
export const schoolGrowth = (campId: number, before: CampAttrSnapshot, after: CampAttrSnapshot): Grown[] => [
  [groupName(tab.camp[campId]!), percent(before.armyAttr), percent(after.armyAttr)],
  [Lang("CAMP_5"), percent(before.baseAttr), percent(after.baseAttr)],
];
/** From here on somebody notices. */
const MUCH = 10;
/** What all teachers bring together. */
export const teacherGrowth = (before: CampBonusInfo, after: CampBonusInfo): Grown[] =>
  (
    [
      [I18N("老师带来的攻击"), before.attr1, after.attr1],
      [I18N("老师带来的生命"), before.attr2, after.attr2],
    ] as const
  ).filter(([, from, to]) => to !== from && to >= MUCH);
/**
 * Asks for no more than the growth list, so any dialog that has one can pass its ui.
 */
export function showGrowth({ growth }: Pick<View<"CampAttrChangeDialog">["ui"], "growth">, rows: readonly Grown[]) {
  growth.show(rows, (cell, [name, from, to]) => {
    cell.name.text = name;
    cell.from.text = from;
    cell.to.text = to;
  });
}
