// How battles end, for requests and happenings that need it. Workers find it out while everybody else goes on: whatever
// asked gives up its turn, and runs again from its start once the ends are known.
import type { BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import type { Call, World } from "../../Feature";
import { fought, type Report } from "./fight";

export interface Battle extends Report {
  info: Init<ServerBattleInfo>;
}
/** Nothing when that can't be told. */
export type End = BattleResultRecord | undefined;
/** What a worker says before each fight: on a busy machine it takes its time to come. */
export const BEGUN = "begun";
/** Those that are known. */
export type Ends = Map<string, End>;
const keyOf = ({ info: { typeId, id, seed } }: Battle): string => `${typeId} ${id} ${seed}`;

export interface Workers {
  /** `whenFree`: after all those for which somebody waits. */
  fight(battle: Battle, whenFree?: boolean): Promise<End>;
  /** The first battle is about to come. */
  getReady(): void;
  close(): void;
}

/** Ends a turn: these must be fought first. All that was done until then is forgotten. */
export class Unfought extends Error {
  constructor(private readonly battles: readonly Battle[]) {
    super("battles must be fought first");
  }
  /** Has them fought; then what asked can run again, with these ends. `whenFree`: nobody waits for it. */
  async findOut(workers: Workers, ends: Ends, whenFree = false): Promise<void> {
    await Promise.all(
      this.battles.map(async (battle) => ends.set(keyOf(battle), await workers.fight(battle, whenFree))),
    );
  }
}

/** Whoever needs several asks for all at once. Where nobody else waits, as in tests, they are fought right here. */
export function endsOf({ ends }: World | Call, battles: readonly Battle[]): End[] {
  if (!ends) return battles.map(({ info, result, frames }) => fought(info, { result, frames }));
  const unknown = battles.filter((battle) => !ends.has(keyOf(battle)));
  if (unknown.length) throw new Unfought(unknown);
  return battles.map((battle) => structuredClone(ends.get(keyOf(battle))));
}
export const endOf = (world: World | Call, battle: Battle): End => endsOf(world, [battle])[0];
