// One desk for the battles of all modes: what begins here ends here, once, and as its replay ends.
import { randomInt } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import type { BattleFrames, BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import type { BattleMode } from "../GamePlay/battle/sim/enums";
import { type Call, Refusal } from "./Call";
import { replayed } from "./replayCheck";

type Setting = Omit<Init<ServerBattleInfo>, "id" | "seed" | "typeId" | "beginTime">;

/** The record of a new battle, or again that of the one not yet ended while sides and stage are the same. */
export function beginBattle({ own, now }: Call, mode: BattleMode, setting: Setting): Init<ServerBattleInfo> {
  const running = own.battles[mode];
  if (running) {
    const { id, seed, typeId, beginTime, ...same } = running;
    if (isDeepStrictEqual(same, JSON.parse(JSON.stringify(setting)))) return running;
  }
  const battle = { ...setting, id: ++own.lastBattle, seed: randomInt(1, 2 ** 31 - 1), typeId: mode, beginTime: now };
  return (own.battles[mode] = JSON.parse(JSON.stringify(battle)));
}

/** Ends it and tells what it was about. A victory counts when its replay has the same result. */
export function endBattle(
  { own }: Call,
  mode: BattleMode,
  { result, frames }: { result?: Init<BattleResultRecord>; frames?: Init<BattleFrames> },
): Init<ServerBattleInfo> {
  const battle = own.battles[mode];
  if (!result) throw new Refusal(RET.BattleResultEmpty);
  if (!battle) throw new Refusal(RET.BattleNotExist);
  if (result.id !== battle.id) throw new Refusal(RET.BattleIdNotMatch);
  if (result.win) {
    const real = replayed(battle, frames);
    if (!real?.win) throw new Refusal(RET.BattleVerifyFailed);
    if (real.check !== result.check) throw new Refusal(RET.BattleResultNotSame);
  }
  delete own.battles[mode];
  return battle;
}
