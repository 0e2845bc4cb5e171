/*
 * Runs the main appraisal screen. A tap on one or ten goes to Trying, and what came is either
 * passed on at once or first played by the Spotlight over the Shelves, as the player has chosen. A
 * change of the draw, item or user model redraws entries, buttons and counts, while a tick each
 * second rewrites only the wait for the free try. The Spotlight is made in oninit, and onShow
 * relies on it.
 */
import { Setting, tab } from "#content/tab";
import { type AnyView, BaseLayer, ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { fitShow } from "#uikit/fitShow";
import { dialogWd2_2 } from "#uikit/openPopups";
import type { CostButton } from "#uikit/pieces/CostButton";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { adFingerType } from "../../shop/videos/fingers";
import { keptChoice } from "../keptChoice";
import { freeIn, offerDraw } from "../offerDraw";
import type { Batch } from "../prices";
import { showNoVideos } from "../showNoVideos";
import { APPRAISALS } from "./appraisalRules";
import type prefab from "./DrawTreasureDialog.prefab";
import { Shelves } from "./Shelves";
import { Spotlight } from "./Spotlight";
import { Trying } from "./Trying";
import { ticketsMissing } from "./ticketsMissing";
import { treasureOdds } from "./treasureOdds";

/**
 * The model's showRedDotAd asks for the same number; the two have to change together.
 */
const VIDEO = 4;
const PLACE = "drawTreasure";
/** Kept on this device: the player wants to see only what came; and has been told what to do here. */
const skipsShow = keptChoice("DrawTreasureViewJumpAni");
const TOLD = "TreasureSkillGuid308";
const WORDS = 308;
/** What is shown stands below the line about the best. */
const FIT = { drawn: 794, largest: 1.08, free: 158 };
/** How far the floor reaches above the counter. */
const FLOOR = 136;
/** Setting: what ten for diamonds save. */
const SAVING = 24003;

/** The appraisals: shelves race, stop with a bang, and a treasure stands in the light. */
export class DrawTreasureDialog extends BaseLayer<typeof prefab, { parentView?: AnyView }> {
  private readonly model = getModel("DrawTreasureModel");
  /**
   * The choice is read each time this runs, so the toggle counts from the next try on. Whoever
   * changes this must keep both ways: seen is called directly, or handed to the light.
   */
  private readonly trying = new Trying(APPRAISALS, (count, came, seen) =>
    skipsShow.get() ? seen() : this.light.play(count, came, seen),
  );
  private light!: Spotlight;

  override getTopNodeData(): TopNodeData {
    // The ticket is the one that a single try costs. How many are missing is asked at the tap, not
    // when this record is made.
    const [ticket] = tab.treasureConfig[APPRAISALS]!.price1;
    return {
      showNode: [
        diamonds,
        { type: 3, id: ticket, callBack: () => dialogWd2_2({ id: ticket, initNum: ticketsMissing(ticket) }) },
      ],
    };
  }

  override oninit(): void {
    const { ui, model } = this;
    const { showT } = model.odds(APPRAISALS);
    // showT holds groups of treasures: all of them, flattened, fill the shelves, but only the
    // first group rests in the light.
    this.light = new Spotlight(this, ui, new Shelves(ui.shelves, showT.flat()));
    this.light.rest(showT[0]!);
    ui.bid.text = Lang("APPRAISAL_BID_1");
    ui.one.onTap(() => this.try(1));
    ui.ten.onTap(() => this.try(10));
    ui.odds.onTap(() => ShowDialog("drawCardView", "DrawShowPercentDialog", treasureOdds(APPRAISALS)));
    ui.hall.onTap(() => ShowView("drawCardView", "DrawTreasureCollectView"));
    ui.gifts.onTap(() => ShowDialog("drawCardView", "DrawTreasureRewardDialog"));
    ui.video.onTap(() => getModel("AdvertiseModel").watch(VIDEO, PLACE));
    ui.skip.checked = skipsShow.get();
    // The toggle is set before its handler, so that showing the kept choice is not taken for a new
    // one.
    ui.skip.onChange(skipsShow.set);
    this.tellOnce();
    this.inData?.parentView?.refreshTopNode(undefined, this.getTopNodeData());
    this.resize();
    this.keepDrawn(() => this.refresh(), "DrawTreasureModel", "ItemModel", "UserModel");
    this.delayCall(1000, () => this.tick());
    getModel("AdvertiseModel").showADGuide(ui.video.node, adFingerType.DrawTreasure);
  }
  /** Where the screen is low only the light with its treasure shrinks. */
  override resize(): void {
    const { show, stage, back, veil, light, floor, roof, counter } = this.ui;
    const { above, below } = fitShow(this.node, stage.node, show.node, FIT);
    // With a counter 300 high the ground is 436. The floor covers that and runs on by below under
    // the edge, while the shelves end at 426, 10 behind the floor's upper edge, so that no gap
    // opens. The negative tops carry the other layers up by above.
    const ground = counter.node.h + FLOOR;
    roof.node.replace({ top: -above });
    back.node.replace({ top: -above, bottom: ground - 10 });
    veil.node.replace({ top: -above });
    light.node.replace({ top: -above });
    floor.node.replace({ bottom: -below, h: below + ground });
  }
  /** Its tab was chosen again. */
  override onShow(): void {
    this.resize();
    // The odds are asked again because they depend on the tries made, which may have grown since
    // the tab was last open.
    this.light.rest(this.model.odds(APPRAISALS).showT[0]!);
  }
  private tellOnce(): void {
    if (getLoaclDataWithUId(TOLD)) return;
    // Marked before the hint appears, so that leaving the screen early does not bring it back next
    // time.
    setLoaclDataWithUId(TOLD, "true");
    const { hint, hintText } = this.ui;
    const { cn, time1 = 0 } = tab.talk[WORDS]!;
    hintText.text = Lang(cn);
    hint.visible = true;
    // time1 is in seconds and the delay in milliseconds: 5 becomes 5000.
    this.delayCall(1000 * time1, () => (hint.visible = false), 1, TOLD);
  }

  private try(count: Batch): void {
    // A try puts the hint away early; the delayed call that may still wait then only hides it once
    // more.
    this.ui.hint.visible = false;
    this.trying.try(count);
  }

  private refresh(): void {
    const { ui, model } = this;
    // The counts are missing while there is no record of the pool, hence the zeros.
    const { one = 0, ten = 0, dTimes = 0 } = model.getDataById(APPRAISALS);
    const { desT, cost } = tab.treasureConfig[APPRAISALS]!;
    ui.sure.text = format(Lang(desT), model.untilSure(APPRAISALS));
    ui.odds.show({ name: I18N("概率"), icon: "tex/ui/icon/search", disc: "blue" });
    ui.hall.show({ name: I18N("展馆"), icon: "tex/ui/icon/camera", disc: "purple", red: model.showCollectRed() });
    ui.gifts.show({ name: I18N("奖励"), icon: "tex/ui/icon/gift", disc: "red", red: model.showRedDotReward() });
    ui.video.visible = getModel("AdvertiseModel").isOffered(VIDEO);
    showNoVideos(ui.noVideos, VIDEO);
    const videos = `${I18N("免费")} ${getModel("AdvertiseModel").getAdLeft(VIDEO)}`;
    ui.video.show({ name: videos, icon: "tex/ui/appraisal/video", disc: "gold", red: model.showRedDotAd() });
    ui.skipping.visible = SystemUtils.isOpen("treasureDrawJump");
    // showButton draws the button and also answers whether diamonds would pay. If they would, the
    // line of that button changes from its own count, such as 3/20 for one = 3 and cost[0] = 20,
    // to the day's diamond tries, a count that both buttons share.
    const second = this.showButton(ui.one, 1);
    ui.was.visible = this.showButton(ui.ten, 10);
    const today = (done: number, most: number) => format(I18N("今日 {0}/{1}"), done, most);
    const diamonds = format(I18N("今日钻石 {0}/{1}"), dTimes, model.diamondTries);
    ui.ones.text = second ? diamonds : today(one, cost[0]);
    ui.tens.text = ui.was.visible ? diamonds : today(ten, cost[1]);
    // The first value of the setting is the percentage and the third the old price; the second is
    // passed over.
    const [percent, , price] = Setting[SAVING];
    ui.saving.show(ui.was.visible ? `-${percent}%` : "");
    ui.wasPrice.text = price;
    this.trying.rewards.refresh();
    this.tick();
  }
  /** true: diamonds would pay. */
  private showButton(button: CostButton, count: Batch): boolean {
    const cost = this.trying.costOf(count);
    // One is marked only when it is free, ten only when the tickets suffice; being able to pay
    // with diamonds marks neither.
    const red = count === 1 ? !cost : this.model.showRedDot2();
    button.show({ ...offerDraw(I18N(count === 1 ? "鉴宝一次" : "鉴宝十次"), cost), red });
    return !!cost?.second;
  }
  private tick(): void {
    this.ui.free.text = this.model.isFree(APPRAISALS) ? "" : freeIn();
  }
}
