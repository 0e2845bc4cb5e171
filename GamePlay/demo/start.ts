// The trial version: what a battle needs of the game, and nothing that asks, sends or keeps anything.
import "./index";
import type { Platform } from "#engine/platform";
import { register } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { drawBattles } from "../battle/flow/renderer";
import { BattleRender } from "../battle/render/BattleRender";
import "../battle/screens/pieces";
import { BattleResult } from "../battle/screens/results/BattleResult";
import { LoadConfig } from "../startup/LoadConfig";
import { loadShared } from "../startup/loadShared";
import { prepare } from "../startup/prepare";

register({ BattleResult });
drawBattles(BattleRender);

/**
 * Reads find nothing and writes report false, so nothing is remembered from one start to the next.
 */
const forgetful: Platform["storage"] = { get: () => null, set: () => false, remove() {} };

export async function startDemo(platform: Platform, canvas: HTMLCanvasElement): Promise<void> {
  // The new object inherits everything from the given platform and shadows only its storage; the
  // caller's object stays unchanged.
  await prepare(Object.create(platform, { storage: { value: forgetful } }), canvas);
  // These loads run side by side, but only after prepare. The screen opens when all three are
  // done, and one failure rejects the whole start.
  await Promise.all([loadShared(), LoadConfig.loadTexts(), LoadConfig.loadConfigExtend()]);
  ViewManager.Instance().ShowView("demo", "TishenView", undefined);
}
