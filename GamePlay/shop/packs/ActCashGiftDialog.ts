/*
 * Shows the packs of one run, whose openId and actId come with inData. On opening it notes which
 * packs are new, then keeps them and the visit on the device. From then on refresh draws the free
 * gift and the list again when one of the named models changes. Order and status are asked of the
 * model at each drawing, so the page holds no counts.
 */
import { tab } from "#content/tab";
import { BaseLayer, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { ActLayerInitData } from "../../activities/pages";
import { countDown } from "../../activities/room";
import { diamonds, gold } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import type prefab from "./ActCashGiftDialog.prefab";
import { celebrate } from "./packDeals";
import { inOrder, isFreeGift } from "./packRules";
import { showFree } from "./showFree";
import { showLunchBox } from "./showLunchBox";

/** Lunch packs: the free one on the counter, all others below it. */
export class ActCashGiftDialog extends BaseLayer<typeof prefab, ActLayerInitData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("ActivityCashGiftModel");
  /** Packs that the player sees here for the first time. */
  private news: number[] = [];

  override getTopNodeData(): TopNodeData {
    return { showNode: [gold, diamonds] };
  }

  override oninit(): void {
    const { ui, inData, model } = this;
    const { openId, actId } = inData;
    const { title, artTitle = title } = tab.activity[actId]!;
    ui.title.text = I18N(artTitle);
    countDown(this, inData, ui.time);
    const packs = this.packs();
    // Must be taken before keepSeen, after which isNewPack is false for these packs; the field
    // keeps their marks through later redraws. It follows the order of the page: when the last new
    // pack is at index 7, the list scrolls to 5.
    this.news = packs.filter((pack) => model.isNewPack(pack));
    model.keepSeen(this.news);
    model.setLoaclCashData(openId);
    this.registerListenerInView("RechargeModel", this, (grant) => celebrate(openId, grant));
    this.keepDrawn(() => this.refresh(), "ActivityCashGiftModel", "UserModel", "BattleModel");
    // Whoever was here before sees at once what has come since.
    if (this.news.length < packs.length) ui.packs.scrollTo(Math.max(packs.indexOf(this.news.at(-1)!) - 2, 0));
  }
  /**
   * Free gifts are left out, since refresh hands them to showFree.
   */
  private packs(): number[] {
    const { openId } = this.inData;
    const shown = this.model.getShownPacks(openId).filter((pack) => !isFreeGift(tab.cashGift[pack]!));
    return inOrder(shown, (pack) => this.model.getShowStatusByOpenIdAndCashId(openId, pack));
  }
  private refresh(): void {
    const { ui, model, inData } = this;
    const { openId } = inData;
    showFree(ui, openId, model.getShownPacks(openId));
    ui.packs.show(this.packs(), (cell, pack) => {
      showLunchBox(cell, openId, pack);
      cell.isNew.show(this.news.includes(pack) && "new");
    });
  }
}
