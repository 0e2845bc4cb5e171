// A screen that nobody touches for a while goes dark and saves the battery; the battle goes on.
import { Setting } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId } from "../playerStorage";
import { hideFingerLayer } from "./finger";

const SWITCHED_OFF = "GMAE_SET_SEHNG_DIAN";
const SECONDS = 12_001;
/** The server's switch for it. */
export const POWER_SAVE = 5;
/** New players are left in peace until this stage. */
const FIRST_STAGE = 70_107;
/** Battles that the player watches: all but the street's. */
export const battleViewTab: ReadonlySet<string> = new Set([
  "BattleReplayView",
  "DrawBattleView",
  "DungeonBattleView",
  "EmployBattleView",
  "ExplorationBattleView",
  "JWDuelBattleView",
  "JWKOFBattleView",
  "MBossBattleView",
  "PKBattleView",
  "PVPBattleView",
  "TowerBattleView",
  "UBossBattleView",
  "UGvgBattleView",
]);
const isWatching = (): boolean => battleViewTab.has(ViewManager.Instance().getCurViewName());

/** Begins to wait anew: with each touch, and whenever the setting changes. */
export function checkSavePowerShow(): void {
  const views = ViewManager.Instance();
  const { ClickLayer } = views.layers;
  stopTweens(ClickLayer);
  const seconds = Setting[SECONDS];
  if (!seconds || views.isShowSavePower || getLoaclDataWithUId(SWITCHED_OFF)) return;
  if (getModel("BattleModel").getStageId() < FIRST_STAGE) return;
  tween(ClickLayer)
    .delay(seconds)
    .call(() => {
      if (isWatching()) checkSavePowerShow();
      else if (!views.isShowSavePower) showSavepowerView();
    })
    .start();
}

export function showSavepowerView(): void {
  const views = ViewManager.Instance();
  if (!Class.has("SavePowerView") || !SystemUtils.systemSwitch(POWER_SAVE)) return;
  if (isWatching()) return;
  const top = views.getCurView();
  if (top) top.rootNode.visible = false;
  views.CloseHintView();
  hideFingerLayer();
  views.ShowView("savePower", "SavePowerView", {});
  views.setBattleSaveModeStatus(true);
}
