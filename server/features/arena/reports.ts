// What is left of a battle: an entry in the player's reports, and its replay as long as that stands there.
import type { ArenaLog, ArenaPeakLog, Init } from "#proto/gen/messages";
import type { Call } from "../../Feature";
import type { Fought } from "../battles/fight";
import { forgetReplay, keepReplay } from "../battles/replays";

export type Report = Init<ArenaLog & ArenaPeakLog>;
const MOST = 20;

/** The newest come last. `battle`: whose replay nobody has kept yet; nothing when there was none. */
export function report<R extends { battleId?: number }>(call: Call, reports: R[], entry: R, battle?: Fought): void {
  reports.push({ ...entry, battleId: battle ? keepReplay(call, battle) : 0 });
  while (reports.length > MOST) forgetReplay(call, reports.shift()!.battleId!);
}
