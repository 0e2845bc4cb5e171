import { ShowDialog, ShowTips } from "#main/BaseView";
import { SystemUtils } from "#shared/SystemUtils";

/** Where speed-ups are used and bought; a tip while they are not yet open. */
export function openSpeedUp(): void {
  const [open, , , , why = ""] = SystemUtils.checkSystemOpen("auto");
  if (open) ShowDialog("mainView", "BattleAutoDialog");
  else ShowTips(why);
}
