import { ShowDialog, ShowTips } from "#main/BaseView";
import { SystemUtils } from "#shared/SystemUtils";

/** Where speed-ups are used and bought; a tip while they are not yet open. */
export function openSpeedUp(): void {
  if (SystemUtils.isOpen("auto")) ShowDialog("mainView", "BattleAutoDialog");
  else ShowTips(SystemUtils.whyClosed("auto"));
}
