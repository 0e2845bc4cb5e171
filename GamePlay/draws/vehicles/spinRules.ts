// The wheels where vehicles are won: for screens and for the server.
import { tab } from "#content/tab";
import type { VehiclePool } from "#content/tables/draws/weaponYConfig";
import type { DrawBook } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import { partsOf } from "../../gear/vehicles/vehicleRules";

/** The plain wheel pays for itself with golden tickets; the golden one has a track of gifts. */
export const [PLAIN, GOLDEN] = [1, 2];
export const wheel = (pool: number): VehiclePool => tab.weaponYConfig[pool]!;

type Counts = Partial<Omit<DrawBook, "drawId">>;
export const spinsToday = ({ free = 0, one = 0, ten = 0 }: Counts): number => (free ? 1 : 0) + one + 10 * ten;

/** Presents that the plain wheel owes. */
export const presentsDue = ({ exgTimes = 0 }: Counts): number => Math.floor(exgTimes / wheel(PLAIN).timesR![0]);

export interface Gift {
  /** Its number on the track, from 1. */
  id: number;
  spins: number;
  item: number;
  count: number;
  state?: "ready" | "taken";
}
export const gifts = ({ exgTimes = 0, exgIds = [] }: Counts): Gift[] =>
  wheel(GOLDEN).timesRN!.map(([spins, item, count], i) => {
    const id = i + 1;
    return { id, spins, item, count, state: exgIds.includes(id) ? "taken" : exgTimes >= spins ? "ready" : undefined };
  });
/** Once all gifts are taken, the track begins anew with the spins beyond its end. */
export function afterGift({ exgTimes = 0, exgIds = [] }: Counts, id: number): { exgTimes: number; exgIds: number[] } {
  const track = wheel(GOLDEN).timesRN!;
  const taken = [...exgIds, id];
  return taken.length < track.length
    ? { exgTimes, exgIds: taken }
    : { exgTimes: exgTimes - track.at(-1)![0], exgIds: [] };
}

/** Parts come by the fifth part of a vehicle. */
export function piecesOf(id: number): Price {
  const parts = partsOf(id);
  return [parts, Math.ceil(tab.compose[parts]!.num / 5)];
}
