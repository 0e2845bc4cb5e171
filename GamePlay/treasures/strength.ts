// Treasures strengthen everybody: by themselves, by their talents, and by the skills of whole suits.
import type { PlayerData } from "#main/playerData";
import type { Strengths } from "../heroes/power/Strength";
import { sum } from "../heroes/power/sum";
import { treasureGift } from "./rules/talentRules";
import { castPower } from "./rules/treasureRules";

/**
 * Those with an entry of their own in `career`; 0 is not among them, as its gifts go to `global`.
 */
const JOBS = [1, 2, 3, 4];
/**
 * Pairs of id and record, with the id as text; without any treasures the list is empty.
 */
const recordsOf = ({ Treasures }: PlayerData) => Object.entries(Treasures?.treasure ?? {});

export default {
  treasures: {
    // Adds up the stored power of treasures and suits, a missing one as 0: treasures of 100 and 50
    // and a suit of 30 give 180.
    power: ({ Treasures }) => ({
      flat: sum(
        [Treasures?.treasure, Treasures?.suit].flatMap((records) =>
          Object.values(records ?? {}).map(({ power }) => power ?? 0),
        ),
      ),
    }),
    team: ({ Treasures }, { skills }) =>
      sum(Object.values(skills).map(({ id }) => castPower(id, Treasures?.treasure ?? {}))),
    battle(data) {
      const records = recordsOf(data);
      if (!records.length) return {};
      // The empty array lets flatMap drop treasures whose gift is missing or worth 0.
      const gifts = records.flatMap(([id, record]) => {
        const gift = treasureGift(Number(id), record, data.privilege?.progress ?? {});
        return gift?.value ? gift : [];
      });
      // Gifts with the same attribute stay separate entries here; nothing is added up.
      const ofJob = (job: number) => ({
        attr: gifts.filter((gift) => gift.job === job).map(({ attribute: id, value }) => ({ id, value })),
      });
      // A gift of 10 on attribute 5 for job 2 ends up in career[2].attr as { id: 5, value: 10 }.
      return {
        treasure: Object.fromEntries(records.map(([id, { star }]) => [id, { star }])),
        attrs: { global: ofJob(0), career: Object.fromEntries(JOBS.map((job) => [job, ofJob(job)])) },
      };
    },
  },
  /** What some treasures are worth to heroes of a job alone. */
  treasuresOfJobs: {
    // Without a hero this is 0; otherwise `lb1` of the row picks the share in each treasure's
    // record.
    power: (data, { row, hero }) => ({
      flat: hero ? sum(recordsOf(data).map(([, { career }]) => career?.[row.lb1] ?? 0)) : 0,
    }),
  },
} satisfies Strengths;
