// For developers, in the console of a development build: DebugFunction("PauseBattle") and whatever else the battle that
// was created last can do, or one of the tools below.
import { tab } from "#content/tab";
import { log, warning } from "#engine/log";
import { getModel } from "#main/ModelManager";
import type { BattleLogic_Mainline_Boost } from "../layouts/modes/BattleLogic_Mainline_Boost";
import { BattleBoostMode } from "../layouts/modes/BattleLogic_Mainline_Boost";
import { ServerReplayManager } from "../replay/ServerReplayManager";
import { BattleMode } from "../sim/enums";
import { BattleInstance } from "./BattleInstance";
import { crossCheck } from "./crossCheck";
import { tickRates } from "./pacing";

type Tool = (battle: BattleInstance, value: any) => unknown;

/** Fights every stage of a table with the player's team of now, and writes down who wins. */
function sweep(label: string, typeId: BattleMode, stages: object): void {
  const info = getModel("BattleModel").getBattleInfo();
  if (!info) return warning("no stage has begun yet");
  for (const id of Object.keys(stages).map(Number)) {
    const outcome = new ServerReplayManager().Replay({ info: { ...info, typeId, stageId: id } });
    if (outcome.code === 1) log(label, id, outcome.win ? "win" : "lose", outcome.result?.tick);
    else warning(label, id, "error", outcome.code, outcome.code === 3 ? outcome.error : "");
  }
}

const racing = (battle: BattleInstance) => battle.logic as unknown as BattleLogic_Mainline_Boost;

const tools: { [name: string]: Tool } = {
  /** From now on every battle is replayed in three ways, and a difference is written down. */
  CrossCheck: (_, on = true) => {
    crossCheck.on = !!on;
  },
  /** 0, 1, 2: ticks of 34, 51, 68 ms. */
  GetBattleTickFrame: ({ logic }) => [34, 51, 68].indexOf(logic.TickFrame),
  ChangeBattleTickFrame: (battle, ms) => {
    battle.logic.TickFrame = Math.trunc(ms);
  },
  /** Which of the ten levels, from 0; and another, which gives its ticks a second. */
  GetBattleLogicFPS: (battle) => `${battle.battleSpeedLevel - 1}`,
  ChangeBattleLogicFPS: (battle, index) => {
    battle.SetBattleSpeedLevel(index + 1, true);
    return tickRates[index + 1];
  },
  Debug: (battle) => {
    for (const { id, D } of battle.logic.heros.values()) log("hero:", id, D.name);
    for (const { id, D } of battle.logic.enemyHeros.values()) log("enemyHero:", id, D.name);
    battle.SetRenderVisible(!battle.render.visible);
  },
  /** Step by step: the castle races, slows down, and drives on as before. */
  EnableBoostMode: (battle) => {
    const { boostMode } = racing(battle);
    if (boostMode === BattleBoostMode.Fast) racing(battle).ChangeBoostModeSpeed(2);
    else if (boostMode === BattleBoostMode.Slow) racing(battle).DisableBoostMode(true);
    else racing(battle).EnableBoostMode();
  },
  BoostMode_Begin: (battle) => racing(battle).EnableBoostMode(),
  BoostMode_Slow: (battle) => racing(battle).ChangeBoostModeSpeed(2),
  BoostMode_End: (battle, stopSpawn = true) => racing(battle).DisableBoostMode(stopSpawn),
  /** What the power of each hero of a formation is made of. */
  printFtPowerByFm: (_, type = 0) => {
    const heroes = getModel("HeroesModel");
    for (const { heroId } of getModel("FormationModel").getHeroByFormationType(type)) {
      const hero = heroes.getDataById(heroId, type)!;
      log(tab.heroBase[heroId]!.name, heroes.getHeroPower(hero, undefined, undefined, undefined, true));
    }
  },
  autoBattleMainline: () => sweep("主线战斗", BattleMode.Mainline, tab.stage),
  autoBattleTower: () => sweep("爬塔战斗", BattleMode.Tower, tab.tower),
};

export function installDebugTools(): void {
  (globalThis as { DebugFunction?: unknown }).DebugFunction = (name: string, ...values: unknown[]): unknown => {
    const battle = BattleInstance.latest;
    if (!battle || battle.destroyed) return warning("no battle runs");
    const own = (battle as unknown as Record<string, unknown>)[name];
    if (tools[name]) return tools[name](battle, values[0]);
    if (typeof own === "function") return own.apply(battle, values);
    return warning("DebugFunction", name);
  };
}
