/*
 * Turns what a vehicle adds into lines of text and draws them in a table. levelAndStar gets the
 * bonuses from vehicleRules, bonusLines words them and pairs them with the next step, and
 * showBonuses fills the cells. A line without `next` hides `up` and `gets`.
 */
import { I18N } from "#main/text";
import type { BonusTable } from "./parts";
import { bonusGain, bonusName } from "./vehicleLook";
import { type Bonus, type Grown, levelBonuses, starBonuses, TOP_LEVEL, TOP_STAR } from "./vehicleRules";

export interface BonusLine {
  what: string;
  now: string;
  next?: string;
}
/** `next`: what the same attributes are worth after the step. */
export const bonusLines = (now: readonly Bonus[], next?: readonly Bonus[]): BonusLine[] =>
  now.map((bonus) => {
    // Matched by attribute and not by place: starBonuses drops empty values, so an attribute can
    // move to another index at the next star.
    const then = next?.find(([attribute]) => attribute === bonus[0]);
    return { what: bonusName(bonus), now: bonusGain(bonus), next: then && bonusGain(then) };
  });
/** Stars and levels add to the same attributes: each line says where it comes from. */
export function levelAndStar({ id, star, level }: Grown, withNext = false): BonusLine[] {
  const from = (word: string, lines: BonusLine[]) =>
    lines.map((line) => ({ ...line, what: `${line.what} · ${I18N(word)}` }));
  const nextStar = withNext && star < TOP_STAR ? starBonuses(id, star + 1) : undefined;
  // Measured against TOP_LEVEL, not the cap of the star: at star 1 and level 10 the line still
  // shows level 11.
  const nextLevel = withNext && level < TOP_LEVEL ? levelBonuses({ id, level: level + 1 }) : undefined;
  return [
    ...from("星级", bonusLines(starBonuses(id, star), nextStar)),
    ...from("等级", bonusLines(levelBonuses({ id, level }), nextLevel)),
  ];
}

export const showBonuses = (table: BonusTable, lines: readonly BonusLine[]): void =>
  table.show(lines, (cell, { what, now, next }) => {
    cell.what.text = what;
    cell.now.text = now;
    cell.up.visible = cell.gets.visible = next !== undefined;
    cell.gets.text = next ?? "";
  });
