import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Equipment as somebody of a job wears it; the key is job x 10 + kind. */
export interface Weapon {
  name: string;
  /** Its picture below "tex/gear/", without the quality. */
  icon: "tool" | "apron" | "hat" | "shoes";
  /** 1 attack, 2 hit points. */
  attrT: 1 | 2;
  /** At level 1, and added by every further level. */
  attrN: number;
  attrG: number;
  /** Added by quality, from the second on. */
  attrE: number[];
  /** Power: at level 1, by level and by quality, as the attributes. */
  sc: number;
  scG: number;
  scE: number[];
}

declare module "#content/tab" {
  interface Tables {
    weapon: Table<Weapon>;
  }
}

const byQuality = (step: number) => [step, 2 * step, 4 * step, 7 * step, 12 * step];

type Piece = [name: string, icon: Weapon["icon"], attrT: 1 | 2, attrN: number, attrG: number, quality: number];
/** By kind; a fighter gets just this. */
const pieces: Piece[] = [
  ["趁手家伙", "tool", 1, 3, 2, 20],
  ["厚围裙", "apron", 2, 30, 20, 200],
  ["安全帽", "hat", 2, 24, 16, 160],
  ["跑腿鞋", "shoes", 1, 2, 1.5, 15],
];
/** Everybody gets more of what their job is good at: attack and hit points of guards, fighters, shooters and helpers. */
const jobs = [
  [0.7, 1.5],
  [1, 1],
  [1.1, 0.8],
  [0.8, 0.9],
] as const;

const worn = ([name, icon, attrT, attrN, attrG, quality]: Piece, job: (typeof jobs)[number]): Weapon => {
  const share = job[attrT - 1]!;
  /** Ten hit points are worth one point of attack. */
  const worth = share * (attrT === 1 ? 1 : 0.1);
  return {
    name,
    icon,
    attrT,
    attrN: share * attrN,
    attrG: share * attrG,
    attrE: byQuality(share * quality),
    sc: attrN * worth,
    scG: attrG * worth,
    scE: byQuality(quality * worth),
  };
};

export default table<Weapon>(
  Object.fromEntries(
    jobs.flatMap((job, i) =>
      pieces.map((piece, kind): [number, Weapon] => [(i + 1) * 10 + kind + 1, worn(piece, job)]),
    ),
  ),
);
