// Every touch leaves a little splash, wherever it lands.
import { EffectSFAnimation } from "#engine/animation";
import type { Touch } from "#engine/input";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { getLoaclDataWithUId } from "../playerStorage";
import { checkSavePowerShow } from "./savePower";

const SETTING = "GAME_SET_CLICK_EFFECT";

/** Models are made once the game's repairs are there: not by a tap at the door. */
const isIn = (): boolean => ModelManager.hasModel("UserModel") && getModel("UserModel").getUserId() !== null;

export function onTouch({ x, y }: Touch): void {
  const views = ViewManager.Instance();
  if (views.showClickEffectIndex) {
    const splash = EffectSFAnimation.Create("click");
    splash.setPositionXY(x, y);
    splash.angle = Math.random() * 360;
    views.layers.ClickLayer.add(splash);
    if (isIn()) views.SetShowClickEffect(getLoaclDataWithUId(SETTING) ?? 1);
  }
  if (isIn()) checkSavePowerShow();
}
