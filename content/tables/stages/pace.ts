import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage, lastStage, starEvery, team } from "#content/tables/stages/stage";

/** What a player has by a stage of the main line. Stages are balanced for it, and the costs of growth make it true. */
export interface Pace {
  /** Level of the lord, who carries the main gun. */
  lord: number;
  /** Heroes on the formation's seats, in the order of their seats. */
  heroes: number[];
  level: number;
  /** Stage and star of the heroes. */
  stage: number;
  star: number;
}

declare module "#content/tab" {
  interface Tables {
    pace: Table<Pace>;
  }
}

/** How many heroes a player has by a stage: the second comes at once, the sixth in the second place. */
const arrivals = [1, 2, 3, 6, 9, 14];

/** Level by level, each stage of growth as soon as it can be taken, and stars as their fragments come. */
export default table<Pace>(
  each(firstStage, lastStage, (id) => {
    const n = id - firstStage + 1;
    return {
      lord: n,
      heroes: team.slice(0, arrivals.filter((from) => from <= n).length),
      level: n,
      stage: Math.max(0, Math.floor((n - 4) / 6)),
      star: Math.max(1, Math.floor(n / starEvery)),
    };
  }),
);
