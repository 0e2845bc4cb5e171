// A battle without a screen.
import { randomInt } from "node:crypto";
import { error } from "#engine/log";
import type { BattleFrames, BattleResultRecord, Init, ServerBattleInfo } from "#proto/gen/messages";
import "../../../GamePlay/battle/layouts/modes";
import { enterBattle } from "../../../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo as BattleRecord } from "../../../GamePlay/battle/fighters/server";
import { type FramesMessage, readFrames } from "../../../GamePlay/battle/replay/frames";
import { beginReplay, endReplay, runOn } from "../../../GamePlay/battle/replay/runReplay";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { isAllowed } from "./allowed";

/** A battle that has ended, as it is kept and sent. */
export interface Fought {
  info: Init<ServerBattleInfo>;
  result: Init<BattleResultRecord>;
  frames?: Init<BattleFrames>;
}

/** What a player says of a battle. */
export interface Report {
  result?: Init<BattleResultRecord>;
  frames?: Init<BattleFrames>;
}

/** What a mode says of its battle. */
export type Setting = Omit<Init<ServerBattleInfo>, "id" | "seed" | "typeId" | "beginTime">;

export const newBattle = (
  id: number,
  mode: BattleMode,
  setting: Setting,
  now: number,
  seed = randomInt(1, 2 ** 31 - 1),
): Init<ServerBattleInfo> =>
  // As it is kept: without fields that say nothing.
  JSON.parse(JSON.stringify({ ...setting, id, seed, typeId: mode, beginTime: now }));

/** How it really ends; nothing when that can't be told, or not as the player says. Takes a while: features ask for it by endOf(). */
export function fought(info: Init<ServerBattleInfo>, report?: Report): BattleResultRecord | undefined {
  try {
    return played(info, report);
  } catch (e) {
    error("a battle can't be fought", e);
    return undefined;
  }
}

/**
 * Whoever reports a defeat may have given up, and against a union's boss even a victory ends so: then it is over when they
 * say.
 */
function played(
  info: Init<ServerBattleInfo>,
  { result: told, frames = {} }: Report = {},
): BattleResultRecord | undefined {
  // A match changes the record that it is made from.
  const record = structuredClone(info) as BattleRecord;
  for (let round = 0; ; round++) {
    const replay = enterBattle(
      record,
      record.typeId,
      { BattleBegin: beginReplay },
      readFrames(frames as FramesMessage),
    );
    if (!replay) throw new Error(`nobody can fight in mode ${record.typeId}`);
    const { logic } = replay;
    const { win, tick = Infinity } = told?.rounds?.[round] ?? told ?? { win: true };
    const mayGiveUp = !win || record.typeId === BattleMode.UBoss;
    const goesOn = () => {
      if (mayGiveUp && replay.tick + logic.TickFrame >= tick) logic.SetSurrender(true);
      return isAllowed(logic);
    };
    if (!goesOn() || !runOn(replay, goesOn)) return undefined;
    const end = endReplay(replay);
    if (!end) throw new Error("the battle was not decided in its time");
    if (end.result) return end.result as BattleResultRecord;
  }
}
