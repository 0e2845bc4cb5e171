import { getModel } from "#main/ModelManager";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import { guide } from "../../later/guide";
import { SystemUtils } from "../SystemUtils";

/** Kept on this device: the player has found the button for automatic battles. */
export const AUTO_KNOWN = "BattleDouble";

/** Buttons that a finger can point out, and when. */
const reasons = {
  taskLine: () => !guide.isGuiding() && getModel("TaskModel").getMainRed(),
  double: () => !getLoaclDataWithUId(AUTO_KNOWN),
};
export type Pointed = keyof typeof reasons;
const orderOf = (key: string): number => SystemUtils.getSystemCfg(key)?.finger ?? 0;

/** Where the finger points now, the first by the features' order. */
export const pointed = (): Pointed | undefined =>
  (Object.keys(reasons) as Pointed[])
    .sort((a, b) => orderOf(a) - orderOf(b))
    .find((key) => SystemUtils.checkSystemOpen(key)[0] && reasons[key]());
