// Every touch leaves a little splash, wherever it lands.
import { EffectSFAnimation } from "#engine/animation";
import type { Touch } from "#engine/input";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { getLoaclDataWithUId } from "../playerStorage";
import { checkSavePowerShow } from "./savePower";

const SETTING = "GAME_SET_CLICK_EFFECT";

export function onTouch({ x, y }: Touch): void {
  const views = ViewManager.Instance();
  if (views.showClickEffectIndex) {
    const splash = EffectSFAnimation.Create("click");
    splash.setPositionXY(x, y);
    splash.angle = Math.random() * 360;
    views.layers.ClickLayer.add(splash);
    views.SetShowClickEffect(getLoaclDataWithUId(SETTING) ?? 1);
  }
  if (getModel("UserModel").getUserId() !== null) checkSavePowerShow();
}
