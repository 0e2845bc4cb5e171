// What only those find who know the game well: tools for its makers, and a main screen without controls for clean pictures.
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { wx } from "#main/sdk/wx";
import { ViewManager } from "#main/ViewManager";
import { GameConst } from "../../startup/GameConst";

const showPace = () => ViewManager.Instance().setProfilerLayerVisible(true);

/** How often each of the three signs at the foot was tapped -> what a tap on the version does then. */
const codes: { [taps: string]: () => void } = {
  "4_1_3": showPace,
  "3_1_4": showPace,
  "4_4_1": () => getModel("BattleModel").setShowMorale(true),
  "5_1_4": () => {
    if (Const.PLATFORM_IS_WECHAT) wx().setEnableDebug?.({ enableDebug: true });
  },
};
export const tryCode = (taps: readonly number[]): void => codes[taps.join("_")]?.();

const NORMAL_SERVER = 1;
/** Flips of one switch before a flip of another. */
const [NO_TABS, NO_CONTROLS] = [6, 8];
/** Until the game starts again. */
export function clearStreet(flips: number): void {
  if (Const.SERVER_VER_STATE !== NORMAL_SERVER) return;
  if (flips === NO_TABS) GameConst.Debug_key_eff_6 = true;
  if (flips === NO_CONTROLS) GameConst.Debug_key_eff_8 = true;
}
