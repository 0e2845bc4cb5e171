import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleConst } from "../sim/BattleConst";
import { BattleLogic } from "../sim/BattleLogic";
import { BattleState } from "../sim/enums";
import type { BattleInfo } from "../sim/types";

/** The logic of a recorded battle, ready for its first tick; nothing when the mode has none. */
export function beginReplay(info: BattleInfo): BattleLayout | undefined {
  const logic = BattleLogic.create(info.mode) as BattleLayout | undefined;
  if (!logic) return undefined;
  logic.isReplay = true;
  BattleConst.Init();
  logic.Init(info);
  logic.SetAutoBattle(info.mrzd ?? false);
  logic.BeginUpdate();
  return logic;
}

/** Runs to the end; false when the time limit came first. */
export function runToEnd(logic: BattleLayout): boolean {
  let tick = 0;
  do tick += logic.TickFrame;
  while (!logic.ReplayUpdate(tick) && tick <= logic.battleTime);
  return logic.state === BattleState.Over;
}
