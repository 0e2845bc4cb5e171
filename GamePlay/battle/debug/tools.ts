import { tab } from "#content/tab";
import { log, warning } from "#engine/log";
import { platform } from "#engine/platform";
import { ShowView } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { HttpUtils } from "#net/HttpUtils";
import { showRoleUseBattle } from "#uikit/trialBattle";
import type { BattleInstance } from "../flow/BattleInstance";
import { crossCheck } from "../flow/crossCheck";
import { tickRates } from "../flow/pacing";
import type { BattleLogic_Mainline_Boost } from "../layouts/modes/BattleLogic_Mainline_Boost";
import { BattleBoostMode } from "../layouts/modes/BattleLogic_Mainline_Boost";
import { ServerReplayManager } from "../replay/ServerReplayManager";
import { BattleMode } from "../sim/enums";
import { printFtPowerByFm } from "./power";

type Tool = (battle: BattleInstance, ...values: any[]) => unknown;

/** Where this device keeps whether battles write down what happens. */
const LOGS = "BattleLogs";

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

export const tools: { [name: string]: Tool } = {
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
  printFtPowerByFm: (_, type) => printFtPowerByFm(type),
  autoBattleMainline: () => sweep("主线战斗", BattleMode.Mainline, tab.stage),
  autoBattleTower: () => sweep("爬塔战斗", BattleMode.Tower, tab.tower),
  AutoBattle() {
    if (!ViewManager.Instance().views.some(({ className }) => className === "MainView")) return;
    sweep("主线战斗", BattleMode.Mainline, tab.stage);
    sweep("爬塔战斗", BattleMode.Tower, tab.tower);
  },

  /** Shows a battle that is stored at an address. */
  BattleReplay: (_, address: string) =>
    HttpUtils.getBattleReplayByUrl(address, ({ battleReplay }) =>
      ShowView("battleView", "BattleReplayView", { battleData: battleReplay }),
    ),
  CopyUserId() {
    if (!Const.PLATFORM_IS_BROWSER) return;
    const id = `${getModel("UserModel").getUserId()}`;
    void platform.copy(id).then((done) => done && log("复制成功", id));
  },

  /** What the client carries out itself. */
  GetGmClientInfo: () => Object.values(tab.GMclient).map((row) => ({ id: row!.id, name: Lang(row!.name) })),
  /** `key`: of a row, and whatever follows a "_". */
  GmClient(battle, key: string | number, value) {
    const row = tab.GMclient[`${key}`.split("_")[0]!];
    return row && tools[`GMClient${row.id}`]?.(battle, row, value);
  },
  GMClient1: (_, _row, value) => showRoleUseBattle(Number(value)),
  GMClient2: (_, _row, value) => platform.storage.set(LOGS, `${value}` === "1" ? "1" : "0"),
  GetBattleLogs: () => platform.storage.get(LOGS) === "1",
};
