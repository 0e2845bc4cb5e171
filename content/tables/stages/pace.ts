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

/** From which stages on the player can have so many heroes: they sleep in the chests. */
const arrivals = [3, 4, 6, 8, 10, 14];

/** The guide brings the lord here after the first victory, and heroes soon catch up. */
const START = { lord: 10, from: 2, heroesFrom: 5 };
const levelFrom = (from: number, n: number) => (n < from ? 1 : Math.max(n, START.lord));

/** Then level by level, each stage of growth as soon as it can be taken, and stars as their fragments come. */
export default table<Pace>(
  each(firstStage, lastStage, (id) => {
    const n = id - firstStage + 1;
    const level = levelFrom(START.heroesFrom, n);
    return {
      lord: levelFrom(START.from, n),
      heroes: team.slice(0, arrivals.filter((from) => from <= n).length),
      level,
      stage: Math.max(0, Math.floor((level - 4) / 6)),
      star: Math.max(1, Math.floor(n / starEvery)),
    };
  }),
);
