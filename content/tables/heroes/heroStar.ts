import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { maxStar } from "#content/tables/heroes/heroBase";

export type SkillStep = [slot: number, level: number, variant: number];

/** What heroes gain with a star. */
export interface HeroStar {
  /** 2: players see this star as a share, `ac`, of attack and hit points; else as the values that heroBase lists. */
  st?: 2;
  /** Per mille added to attack and hit points. */
  ac: number;
  /** Per mille added to power. */
  sc: number;
  /** Fragments for the next star; none at the last. */
  cost?: number;
  /** The skill that it raises, by the hero's quality. */
  skilladd1?: SkillStep;
  skilladd2?: SkillStep;
  skilladd3?: SkillStep;
  skilladd4?: SkillStep;
  skilladd5?: SkillStep;
  skilladd6?: SkillStep;
  /** Percent that it adds to what a street of the city makes, by the hero's quality. */
  streetadd1: number[];
}

declare module "#content/tab" {
  interface Tables {
    heroStar: Table<HeroStar>;
  }
}

/** Each star raises the next skill slot by a level; from the ninth on the first slot turns into its greater form. */
export default table<HeroStar>(
  each(1, maxStar, (star) => {
    const raised: SkillStep = [((star - 1) % 4) + 1, 1 + Math.ceil(star / 4), star < 9 ? 1 : 2];
    return {
      st: 2,
      ac: 25 * star,
      sc: 25 * star,
      cost: star < maxStar ? 10 * star : undefined,
      skilladd1: raised,
      skilladd2: raised,
      skilladd3: raised,
      skilladd4: raised,
      skilladd5: raised,
      skilladd6: raised,
      streetadd1: [1, 2, 3, 4, 5, 6].map((quality) => quality + Math.ceil(star / 2)),
    };
  }),
);
