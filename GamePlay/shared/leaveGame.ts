import { GlobalPool } from "#engine/ObjectPool";
import { stopTweens } from "#engine/tween";
import { ModelManager } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { ViewManager } from "#main/ViewManager";

/** Ends all that runs for this player: another server, or another language, begins from nothing. */
export function leaveGame(): void {
  const views = ViewManager.Instance();
  for (const view of views.views) (view as { destroyBattleInstance?(): void }).destroyBattleInstance?.();
  ScheduleManager.Instance().Clear();
  views.returnLogin();
  // Nobody plays whose screen could go dark.
  stopTweens(views.layers.ClickLayer);
  ModelManager.reset();
  GlobalPool.empty();
}
