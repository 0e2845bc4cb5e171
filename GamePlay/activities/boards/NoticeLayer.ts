/*
 * Fills what notice pages share: banner, title and time left. Subclasses call `super.oninit()`
 * first and then `tell` with their own words and gifts.
 */
import { tab } from "#content/tab";
import type { Activity } from "#content/tables/activities/activity";
import { BaseLayer } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import type { Price } from "#shared/itemRules";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import type { Notice } from "./notice";

/** Tells of an event that has little to do. */
export abstract class NoticeLayer extends BaseLayer<Notice, ActLayerInitData> {
  protected get row(): Activity {
    return tab.activity[this.inData.actId]!;
  }

  override oninit(): void {
    // `artTitle` wins where the row has one; otherwise the plain title is shown.
    const { title, artTitle = title, banner = "" } = this.row;
    this.ui.banner.pic = banner;
    this.ui.title.text = I18N(artTitle);
    countDown(this, this.inData, this.ui.time);
    // Hides the three lines and empties the strip, so a page that adds nothing shows no blanks.
    this.tell({});
  }
  /** What is not said takes no room. */
  protected tell({ head = "", about = "", joke = "", gifts = [] as readonly Price[] }): void {
    // Each call sets everything anew: a second one with only `head` takes `about`, `joke` and the
    // gifts away again.
    const { ui } = this;
    for (const [line, text] of [
      [ui.head, head],
      [ui.about, about],
      [ui.joke, joke],
    ] as const) {
      line.text = Lang(text);
      line.visible = !!text;
    }
    ui.gifts.show(gifts);
  }
}
