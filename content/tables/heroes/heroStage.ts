import { attr } from "#content/attr";
import { DIAMONDS, MEDALS, TEA } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { maxStage } from "#content/tables/heroes/heroBase";

export type StageGift = [kind: 1, slot: number, value?: number] | [kind: 3, attribute: number, value: number];

/** What the lord's stages give: an attribute of the main gun, a better stall, items, a skill for the whole team. */
export type LordGift =
  | [kind: 3, attribute: number, value: number]
  | [kind: 4]
  | [kind: 5, ...itemsAndCounts: number[]]
  | [kind: 8, skill: number];

/** What heroes, and the lord, gain with a stage. */
export interface HeroStage {
  /** Bunker that the main gun stands on, 1 to 3. */
  bunker: 1 | 2 | 3;
  /** Per mille added to the growth by level: attack, defence, hit points. */
  ac: number;
  dc: number;
  hc: number;
  /** Per mille that the lord's stage adds for every hero and the main gun. */
  aE: number;
  dE: number;
  hE: number;
  /** Levels at which a seat, and the lord, must take this stage to go on, and what it costs in materials. */
  cL: number;
  cL2: number;
  cost: number;
  pcost: number;
  /** Levels that the six best heroes need together before the lord takes it. */
  pcL?: number;
  /** Per mille added to the power by level, and by the lord's stage to all power. */
  sc: number;
  scE: number;
  /** By job: [1, slot] opens a skill slot, [3, attribute, value] grants an attribute. */
  c1?: StageGift;
  c2?: StageGift;
  c3?: StageGift;
  c4?: StageGift;
  c5?: StageGift;
  c6?: LordGift;
}

declare module "#content/tab" {
  interface Tables {
    heroStage: Table<HeroStage>;
  }
}

/** Stages that open a skill slot; the others give their job an attribute. */
const slots: { [stage: number]: number } = { 1: 2, 3: 3, 6: 4 };
const byJob = [attr.guard, attr.critDamage, attr.crit, attr.heal];
const gift = (stage: number, job: number): StageGift =>
  slots[stage] ? [1, slots[stage]] : [3, byJob[job - 1]!, 10 * stage];

const lordGifts: { [stage: number]: LordGift } = {
  3: [4],
  5: [8, 2201],
  7: [5, DIAMONDS, 100, TEA, 2],
  8: [4],
  10: [5, DIAMONDS, 150, MEDALS, 60],
  12: [8, 2202],
  15: [5, DIAMONDS, 200, MEDALS, 100],
};
/** All others strengthen the gun, and bring ahead of time what the stages just after them don't add. */
function lordGift(stage: number): LordGift {
  let damage = 5 * stage;
  for (let s = stage + 1; lordGifts[s]; s++) damage += 5 * s;
  return lordGifts[stage] ?? [3, attr.damage, damage];
}

/** Medals for a stage; the later ones also take what comes from all sides by then. */
const medals = (stage: number) => Math.round(stage * (stage + 7) * (1 + 0.12 * Math.max(stage - 14, 0)));

export default table<HeroStage>(
  each(1, maxStage, (stage) => ({
    bunker: stage < 3 ? 1 : stage < 8 ? 2 : 3,
    ac: 60 * stage,
    dc: 60 * stage,
    hc: 60 * stage,
    aE: 15 * stage,
    dE: 15 * stage,
    hE: 15 * stage,
    cL: 6 * stage + 4,
    cL2: 6 * stage + 4,
    cost: medals(stage),
    pcost: 2 * medals(stage),
    // Nobody leaves the team far behind.
    pcL: stage > 1 ? 4 * (6 * stage + 4) : undefined,
    sc: 60 * stage,
    scE: 15 * stage,
    c1: gift(stage, 1),
    c2: gift(stage, 2),
    c3: gift(stage, 3),
    c4: gift(stage, 4),
    c6: lordGift(stage),
  })),
);
