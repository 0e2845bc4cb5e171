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
/** Battles that the player watches. */
export const battleViewTab: ReadonlySet<string> = new Set([
  "DungeonBattleView",
  "ExplorationBattleView",
  "MBossBattleView",
  "PVPBattleView",
  "TowerBattleView",
  "UBossBattleView",
]);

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
      if (!views.isShowSavePower) showSavepowerView();
    })
    .start();
}

export function showSavepowerView(): void {
  const views = ViewManager.Instance();
  if (!Class.has("SavePowerView") || !SystemUtils.systemSwitch(POWER_SAVE)) return;
  if (battleViewTab.has(views.getCurViewName())) return;
  const top = views.getCurView();
  if (top) top.rootNode.visible = false;
  views.CloseHintView();
  hideFingerLayer();
  views.ShowView("savePower", "SavePowerView", {});
  views.setBattleSaveModeStatus(true);
}
