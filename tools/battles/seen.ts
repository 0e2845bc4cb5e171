/*
 * Gathers the table rows behind what a battle queues for display, then tells which kinds of row
 * have not turned up. `look` takes the rows out of a battle and empties its queues, while
 * `missing` sorts whole tables by `kinds` and subtracts what the gathered rows cover. Rows are
 * matched by identity, so a battle must hand out the very objects that `tab` holds; a copied row
 * would count as not seen.
 */
import { tab } from "#content/tab";
import type { BattleLayout } from "../../GamePlay/battle/layouts/common/BattleLayout";

/**
 * A list counts by its first element alone: [3, 50] and [3, 80] both give "action 3" and so are
 * one kind.
 */
const kind = (name: string, value: unknown): string => `${name} ${Array.isArray(value) ? value[0] : value}`;
const buffEffects = ["attr", "sta", "bm", "ba", "bs", "afc", "im", "wd", "fp", "attrE", "xw", "atkN", "sd", "proc"];

/** By table: what the rules tell rows apart by. */
const kinds: { [table: string]: (row: any) => string[] } = {
  skillHero: ({ dk1, cond, pk, ft, sp }) => [
    kind("action", dk1),
    kind("trigger", cond),
    kind("points", pk),
    kind("bullets", ft),
    kind("scene", sp),
  ],
  // An effect counts by its field's name whenever the value is truthy, whatever its size, so one
  // row can show several effects at once.
  skillBuff: (row) => [
    ...buffEffects.filter((field) => row[field]),
    kind("shield", row.fr),
    kind("periodic", row.dk),
    kind("condition", row.co),
    kind("ends", row.xs),
  ],
  skillObject: ({ dk1, po }) => [kind("action", dk1), kind("way", po)],
  skillPlayer: ({ dk1, auto, sp }) => [kind("action", dk1), kind("points", auto), kind("scene", sp)],
  bulletEffect: ({ type, fs, pt, rb }) => [kind(fs ? "prop" : "path", type), kind("hit", pt), kind("rebounds", !!rb)],
  mainGun: ({ dt }) => [kind("shooting", dt)],
};

/** Empties the renderer's queues and remembers which rows of the tables they came from. */
export class Seen {
  private readonly rows = new Set<object>();

  look = (logic: BattleLayout): void => {
    for (const shows of logic.addSkills.values()) for (const { D } of shows) this.rows.add(D);
    for (const { skillInfo } of logic.addPlayerSkills) this.rows.add(skillInfo.D);
    for (const { D } of [...logic.addBuffs, ...logic.addBullets, ...logic.totems.values()]) this.rows.add(D);
    if (logic.cannon?.mainGunId) this.rows.add(tab.mainGun[logic.cannon.mainGunId]!);
    // `totems` is read above but not emptied; meeting the same totem again adds nothing to a set.
    logic.addSkills.clear();
    logic.addPlayerSkills = [];
    logic.addBuffs = [];
    logic.addBullets = [];
    logic.addPawns = [];
    logic.addHeros = [];
    logic.addBuildings = [];
    logic.beatBacks = [];
  };

  /** Kinds that the tables have and no battle has shown yet. */
  missing(): string[] {
    return Object.entries(kinds).flatMap(([name, kindsOf]) => {
      const rows = Object.values(tab[name as "skillHero"]) as object[];
      // One seen row covers each of its kinds, so a row that was never seen is reported only for
      // kinds that no seen row shares.
      const seen = new Set(rows.filter((row) => this.rows.has(row)).flatMap(kindsOf));
      return [...new Set(rows.flatMap(kindsOf))].filter((one) => !seen.has(one)).map((one) => `${name}: ${one}`);
    });
  }
}
