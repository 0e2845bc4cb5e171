/*
 * Runs the main screen of the event: it fixes event, activity and theme when it is created, builds
 * the helpers for steamer, score boxes, invitations and news, and wires the buttons to them. Model
 * changes lead to refresh, which redraws boxes, prices and tasks or closes the view when the event
 * is gone. A timer keeps the countdown going in between. The first visit for an activity starts
 * with the star's arrival.
 */
import { tab } from "#content/tab";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { fitShow } from "#uikit/fitShow";
import type { CostButton } from "#uikit/pieces/CostButton";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { showRoleUseBattle } from "#uikit/trialBattle";
import { canClaim } from "../../activities/tasks/listTasks";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { offerDraw } from "../offerDraw";
import type { Batch } from "../prices";
import { starOf } from "./eventRules";
import { eventTasks } from "./eventTasks";
import { Inviting } from "./Inviting";
import type prefab from "./LimitTimeDrawView.prefab";
import { News } from "./News";
import { oddsText } from "./oddsText";
import { ScoreBoxes } from "./ScoreBoxes";
import { Steamer } from "./Steamer";

/** Kept on this device, by activity: the player saw how the star came. */
const CAME = "LimitTimeDrawView_enterEff_";
const DAYS = 5;
/** The show was drawn for this height; its floor begins so far above its foot. */
const FIT = { drawn: 954, largest: 1.06 };
const FLOOR = 204;

/** A star is in town: draws, boxes for points, and ways to get to know them. */
export class LimitTimeDrawView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";
  private readonly model = getModel("LimitTimeDrawModel");
  /**
   * These three initialisers build on one another and must stay in this order: the event gives the
   * activity, and the activity gives the theme. They stay fixed while the view lives, even if the
   * model later puts another event first.
   */
  private readonly openId = this.model.getOpenId() ?? 0;
  private readonly actId = this.model.getActId(this.openId);
  private readonly themeId = tab.ssrMain[this.actId]?.themeId[0] ?? 1;
  private boxes!: ScoreBoxes;
  private inviting!: Inviting;

  override getTopNodeData(): TopNodeData {
    const { cost } = tab.ssrMain[this.actId]!;
    // The callback looks up inviting at the tap, so this list can be built before oninit has
    // created it.
    return {
      showNode: [diamonds, { type: 3, id: cost, callBack: () => this.inviting.buy() }],
    };
  }

  override oninit(): void {
    const { ui, openId, actId, themeId } = this;
    const event = { openId, actId, themeId };
    const { skillShow } = tab.ssrTheme[themeId]!;
    const { saleId = [] } = tab.ssrMain[actId]!;
    // One steamer serves both the draws and the welcome, so it is made before the code that is
    // handed it.
    const steamer = new Steamer(this, ui);
    this.boxes = new ScoreBoxes(ui, openId, themeId);
    this.inviting = new Inviting(this, event, steamer);
    new News(this, ui);
    ui.close.onTap(() => this.close());
    ui.rules.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: oddsText(themeId) }),
    );
    ui.tricks.onTap(() => showRoleUseBattle(skillShow));
    ui.tasks.onTap(() => ShowDialog("activity", "LimitTimeDrawTaskDialog", event));
    ui.trials.onTap(() => ShowView("drawShow", "DrawShowView", { acId: themeId, openId }));
    ui.offers.onTap(() => SystemUtils.jumpActivity(saleId));
    ui.offers.visible = SystemUtils.checkActivityOpen(saleId);
    ui.one.onTap(() => this.inviting.invite(1));
    ui.ten.onTap(() => this.inviting.invite(10));
    this.dress();
    this.resize();
    // refresh uses boxes and inviting, so both must exist before it is tied to the models.
    this.keepDrawn(() => this.refresh(), "LimitTimeDrawModel", "ItemModel", "ActivityModel");
    this.delayCall(1000, () => this.tick());
    if (!getLoaclDataWithUId(CAME + actId)) this.welcome(steamer);
  }
  /** The star's own stage. */
  private dress(): void {
    // The theme is fixed for this view, so its pictures are set once and not in refresh. The
    // curtains share one picture, which the layout mirrors on the right.
    const { ui, themeId } = this;
    const { image_character: stage, sky } = tab.ssrTheme[themeId]!;
    ui.sky.tint = sky;
    ui.star.pic = `tex/guest/${stage}/star`;
    ui.figure.pic = `tex/guest/${stage}/figure`;
    ui.left.pic = ui.right.pic = `tex/guest/${stage}/curtain`;
    ui.title.text = Lang(tab.heroBase[starOf(themeId)]!.name);
    ui.tricks.show({ name: I18N("技能预览"), icon: "tex/guest/tricks", disc: "blue" });
    ui.trials.show({ name: I18N("演示"), icon: "tex/guest/demo", disc: "purple" });
    ui.offers.show({ name: I18N("每日特惠"), icon: "tex/ui/icon/shop", disc: "red" });
  }
  /** Once for every star: first only the steamer is there. */
  private welcome(steamer: Steamer): void {
    // Marked before the show starts, so leaving halfway does not bring it back next time.
    setLoaclDataWithUId(CAME + this.actId, true);
    const { content } = this.ui;
    // Entries and buttons stay hidden until the steamer reports back: 0.9 s of shaking, 0.4 s of
    // opening and 0.5 s of looking make 1.8 s.
    content.visible = false;
    steamer.enter(() => {
      content.visible = true;
    });
  }
  /** The show shrinks where the screen is low; panel and buttons keep their size. */
  override resize(): void {
    const { show, back, stage, floor } = this.ui;
    const { scale } = fitShow(this.node, stage.node, show.node, FIT);
    // The back lies outside the stage, so it takes the scale of the show by hand; otherwise star
    // and lamps would drift away from the steamer.
    back.node.scale = scale;
    // The stage's lower edge, measured from the middle of this view with y pointing up.
    const foot = stage.node.toWorld(0, -stage.node.h / 2).y - this.node.toWorld(0, 0).y;
    // Half the scaled show above its foot is the middle of the show: at scale 0.8 that is 954 *
    // 0.8 / 2 = 381.6 up.
    back.node.replace({ y: foot + (scale * FIT.drawn) / 2 });
    // The first two terms give the height of the foot above the view's lower edge. In a view 1280
    // high with the foot at -212 that is 428, and at scale 1 the floor becomes 428 + 204 = 632
    // high.
    floor.node.replace({ h: foot + this.node.h / 2 + FLOOR * scale });
  }

  private refresh(): void {
    const { ui, model, openId } = this;
    // Midnight took the star away.
    if (!model.getActData(openId)) {
      ShowTips(Lang("CHAT_TIPS_ACTSTATUS_3"));
      // Leaves before anything below asks for the data of an event that is gone.
      return this.close();
    }
    this.boxes.refresh();
    this.showButton(ui.one, 1);
    this.showButton(ui.ten, 10);
    ui.tasks.show({
      name: I18N("任务"),
      icon: "tex/guest/tasks",
      disc: "gold",
      red: canClaim(eventTasks(openId, this.actId)),
    });
    this.inviting.rewards.refresh();
    // Sets the countdown along with the rest instead of leaving it to the next beat of the timer.
    this.tick();
  }
  private showButton(button: CostButton, count: Batch): void {
    const text = Lang(count === 1 ? "LIMIT_RECRUIT_ONE" : "LIMIT_RECRUIT_TEN");
    // The colour comes after the spread, so it wins over one that offerDraw might give.
    button.show({ ...offerDraw(text, this.inviting.costOf(count)), color: count === 10 ? "main" : "second" });
  }
  private tick(): void {
    const { endT = 0 } = getModel("ActivityModel").getOpenByOpenId(this.openId) ?? {};
    const left = DateTool.secondsTo(endT);
    // The end of the time hides the clock but does not close the view; that happens in refresh,
    // once the event's data is gone.
    this.ui.clock.visible = left > 0;
    this.ui.time.text = DateTool.getTiming(left, DAYS);
  }
}
