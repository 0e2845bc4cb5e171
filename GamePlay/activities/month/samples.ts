/*
 * Gives three sample screens a player and a clock. `month` builds a function that edits the first
 * sign-in record of the player it gets, and the three exports use the same keys, so that page,
 * player and time of a sample belong together.
 */
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import type { SamplePlayers, SampleTimes } from "../../sampleGame";
import { samplePage } from "../samplePage";

const MONTH = 3;
/** So many days have their cookie; the last ones still wait. */
const month =
  (totalSignIn: number, waiting: number, active = 0, first = 401) =>
  ({ player }: Call): void => {
    const record = player.act.monthSign[0]!;
    // With 9 signed and 1 waiting the keys run from 401 to 408; with 9, 0 and a `first` of 901
    // they run from 901 to 909.
    const eaten = Array.from({ length: totalSignIn - waiting }, (_, i) => [first + i, { normal: true, vip: false }]);
    Object.assign(record, { totalSignIn, takenTotalId: 1, dayRewards: Object.fromEntries(eaten) });
    record.retroactive.active = active;
  };
const April = "2027-04-12 10:00";

export default {
  ActivityWelfareView: { actId: 5001 },
  MonthSignLayer: samplePage(MONTH),
  "MonthSignLayer:missed": samplePage(MONTH),
} satisfies Samples;
export const players: SamplePlayers = {
  ActivityWelfareView: month(9, 1),
  MonthSignLayer: month(9, 1),
  "MonthSignLayer:missed": month(9, 0, 2, 901),
};
export const times: SampleTimes = {
  ActivityWelfareView: April,
  MonthSignLayer: April,
  "MonthSignLayer:missed": "2027-09-12 10:00",
};
