/*
 * Runs the screen on which the plain wheel is spun with the first button and the golden one with
 * the second. A tap goes to Spinning, which asks the server and hands the result back to the Wheel
 * made in oninit. Changes in the watched models lead to refresh, which redraws buttons, entries
 * and track from the models, so no counts are kept here. Presents and gifts are claimed directly
 * from this view, without Spinning.
 */
import { type AnyView, BaseLayer, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { itemPicture } from "#uikit/icons/itemLook";
import { dialogWd2_5 } from "#uikit/openPopups";
import type { CostButton } from "#uikit/pieces/CostButton";
import { showPrize } from "#uikit/showPrize";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { adFingerType } from "../../shop/videos/fingers";
import { freeIn, offerDraw } from "../offerDraw";
import { showNoVideos } from "../showNoVideos";
import type prefab from "./DrawBookView.prefab";
import { Spinning } from "./Spinning";
import { GOLDEN, gifts, PLAIN, presentsDue, wheel } from "./spinRules";
import { Wheel } from "./Wheel";
import { wheelOdds } from "./wheelOdds";

/**
 * The same video is asked for as a bare 1 in DrawBookModel.showRedDotAd; both must change
 * together.
 */
const VIDEO = 1;
const PLACE = "drawBook";
/** The wheel stands below the entries. */
const FIT = { drawn: 794, largest: 1.08, free: 110 };
/**
 * How far the floor rises above the counter.
 */
const FLOOR = 120;

/** The lot where vehicles are won. */
export class DrawBookView extends BaseLayer<typeof prefab, { parentView?: AnyView }> {
  private readonly model = getModel("DrawBookModel");
  /**
   * The wheel is looked up when a result arrives, not now: this field is set up before oninit has
   * made it.
   */
  private readonly spinning = new Spinning((...won) => this.wheel.spin(...won));
  private wheel!: Wheel;

  /**
   * The first entry of price1 is the ticket's item, so the top bar shows the tickets that the two
   * wheels really take.
   */
  override getTopNodeData(): TopNodeData {
    const [[plain], [golden]] = [wheel(PLAIN).price1, wheel(GOLDEN).price1];
    return {
      showNode: [
        diamonds,
        { type: 3, id: plain, callBack: () => dialogWd2_5({ itemId: plain }) },
        { type: 1, id: golden },
      ],
    };
  }

  override oninit(): void {
    const { ui } = this;
    this.wheel = new Wheel(this, ui);
    this.wheel.show(PLAIN);
    ui.about.text = format(Lang("WEAPONYCARD_TIPS_5"), wheel(PLAIN).timesR![0]);
    ui.one.onTap(() => this.spinning.spin(PLAIN));
    ui.ten.onTap(() => this.spinning.spin(GOLDEN));
    ui.odds.onTap(() => ShowDialog("drawCardView", "DrawShowPercentDialog", wheelOdds()));
    ui.present.onTap(() => this.takePresents());
    ui.video.onTap(() => getModel("AdvertiseModel").watch(VIDEO, PLACE));
    this.inData?.parentView?.refreshTopNode(undefined, this.getTopNodeData());
    this.resize();
    this.keepDrawn(() => this.refresh(), "DrawBookModel", "ItemModel", "UserModel");
    this.delayCall(1000, () => this.tick());
    getModel("AdvertiseModel").showADGuide(ui.video.node, adFingerType.DrawBook);
  }
  /** Where the screen is low the wheel shrinks, and gifts stand closer. */
  override resize(): void {
    const { show, stage, sky, floor, roof, counter } = this.ui;
    const { above, below } = fitShow(this.node, stage.node, show.node, FIT);
    // Sky and floor meet at this height. The floor starts at -below and is below + ground high, so
    // its upper edge stays at ground: with ground 320 and below 30 it runs from -30 to 320.
    const ground = counter.node.h + FLOOR;
    roof.node.replace({ top: -above });
    sky.node.replace({ top: -above, bottom: ground });
    floor.node.replace({ bottom: -below, h: below + ground });
    // The track's height depends on the stage, so filling and gifts need new places.
    this.showTrack();
  }
  override onShow(): void {
    this.resize();
  }

  private refresh(): void {
    const { ui, model } = this;
    const { item, due, text } = this.present();
    ui.odds.show({ name: I18N("概率"), icon: "tex/ui/icon/search", disc: "blue" });
    ui.present.show({ name: text, icon: itemPicture(item), disc: "gold", red: due });
    ui.video.visible = getModel("AdvertiseModel").isOffered(VIDEO);
    showNoVideos(ui.noVideos, VIDEO);
    const videos = `${I18N("免费")} ${getModel("AdvertiseModel").getAdLeft(VIDEO)}`;
    ui.video.show({ name: videos, icon: "tex/ui/appraisal/video", disc: "red", red: model.showRedDotAd() });
    this.showButton(ui.one, PLAIN, "WEAPONYCARD_TIPS_3");
    this.showButton(ui.ten, GOLDEN, "WEAPONYCARD_TIPS_4");
    ui.tens.text = format(I18N("今日 {0}/{1}"), model.getDayCountById(GOLDEN), wheel(GOLDEN).limit);
    this.showTrack();
    this.spinning.rewards.refresh();
    this.tick();
  }
  /**
   * Without a cost the spin is free and the text says 1, even if the tickets would do for ten. The
   * red dot marks a free spin or an affordable ten.
   */
  private showButton(button: CostButton, pool: number, text: string): void {
    const cost = this.spinning.costOf(pool);
    const offer = offerDraw(format(Lang(text), cost ? this.spinning.batchOf(pool) : 1), cost);
    // False for the golden wheel and undefined for a free spin; spreading either adds nothing, so
    // the colour from offerDraw stays.
    const plain = cost && pool === PLAIN;
    button.show({ ...offer, ...(plain && { color: "second" }), red: !cost || this.model.hasTen(pool) });
  }
  private tick(): void {
    const { model, ui } = this;
    ui.ones.text = format(I18N("今日 {0}/{1}"), model.getDayCountById(PLAIN), wheel(PLAIN).limit);
    ui.free.text = model.isFree(PLAIN) ? "" : freeIn();
  }

  // ---- what spins bring besides
  private present(): { item: number; due: boolean; text: string } {
    // One present takes so many spins: with 3 counted and 10 needed the entry reads 3/10.
    const [every, item] = wheel(PLAIN).timesR!;
    return { item, due: presentsDue(this.model.getDataById(PLAIN)) > 0, text: `${this.model.getExgTime()}/${every}` };
  }
  private takePresents(): void {
    // Due is worked out afresh at the tap; when nothing is due, a tip appears and no request goes
    // out.
    if (this.present().due) claim("DrawServer", "BookExg", { id: PLAIN, takenIds: [1] });
    else ShowTips(I18N("兑换数量不足"));
  }
  /**
   * Draws progress and gifts on one scale, where the last gift's spins are the full height. On a
   * track of 400 with 120 spins for the last gift, 30 spins fill 100, and a gift for 60 stands at
   * 200 - 30 = 170. At least one gift must exist, as the scale is taken from the last.
   */
  private showTrack(): void {
    const { ui, model } = this;
    const record = model.getDrawData2();
    const all = gifts(record);
    const { exgTimes = 0 } = record;
    const last = all.at(-1)!.spins;
    const { h } = ui.track.node;
    ui.spins.text = `${exgTimes}/${last}`;
    ui.filled.visible = exgTimes > 0;
    // Capped at the full track once the spins pass the last gift, and never lower than the 26
    // units of the bar's width.
    ui.filled.node.replace({ h: Math.max(h * Math.min(exgTimes / last, 1), 26) });
    ui.gifts.show(all, ({ gift, thing, need }, { id, item, count, spins, state }) => {
      gift.node.replace({ y: (h * spins) / last - 30 });
      need.text = spins;
      // Handed on just for a gift that is ready; a taken one is marked as received, and others get
      // no claim.
      const take = () => claim("DrawServer", "BookExg", { id: GOLDEN, takenIds: [id] });
      const prize = { itemId: item, count, isGetSp: state === "taken" };
      showPrize(thing, prize, state === "ready" ? take : undefined, "chosen");
    });
  }
}
