import { TaskCond } from "#content/tables/taskContent";
import { getModel } from "#main/ModelManager";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import { guide } from "../../later/guide";
import { SystemUtils } from "../SystemUtils";

/** Kept on this device: the player has found the button for automatic battles. */
export const AUTO_KNOWN = "BattleDouble";

/** What a finger can point out, and when: the street is where the task of the moment wants taps. */
const reasons = {
  taskLine: () => !guide.isGuiding() && getModel("TaskModel").getMainRed(),
  street: () => !guide.isGuiding() && getModel("TaskModel").getMainCfg()?.cd[0]?.[0] === TaskCond.Tap,
  double: () => !getLoaclDataWithUId(AUTO_KNOWN),
};
export type Pointed = keyof typeof reasons;
const featureOf = (key: Pointed) => (key === "street" ? "taskLine" : key);
const orderOf = (key: Pointed): number => SystemUtils.getSystemCfg(featureOf(key))?.finger ?? 0;

/** Where the finger points now, the first by the features' order. */
export const pointed = (): Pointed | undefined =>
  (Object.keys(reasons) as Pointed[])
    .sort((a, b) => orderOf(a) - orderOf(b))
    .find((key) => SystemUtils.checkSystemOpen(featureOf(key))[0] && reasons[key]());
