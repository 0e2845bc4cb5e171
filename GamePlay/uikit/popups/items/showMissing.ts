import { AudioManager } from "#main/AudioManager";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { itemName } from "../../itemName";
import { itemWays } from "./itemWays";

/** The player lacks something: says where more of it is found, or at least that it is missing. */
export function showMissing(id: number): void {
  AudioManager.playSound("sound/refuse");
  if (itemWays(id).length) ShowDialog("common", "ItemDetailDialog", { id });
  else ShowTips(format(I18N("{0}不足"), itemName(id)));
}
