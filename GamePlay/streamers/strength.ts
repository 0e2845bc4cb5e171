// What streamers add to everybody: by themselves, and by the talents that they lend.
import { tab } from "#content/tab";
import type { PlayerData } from "#main/playerData";
import type { VtuberData } from "#proto/gen/messages";
import type { Strengths } from "../heroes/power/Strength";
import { sum } from "../heroes/power/sum";
import { talentGift } from "../treasures/rules/talentRules";
import { lendsTalent, levelRow, stepRow, stepsDone } from "./rules/growth";

/** The last breakthrough counts for attack and hit points, but not yet for power. */
export function powerOf({ id, level, breakPoint, lastBreakPoint }: VtuberData): number {
  // With `breakPoint` at 0 the `lastBreakPoint` takes its place; the step chosen here is then the
  // one left out below.
  const last = breakPoint || lastBreakPoint;
  const before = stepsDone(id, last).filter((step) => step !== last);
  // A level without a row throws here, since the lookup is not guarded.
  const power = sum([levelRow(id, level)!.zhanli, ...before.map((step) => stepRow(step).zhanli)]);
  // Steps that lend a talent hold talent ids in `para`, as `giftsOf` reads them, so they count as
  // 0; elsewhere the first value is a raise in thousandths.
  const raised = sum(before.map((step) => (lendsTalent(step) ? 0 : stepRow(step).para[0]!)));
  // Raises are added up before they multiply, and each streamer is cut to a whole number before
  // the total: 1001 with raises of 200 and 300 gives 1501.5, so 1501.
  return Math.trunc(power * (1 + 0.001 * raised));
}

/** Attributes for everybody (job 0) and for heroes of a job. */
export const giftsOf = ({ id, lastBreakPoint }: VtuberData) =>
  stepsDone(id, lastBreakPoint)
    .filter(lendsTalent)
    .flatMap((step) => stepRow(step).para)
    .flatMap((talent) => talentGift(tab.Talent[talent]) ?? []);

const JOBS = [1, 2, 3, 4];
const recordsOf = ({ live }: PlayerData): VtuberData[] => Object.values(live?.vtubers ?? {});

export default {
  streamers: {
    power: (data) => ({ systems: sum(recordsOf(data).map(powerOf)) }),
    battle(data) {
      const records = recordsOf(data);
      if (!records.length) return {};
      const gifts = records.flatMap(giftsOf);
      // Gifts of the same attribute stay separate entries here; nothing adds them up.
      const ofJob = (job: number) => ({
        attr: gifts.filter((gift) => gift.job === job).map(({ attribute: id, value }) => ({ id, value })),
      });
      const vtubers = records.map(({ id, level, lastBreakPoint }) => [id, { level, lastBreakPoint }]);
      return {
        vtubers: Object.fromEntries(vtubers),
        attrs: { global: ofJob(0), career: Object.fromEntries(JOBS.map((job) => [job, ofJob(job)])) },
      };
    },
  },
} satisfies Strengths;
