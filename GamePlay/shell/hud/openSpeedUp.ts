import { ShowDialog } from "#main/BaseView";
import { SystemUtils } from "#shared/SystemUtils";

/** Where speed-ups are used and bought; a tip while they are not yet open. */
export function openSpeedUp(): void {
  if (SystemUtils.mayOpen("auto")) ShowDialog("mainView", "BattleAutoDialog");
}
