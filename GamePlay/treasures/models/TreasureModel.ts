/*
 * Adds up what the treasures give: attributes, power and the number on the red dot. Attributes
 * have two sources, base columns that stars raise and talents worked out by TalentModel, and
 * getTreaTotalAttr joins them while keeping job bonuses apart. Power is not derived from those
 * attributes but read from the records and weighted by the formation. TalentModel reads the
 * treasures' records from here in turn, so the two models depend on each other.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { sum } from "../../heroes/power/sum";
import { type BaseKey, baseColumns, baseValue, starOf } from "../rules/treasureRules";
import { TreasureLists } from "./TreasureLists";

/** By attribute, and "aBase" and "hBase". */
type Totals = { [key: string]: number };
export interface JobTotal {
  /** The job, and the attribute. */
  lb: string;
  id: string;
  value: number;
}
/**
 * Talents for a job outside this list do not reach the totals.
 */
const JOBS = [1, 2, 3, 4];

function add(totals: Totals, key: BaseKey | string, value: number): void {
  totals[key] = (totals[key] ?? 0) + value;
}

/** Everything that screens ask about the player's treasures. */
export class TreasureModel extends TreasureLists {
  // ---- attributes ----
  /** What a treasure adds by itself, and by which columns stars raise it. */
  getTreaBaseNames(id: number): { nameBase: string[]; nameStarAdd: string[] } {
    const columns = baseColumns(tab.treasure[id]!);
    return { nameBase: columns.map(([base]) => base), nameStarAdd: columns.map(([, added]) => added) };
  }
  getTreaTotalBaseAttr(): Totals {
    const totals: Totals = {};
    for (const [id, info] of Object.entries(this.getTreasureData())) {
      // A record whose id has no row in the table adds nothing.
      const row = tab.treasure[id];
      if (row) for (const column of baseColumns(row)) add(totals, ...baseValue(row, column, starOf(info)));
    }
    return totals;
  }
  getTreaTotalTalAttr(): {
    totalNormal: { [attribute: number]: number };
    totalTreaLbAttr: { attrs: { career: { [job: number]: { attr: { id: number; value: number }[] } } } };
  } {
    const talents = getModel("TalentModel");
    const gifts = Object.keys(this.getTreasureData()).map((id) => talents.getTreaTalentAttr(Number(id)));
    const totalNormal: Totals = {};
    for (const { normal } of gifts) for (const id in normal) add(totalNormal, Number(id), normal[id]!);
    // Entries are listed and not summed: two treasures that give job 2 the same attribute, by 10
    // and by 20, yield two entries here and a single 30 in getTreaTotalAttr.
    const ofJob = (job: number) =>
      gifts.flatMap(({ treaLbAttr }) =>
        Object.entries(treaLbAttr[job] ?? {}).map(([id, value]) => ({ id: Number(id), value })),
      );
    // Each job gets an entry even when it is empty, which getTreaTotalAttr relies on.
    const career = Object.fromEntries(JOBS.map((job) => [job, { attr: ofJob(job) }]));
    return { totalNormal, totalTreaLbAttr: { attrs: { career } } };
  }
  /** Both together, without what is 0. */
  getTreaTotalAttr(): { normalAttr: Totals; lbAttrList: JobTotal[] } {
    const { totalNormal, totalTreaLbAttr } = this.getTreaTotalTalAttr();
    const normalAttr: Totals = {};
    // The test is made on each source's total before they are joined, so a negative total is left
    // out as well.
    for (const totals of [this.getTreaTotalBaseAttr(), totalNormal])
      for (const [key, value] of Object.entries(totals)) if (value > 0) add(normalAttr, key, value);
    const lbAttrList = JOBS.flatMap((job) => {
      const totals: Totals = {};
      for (const { id, value } of totalTreaLbAttr.attrs.career[job]!.attr) add(totals, id, value);
      return Object.entries(totals).map(([id, value]) => ({ lb: String(job), id, value }));
    });
    return { normalAttr, lbAttrList };
  }

  // ---- power ----
  getTreasurePower(): number {
    const { treasure, suit } = this._baseData;
    // Suits count beside treasures, and a record without power counts as 0.
    return sum([...Object.values(treasure), ...Object.values(suit)].map(({ power }) => power ?? 0));
  }
  /** What heroes of each job have beyond that. */
  getTreaCareerPowerInfo(): { [job: number]: number } {
    const jobs: { [job: number]: number } = {};
    for (const { career } of Object.values(this.getTreasureData()))
      for (const job in career) jobs[job] = (jobs[job] ?? 0) + career[job]!;
    return jobs;
  }
  getTreaCareerPower(): number {
    const forms = getModel("FormationModel");
    // The power is per hero: 50 for a job with 3 heroes in the formation gives 150.
    return sum(
      Object.entries(this.getTreaCareerPowerInfo()).map(
        ([job, power]) => power * forms.getFormationHeroNumByJobId(Number(job)),
      ),
    );
  }
  /** What the whole team and its main gun have from treasures. */
  getShowPower(): number {
    const heroes = getModel("FormationModel").getHeroNumByFormationType();
    // The added 1 is the main gun, which job power leaves out. With 5 heroes and a power of 100
    // that makes 600, plus what the jobs add.
    return this.getTreasurePower() * (heroes + 1) + this.getTreaCareerPower();
  }

  // ---- what waits ----
  get treasureRedNum(): number {
    if (!SystemUtils.isOpen("treasure")) return 0;
    // Each treasure that can be made whole counts by itself, while the four checks below add at
    // most 1 each: 3 ready ones and 2 checks that hold give 5.
    const ready = Object.keys(tab.treasure).filter((id) => this.checkCanCompose(Number(id))).length;
    const others = [this.checkBookRed(), this.checkSuitRed(), this.getSkillRed(), this.checkCanStarRed() > 0];
    return ready + others.filter(Boolean).length;
  }
  /** The improve tab has other ways to call. */
  getRedCount(): number {
    return 0;
  }
}
