import { tab } from "#content/tab";
import type { Run } from "../pages";

/** As tabs stand: by the rank of their group, the latest first, then as the table says. */
export function inOrder(runs: readonly Run[]): Run[] {
  const keys = ({ actId, startT = 0 }: Run): number[] => {
    const { typeRank = 0, order = 0 } = tab.activity[actId]!;
    return [-typeRank, -startT, -order, actId];
  };
  const compare = (a: number[], b: number[]) => a.map((key, i) => key - b[i]!).find((by) => by) ?? 0;
  return runs.filter(({ actId }) => tab.activity[actId]).sort((a, b) => compare(keys(a), keys(b)));
}
