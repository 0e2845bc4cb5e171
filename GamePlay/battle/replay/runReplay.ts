import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleConst } from "../sim/BattleConst";
import { BattleLogic } from "../sim/BattleLogic";
import { BattleState } from "../sim/enums";
import type { BattleInfo, BattleResultRecord } from "../sim/types";

/** A recorded battle on its way, undrawn. */
export interface Replay {
  logic: BattleLayout;
  /** ms of battle time. */
  tick: number;
}

/** Ready for its first tick; nothing when the mode is unknown. */
export function beginReplay(info: BattleInfo): Replay | undefined {
  const logic = BattleLogic.create(info.mode) as BattleLayout | undefined;
  if (!logic) return undefined;
  logic.isReplay = true;
  BattleConst.Init();
  logic.Init(info);
  logic.SetAutoBattle(info.mrzd ?? false);
  logic.BeginUpdate();
  return { logic, tick: 0 };
}

/** Runs on, at least a tick, for as long as it may; true when there is nothing more to run. */
export function runOn(replay: Replay, mayGoOn = () => true): boolean {
  const { logic } = replay;
  do {
    replay.tick += logic.TickFrame;
    if (logic.ReplayUpdate(replay.tick)) return true;
  } while (replay.tick <= logic.battleTime && mayGoOn());
  return replay.tick > logic.battleTime;
}

/** How it ended; nothing when it did not end in its time. A match tells its result after the last round. */
export function endReplay({ logic }: Replay): { win: boolean; result: BattleResultRecord | undefined } | undefined {
  const { state, win = false, battleResult: result } = logic;
  if (result) result.check = logic.GetDamageString(result);
  logic.destroy();
  return state === BattleState.Over ? { win, result } : undefined;
}
