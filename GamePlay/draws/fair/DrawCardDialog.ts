/*
 * Runs the job fair's screen with its normal and camp tabs, and leaves the hiring itself to
 * Hiring. The flag atCamp decides which pool, video and tickets apply, so switching tabs goes
 * through choose, which sets it, renews the top bar and then repaints. Changes in the watched
 * models repaint through refresh as well, which ends with tick for the time texts. The level last
 * seen is kept so that a rise can be announced.
 */
import { Setting, tab } from "#content/tab";
import { tween } from "#engine/tween";
import { type AnyView, BaseLayer, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { fitShow } from "#uikit/fitShow";
import { dialogWd2_5 } from "#uikit/openPopups";
import type { CostButton } from "#uikit/pieces/CostButton";
import { nameButton } from "../../guide/buttons";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { adFingerType } from "../../shop/videos/fingers";
import { offerDraw } from "../offerDraw";
import type { Batch } from "../prices";
import { showNoVideos } from "../showNoVideos";
import type prefab from "./DrawCardDialog.prefab";
import { FairCard } from "./FairCard";
import { OPEN_FAIR } from "./fairRules";
import { Hiring, skipsShow } from "./Hiring";

/** Setting: the tabs show once a fair has seen so many hires. */
const TABS = 5;
/** Where a jump leads to the camps. */
const CAMPS = 2;
const PLACE = "drawTreasure";
const FIT = { drawn: 620, largest: 1.12 };
/** How far the floor reaches above the counter. */
const FLOOR = 60;

/** The job fair: heroes are hired by the card. */
export class DrawCardDialog extends BaseLayer<typeof prefab, { parentView?: AnyView; thrIdx?: number }> {
  private readonly model = getModel("DrawModel");
  /**
   * Gets functions rather than values, so it can ask for the pool of the tab that is open at that
   * moment.
   */
  private readonly hiring = new Hiring(
    this,
    () => this.pool,
    () => this.tellLevel(),
  );
  private card!: FairCard;
  private atCamp = false;
  /** Of the open fair, when it was last looked at. */
  private oldLevel = this.model.getNormalDrawLevel();

  private get pool(): number {
    return this.atCamp ? this.model.getGropDrawId()[0] : OPEN_FAIR;
  }
  /**
   * Each fair has its own number for videos, so the offer, the count left and the red mark change
   * with the tab.
   */
  private get video(): 2 | 3 {
    return this.atCamp ? 3 : 2;
  }

  override getTopNodeData(): TopNodeData {
    // The first entry of price1 is the ticket's item id. Only the normal fair's ticket carries a
    // callback to buy more.
    const [ticket] = tab.cardConfig[this.pool]!.price1;
    const buy = () => dialogWd2_5({ itemId: ticket });
    const tickets = this.atCamp
      ? ({ type: 1, id: ticket } as const)
      : ({ type: 3, id: ticket, callBack: buy } as const);
    return { showNode: [diamonds, tickets], showStage: true };
  }

  override oninit(): void {
    const { ui } = this;
    // The card and the tab handlers must be set before begin below, which chooses a tab and so may
    // lead to choose and refresh.
    this.card = new FairCard(ui);
    // The first tab is open to everyone. The second asks campsAreOpen, which also tells the player
    // why it refuses.
    ui.fairs.allowed = (i) => !i || this.campsAreOpen();
    ui.fairs.changed = (i) => this.choose(i === 1);
    ui.one.onTap(() => this.hiring.hire(1));
    ui.ten.onTap(() => this.hiring.hire(10));
    nameButton(this, "hire", () => ui.one.node);
    ui.odds.onTap(() => this.showOdds());
    ui.change.onTap(() => ShowDialog("drawCardView", "DrawChooseDrawIdDialog"));
    ui.video.onTap(() => getModel("AdvertiseModel").watch(this.video, PLACE));
    ui.teams.onTap(() => ShowDialog("battleRecom", "BattleRecomDialog"));
    ui.skip.checked = skipsShow.get();
    ui.skip.onChange(skipsShow.set);
    // Up 10 and down 10 cancel out, so the endless loop does not drift.
    tween(ui.waiting.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(1.2, { y: 10 }, "sineInOut").by(1.2, { y: -10 }, "sineInOut"))
      .start();
    this.resize();
    this.begin(this.inData?.thrIdx);
    this.keepDrawn(() => this.refresh(), "DrawModel", "ItemModel", "UserModel", "HeroesModel");
    this.delayCall(1000, () => this.tick());
    getModel("AdvertiseModel").showADGuide(ui.video.node, adFingerType.DrawCard);
  }
  /** The show shrinks where the screen is low; all else keeps its size. */
  override resize(): void {
    const { acting, light, stage, sky, floor, counter } = this.ui;
    const { scale, above, below } = fitShow(this.node, stage.node, acting.node, FIT);
    fitShow(this.node, stage.node, light.node, FIT);
    // The sky ends where the floor starts, at this height. With a counter of 362 and a scale of
    // 0.8 it is 362 + 60 × 0.8 = 410. The floor also reaches down by below, hence its greater
    // height.
    const ground = counter.node.h + FLOOR * scale;
    sky.node.replace({ top: -above, bottom: ground });
    floor.node.replace({ bottom: -below, h: below + ground });
  }
  /** Its tab was chosen again, perhaps for a certain fair. */
  override onShow(place = 0): void {
    this.resize();
    this.begin(place);
  }
  override onTop(): void {
    this.tellLevel();
  }
  /** Whoever can hire ten of a camp is led there. */
  private begin(place = 0): void {
    // A given place decides alone: 2 leads to the camps if they are open, any other number but 0
    // to the normal fair. Only without one does it matter whether ten hires are possible.
    const wanted = place ? place === CAMPS && this.campsAreOpen() : this.model.hasTen(this.model.getGropDrawId()[0]);
    this.ui.fairs.choose(wanted ? 1 : 0);
  }
  /**
   * Not a silent question: each refusal shows a tip with the number still missing. Code that
   * merely paints should ask untilCamps, as showTabs does.
   */
  private campsAreOpen(): boolean {
    const missing = this.model.untilCamps();
    if (missing) ShowTips(format(Lang("CARDDRAW_HIGHLEVEL_OPENTIPS"), missing));
    return !missing;
  }
  private choose(camp: boolean): void {
    // Must come first, because the top bar's tickets and the repaint both read the pool through
    // it.
    this.atCamp = camp;
    this.inData?.parentView?.refreshTopNode(undefined, this.getTopNodeData());
    this.refresh();
  }

  private refresh(): void {
    const { ui, model, pool, atCamp } = this;
    this.card.show(pool);
    this.showTabs();
    this.showButton(ui.one, 1);
    this.showButton(ui.ten, 10);
    ui.sure.text = format(Lang(tab.cardConfig[pool]!.desT), model.untilSure(pool));
    ui.skipping.visible = SystemUtils.isOpen("cardDrawJump");
    ui.teamsRed.show(getModel("HeroesModel").getFormationRed());
    ui.today.visible = ui.change.visible = atCamp;
    // The camp's emblem and name are written on the normal tab too, where they stay hidden, so
    // they are ready when the tab changes.
    const [, order] = model.getGropDrawId();
    ui.emblem.pic = `tex/ui/icon/${tab.camp[order]!.icon}`;
    ui.camp.text = I18N(tab.camp[order]!.name);
    ui.video.visible = getModel("AdvertiseModel").isOffered(this.video);
    showNoVideos(ui.noVideos, this.video);
    ui.video.text = `${I18N("看视频招聘")} ${getModel("AdvertiseModel").getAdLeft(this.video)}`;
    ui.video.red = getModel("AdvertiseModel").isFree(this.video);
    this.hiring.rewards.refresh();
    this.tick();
  }
  private showTabs(): void {
    const { ui, model } = this;
    // Names the pool whose hires are counted and how many are needed. If least were 5, four hires
    // would still show the welcome text and the fifth the tabs.
    const [, pool, least] = Setting[TABS];
    const missing = model.untilCamps();
    ui.fairs.visible = model.getDrawCardNumById(pool) >= least;
    ui.welcome.visible = !ui.fairs.visible;
    ui.fairs.lock(1, missing > 0);
    ui.fairs.rename(1, missing ? format(Lang("CARDDRAW_CAMPS_IN"), missing) : I18N("阵营招聘"));
    // Red marks stay off during a guide. The camp tab's mark depends on ten hires alone, the
    // normal one also on a free hire.
    const quiet = getModel("GuideModel").isGuiding();
    ui.fairs.red(0, !quiet && (model.isFree(OPEN_FAIR) || model.hasTen(OPEN_FAIR)));
    ui.fairs.red(1, !quiet && model.hasTen(model.getGropDrawId()[0]));
  }
  private showButton(button: CostButton, count: Batch): void {
    const cost = this.hiring.costOf(count);
    const quiet = getModel("GuideModel").isGuiding();
    // Later fields win: a single hire that costs something turns to the second colour, while a
    // free one keeps what offerDraw chose. The single button is marked red when free, the other
    // when ten are affordable.
    button.show({
      ...offerDraw(I18N(count === 1 ? "招聘一次" : "招聘十次"), cost),
      ...(cost && count === 1 && { color: "second" }),
      red: !quiet && (count === 1 ? !cost : this.model.hasTen(this.pool)),
    });
  }
  private tick(): void {
    const { ui, pool } = this;
    const left = DateTool.timeTo(DateTool.getTime24());
    ui.left.text = left;
    const { freeON, reTC = 0 } = tab.cardConfig[pool]!;
    // Matters only for a fair without free hires. With a reTC of 30, the early text shows up to 29
    // camp hires and is gone at 30; without reTC it never shows.
    const early = this.model.campHires < reTC ? Lang("CARDDRAW_EARLY") : "";
    ui.free.text = !freeON ? early : this.model.isFree(pool) ? I18N("免费招聘") : format(I18N("{0}后免费"), left);
  }

  private showOdds(): void {
    ShowDialog("drawCardView", "DrawShowPercentArrowDialog", { camp: this.atCamp ? this.pool : undefined });
  }
  private tellLevel(): void {
    // The new level is stored before the dialog opens, so asking again announces nothing twice. A
    // rise from 3 to 5 opens one dialog, with 3 as the old level.
    const { oldLevel } = this;
    this.oldLevel = this.model.getNormalDrawLevel();
    if (oldLevel < this.oldLevel) ShowDialog("drawCardView", "DrawCardNodeShowUP", { oldLevel });
  }
}
