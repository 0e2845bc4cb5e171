// Both dungeons: tiers that are climbed one by one, and swept. For screens and the server.
import { tab } from "#content/tab";
import { Pays } from "#content/tables/activities/actAddition";
import type { TierRow } from "#content/tiers";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../battle/sim/enums";

/** By their keys in systemOpen. */
export type Dungeon = "gold" | "performance";

interface Rules {
  /** Its part of the player's record. */
  part: "coin" | "kpi";
  mode: BattleMode.DungeonCoin | BattleMode.DungeonKpi;
  formation: FormationType;
  tiers: () => { readonly [tier: number]: TierRow | undefined };
  /** Of its sweeps: the row of reflashBuy, and the talent that allows more purchases. */
  counter: number;
  talent: number;
  /** Events that add to them: where they pay more, and the activity that brings extra drops. */
  pays: number;
  drops: number;
}
export const dungeons: Readonly<Record<Dungeon, Rules>> = {
  gold: {
    part: "coin",
    mode: BattleMode.DungeonCoin,
    formation: FormationType.StageResCoin,
    tiers: () => tab.stageResjb,
    counter: 500,
    talent: 30,
    pays: Pays.Vault,
    drops: 3003,
  },
  performance: {
    part: "kpi",
    mode: BattleMode.DungeonKpi,
    formation: FormationType.StageResKpi,
    tiers: () => tab.stageResjx,
    counter: 501,
    talent: 31,
    pays: Pays.Inspection,
    drops: 3002,
  },
};
export const dungeonNames = Object.keys(dungeons) as Dungeon[];

/** In the order in which they are climbed. */
export const tiersOf = (dungeon: Dungeon): number[] => Object.keys(dungeons[dungeon].tiers()).map(Number);
export const tierRow = (dungeon: Dungeon, tier: number): TierRow => dungeons[dungeon].tiers()[tier]!;

/** How many have been won, by the highest of them. One that no table knows counts as the first. */
export const wonTiers = (dungeon: Dungeon, passed: number | undefined): number =>
  passed ? Math.max(tiersOf(dungeon).indexOf(passed), 0) + 1 : 0;
/** The next one to win; nothing after the last. */
export const nextTier = (dungeon: Dungeon, passed: number | undefined): number | undefined =>
  tiersOf(dungeon)[wonTiers(dungeon, passed)];

/** `stageId`: where the player is on the main line. */
export const isTierOpen = (dungeon: Dungeon, tier: number, stageId: number): boolean =>
  (tab.stage[stageId]?.ib ?? 0) > tierRow(dungeon, tier).gq;
