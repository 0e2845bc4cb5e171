/*
 * Turns the state of a battle that is ending into plain records: `sideStat` makes the entry of one
 * side, and `battleResult` wraps the entries it is given with outcome and time.
 */
import type { BattleResultRecord, BattleSideStat } from "../../sim/types";
import type { BattleLayout } from "./BattleLayout";

export function sideStat(logic: BattleLayout, camp: 1 | 2): BattleSideStat {
  const { name, id, avatarInfo } = logic.battleInfo.fighters[camp - 1]!;
  return { ...logic.countBattleDamage(camp), playerName: name, playerId: id, avatarInfo };
}

/** Whole seconds of battle time, at least 1. */
export const seconds = (tick: number): number => Math.max(1, (0.001 * tick) | 0);

/**
 * `tick` stays in ms while `battleTime` is in seconds: an end at 68 gives 1, one at 3400 gives 3.
 */
export function battleResult(logic: BattleLayout, win: boolean, stat: BattleSideStat[]): BattleResultRecord {
  const { tick, battleInfo } = logic;
  return { win, id: battleInfo.id, tick, battleTime: seconds(tick), totalTime: 0, stat };
}
