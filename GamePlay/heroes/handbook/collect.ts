// What the player sees when stars are written into the handbook.
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { showPowerChange } from "#uikit/rewards";
import { TweenUtils } from "#uikit/TweenUtils";

/** Bottle caps fly from a card into the bottle, over everything on the layer. */
export const flyCaps = (layer: Node, from: Node, bottle: Node, worth: number, count = worth): void =>
  TweenUtils.flyEffect(layer, `tex/ui/heroes/cap${worth}`, bottle.toWorld(), from.toWorld(), count);

/** A new level makes the bar jump; one that brings a present says so first. */
export function celebrateProgress(before: number, bar: Node): void {
  const { level } = getModel("GuidBookModel");
  const { atk, hp } = tab.handbook[level] ?? {};
  if (level > before) jump(bar);
  if (level > before && (atk || hp))
    ShowDialog("heroesView", "HeroBookLevelDialog", { showUp: true }, undefined, () => showPowerChange());
  else showPowerChange();
}
function jump(bar: Node): void {
  stopTweens(bar);
  tween(bar).to(0.15, { scale: 1.08 }, "quadOut").to(0.4, { scale: 1 }, "backOut").start();
}
