import { enterBattle } from "../../GamePlay/battle/fighters/enterBattle";
import type { BattleLayout } from "../../GamePlay/battle/layouts/common/BattleLayout";
import { BattleConst } from "../../GamePlay/battle/sim/BattleConst";
import { BattleLogic } from "../../GamePlay/battle/sim/BattleLogic";
import type { BattleFrames, BattleInfo, BattleResultRecord } from "../../GamePlay/battle/sim/types";
import { cases, record } from "./cases";
import { Random } from "./random";

/** What somebody does, or looks at, before a tick. */
export type Player = (logic: BattleLayout) => void;

/** Plays a battle as its screen does, without drawing it; a match goes on with the logic of its last round. */
export function playLive(info: BattleInfo, player?: Player, used?: BattleLayout): BattleLayout {
  const logic = used ?? (BattleLogic.create(info.mode) as BattleLayout);
  if (used) logic.Clear();
  BattleConst.Init();
  logic.Init(info);
  for (let tick = 0; ; ) {
    player?.(logic);
    tick += logic.TickFrame;
    logic.BeforeUpdate();
    if (logic.Update(tick)) break;
    if (tick > logic.battleTime + 1000) throw new Error(`the battle goes on after its time (${tick} ms)`);
  }
  const result = logic.battleResult;
  if (result) result.check = logic.GetDamageString(result);
  return logic;
}

/** A case played to its end by somebody restless, and what they did. */
export function playRecorded(
  name: string,
  seed: number,
  watch?: Player,
  server = record(name, seed),
): { result: BattleResultRecord; frames: BattleFrames } {
  const hands = restless(new Random(seed), cases[name]!.speeds ?? [1, 2]);
  const player: Player = (logic) => {
    // Matches, and what plays itself, take no orders.
    if (!server.battleRound && !logic.battleInfo.mrzd) hands(logic);
    watch?.(logic);
  };
  let logic: BattleLayout | undefined;
  const host = { BattleBegin: (info: BattleInfo) => playLive(info, player, logic) };
  do logic = enterBattle(server, server.typeId, host);
  while (server.battleRound && !logic.battleResult);
  return { result: logic.battleResult!, frames: logic.GetBattleFrames() };
}

/** Taps, casts, changes the speed, switches automatic battle. */
export function restless(random: Random, speeds: readonly number[]): Player {
  return (logic) => {
    if (random.chance(0.05)) logic.OnTouchStart(random.int(100, 270) / 10, random.int(200, 480) / 10);
    if (random.chance(0.02)) logic.OnTouchEnd();
    const skills = logic.getPlayerSkills();
    if (random.chance(0.02)) {
      const slot = random.int(0, 3);
      if (skills[slot]) logic.addCastPlayerSkill(slot, 1);
    }
    if (random.chance(0.003)) setSpeed(logic, random.pick(speeds));
    if (random.chance(0.002)) logic.SetAutoBattle(!logic.GetAutoBattle());
  };
}

function setSpeed(logic: BattleLayout, speed: number): void {
  logic.TickFrame = BattleConst.SpeedTickFrame[speed]!;
  logic.SetSpeedUpBattle(speed);
}
