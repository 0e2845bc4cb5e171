/*
 * Runs a battle again with the player's operations and hands back its result, or logs the outcome
 * and returns undefined. The layouts import is there for its side effects, as it brings in no
 * name.
 */
import { error } from "#engine/log";
import type { BattleFrames, Init, ServerBattleInfo } from "#proto/gen/messages";
import "../GamePlay/battle/layouts/modes";
import type { ServerBattleInfo as BattleRecord } from "../GamePlay/battle/fighters/server";
import { type FramesMessage, readFrames } from "../GamePlay/battle/replay/frames";
import { ServerReplayManager } from "../GamePlay/battle/replay/ServerReplayManager";
import type { BattleResultRecord } from "../GamePlay/battle/sim/types";

const manager = new ServerReplayManager();

/** How a battle really ends with these operations of the player; nothing when it can't be run. */
export function replayed(
  battle: Init<ServerBattleInfo>,
  frames: Init<BattleFrames> = {},
): BattleResultRecord | undefined {
  const outcome = manager.Replay({ info: battle as BattleRecord, frames: readFrames(frames as FramesMessage) });
  // Only code 1 has its result handed on; every other outcome is logged whole.
  if (outcome.code === 1) return outcome.result;
  error("battle can't be replayed", outcome);
  return undefined;
}
