/*
 * Finds the day whose `showAd` matches the picture passed in, then shows that day's figure and
 * words.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type prefab from "./BigBannerShowDialog.prefab";
import { showIce } from "./showIce";
import { DAYS, days } from "./weekRules";

/** A poster: who comes with one of the next slices. */
export class BigBannerShowDialog extends BaseDialog<typeof prefab, { img: string }> {
  override oninit(): void {
    // The first match wins; an unknown picture falls back to the last day.
    const day = days.find((day) => tab.wcGift[day]!.showAd === this.inData.img) ?? DAYS;
    showIce(this.ui, day);
    this.ui.words.text = Lang(tab.wcGift[day]!.awardDes ?? "");
  }
}
