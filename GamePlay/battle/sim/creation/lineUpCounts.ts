import { tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { SkillAttr } from "#content/tables/skills/skillAttr";
import type { FighterInfo, SkillEntry } from "../types";

const heroRow = (id: number): HeroBase => (tab.heroBase[id] ?? tab.heroNpc[id])!;
const add = (counts: Map<number, number>, key: number) => counts.set(key, (counts.get(key) ?? 0) + 1);

/** Who stands in a side's line-up at the start: how many of each hero, camp and job. */
class LineUp {
  readonly heroes = new Map<number, number>();
  readonly camps = new Map<number, number>();
  readonly jobs = new Map<number, number>();

  constructor(fighter: FighterInfo | undefined) {
    for (const hero of fighter?.hero ?? []) {
      if (!hero) continue;
      const { lb1, lb2 } = heroRow(hero.id);
      add(this.heroes, hero.id);
      add(this.camps, lb2);
      add(this.jobs, lb1);
    }
  }

  /** How many heroes beside the owner of the skill. */
  others(own: number | undefined, counts: (row: HeroBase) => boolean): number {
    let n = 0;
    for (const [id, count] of this.heroes) if (counts(heroRow(id))) n += id === own ? count - 1 : count;
    return n;
  }
}

type Rule = (co: any[], side: LineUp, own: number | undefined) => number;

/** By the first entry of `co`: how often the skill counts. */
const rules: { [kind: number]: Rule | undefined } = {
  /** Once when enough of the listed heroes are there. */
  1: ([, min, ids], { heroes }) => {
    let n = 0;
    for (const id of ids) n += heroes.get(id) ?? 0;
    return n >= min ? 1 : 0;
  },
  2: ([, job], { jobs }) => jobs.get(job) ?? 0,
  3: ([, camp], { camps }) => camps.get(camp) ?? 0,
  4: ([, min, quality], side, own) => (side.others(own, ({ qu }) => qu >= quality) >= min ? 1 : 0),
  /** Of each camp only the first hero counts. */
  5: ([, min, quality], side, own) => {
    const seen = new Set<number>();
    const first = ({ qu, lb2 }: HeroBase) => qu >= quality && !seen.has(lb2) && !!seen.add(lb2);
    return side.others(own, first) >= min ? 1 : 0;
  },
  6: ([, min, job, quality], side, own) =>
    side.others(own, ({ lb1, qu }) => lb1 === job && qu >= quality) >= min ? 1 : 0,
  /** Once for every few heroes. */
  7: ([, per, job, quality, cap], side, own) =>
    (Math.min(
      side.others(own, ({ lb1, qu }) => lb1 === job && qu >= quality),
      cap,
    ) /
      per) |
    0,
};

/** The line-ups as attribute skills count them; they do not change when heroes die. */
export class LineUpCounts {
  private readonly sides: [LineUp, LineUp];

  constructor(fighters: readonly FighterInfo[] = []) {
    this.sides = [new LineUp(fighters[0]), new LineUp(fighters[1])];
  }

  /** How often an attribute skill counts for its owner. */
  timesOf({ c, ta, co, ca, oc }: SkillAttr, camp: number, { lb1, lb2 }: HeroBase, own: SkillEntry[4]): number {
    const side = this.sides[c === 2 ? 2 - camp : camp - 1]!;
    if (ta) return ta.some((id) => side.heroes.get(id)) ? 1 : 0;
    if (co) return rules[co[0]]!(co, side, own);
    return (!ca || ca.includes(lb2)) && (!oc || oc.includes(lb1)) ? 1 : 0;
  }
}
