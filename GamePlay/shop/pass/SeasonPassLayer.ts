/*
 * Shows a season as a ladder of levels, with a board below for the next great prize or the lunch
 * boxes. `oninit` wires the buttons once; `refresh` turns the model's rows into steps for the
 * `Ladder` and then calls `showNext`, which scrolling calls as well. Gifts are claimed from the
 * server, and nothing is marked as taken here: what has been taken is read from the model's season
 * at each drawing.
 */
import type { SeasonFund } from "#content/tables/offers/seasonFund";
import type { SeasonLevel } from "#content/tables/offers/seasonFundReward";
import { BaseLayer, HintSide, ReflashMergeType, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { itemPicture } from "#uikit/icons/itemLook";
import { openItem } from "#uikit/icons/openItem";
import type { ActLayerInitData } from "../../activities/pages";
import { countDown } from "../../activities/room";
import { fitHead } from "./fitHead";
import { Ladder, type Look, type Step } from "./Ladder";
import { boxesOf, passOf, progressOf, rowsDue, type Season, seasonNumber } from "./passRules";
import type prefab from "./SeasonPassLayer.prefab";

/**
 * The pictures repeat after so many rows: row 0 takes number 1, row 4 number 5, and row 5 number 1
 * again.
 */
const KINDS = 5;
/** From these levels on the skewer is something else. */
const doneness = (): [from: number, how: string][] => [
  [50, I18N("焦香")],
  [35, I18N("全熟")],
  [20, I18N("五分熟")],
  [8, I18N("一分熟")],
  [0, I18N("生的")],
];

/** A season on one skewer: each level is a piece of it. */
export class SeasonPassLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("SeasonPassModel");
  private pass!: SeasonFund;
  private ladder!: Ladder;

  override oninit(): void {
    const { ui, inData } = this;
    this.resize();
    const { openId, actId } = inData;
    const pass = passOf(actId);
    this.pass = pass;
    const piece = (i: number, isDone: boolean) => `tex/pass/${isDone ? "done" : "raw"}${(i % KINDS) + 1}`;
    // Just the id is passed on, because `take` spreads what it gets into the message.
    const taps = { take: ({ id }: Step) => this.take({ id }), offer: () => this.offer() };
    const look: Look = { folder: "pass", piece, styles: ["stepDone", "stepRaw"] };
    // The key holds `openId`, so another season does not begin with this one's last seen progress.
    this.ladder = new Ladder(this, ui, look, `SEASONPASS${openId}`, taps);
    ui.title.text = format(I18N("第{0}季"), seasonNumber(pass, openId));
    countDown(this, inData, ui.time);
    const desc = I18N("任务给炭火，炭火烤熟一级又一级。有通行证，右边的也归您。没领的，赛季结束时鸽子会送来。");
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc }));
    ui.tasks.onTap(() => ShowDialog("activity", "SeasonGetExpDialog", { actId, openId }));
    ui.more.onTap(() => {
      if (this.model.checkMaxLevel()) ShowTips(I18N("已达最大购买等级"));
      else ShowDialog("activity", "SeasonBuyLevelDialog", { actId, openId });
    });
    ui.all.onTap(() => this.takeAll());
    this.keepDrawn(() => this.refresh(), "SeasonPassModel");
    // Which prize is next depends on the last row in sight, so the board has to follow the
    // scrolling.
    this.atEnd(ui.rows.scrollController.on("scrolling", () => this.showNext()));
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (grant?.rechargeId === pass.rechargeId) ShowTips(I18N("锁都掉了！右边的也归您"));
    });
  }
  override resize(): void {
    fitHead(this.node, this.ui);
  }

  private get season(): Season {
    return this.model.getSeasonData() ?? {};
  }
  /**
   * The server keeps one highest id for each side, so everything up to it counts as taken: with
   * `takenNormalId` 3, ids 1 to 3 are. Ids therefore have to rise with the levels. Of the free
   * gifts the first is used, of the paid ones all.
   */
  private stepOf({ id, level, score, freeGift, payGift }: SeasonLevel): Step {
    const { takenNormalId = 0, takenRechargeId = 0 } = this.season;
    return {
      id,
      need: score,
      number: level,
      free: freeGift[0]!,
      paid: payGift,
      freeTaken: id <= takenNormalId,
      paidTaken: id <= takenRechargeId,
    };
  }

  private refresh(): void {
    const { ui, model, season, pass } = this;
    const { totalScore = 0, recharge = false } = season;
    const level = model.getCurLevel();
    // Takes the first entry that is not above the level, so the entries must fall: level 22 passes
    // 50 and 35 and stops at 20. The entry for 0 catches the rest.
    const [, how] = doneness().find(([from]) => from <= level)!;
    ui.level.text = format(I18N("{0}级：{1}"), level, how);
    ui.progress.show(...progressOf(totalScore));
    ui.tasks.red = model.getTaskRed();
    // Comes before `showNext`, which uses the progress and the payment that the ladder keeps from
    // here.
    this.ladder.show(
      model.getSeasonConfigData().map((row) => this.stepOf(row)),
      totalScore,
      recharge,
    );
    // One of the two buttons is there: buying before the pass is paid for, taking everything
    // after.
    ui.buy.visible = !recharge;
    ui.all.visible = recharge;
    const what = I18N("赛季通行证");
    const note = level ? format(I18N("第1到{0}级马上打开"), level) : I18N("右边一整排都归您");
    ui.buy.show({ what, text: what, product: pass.rechargeId, note });
    const waits = rowsDue(season).length > 0;
    // Says that all is taken only at the highest level; below it the button keeps its words but
    // turns grey when nothing is due.
    ui.all.text = waits || !model.checkMaxLevel() ? I18N("一键领取") : I18N("全领完了");
    ui.all.color = waits ? "main" : "off";
    ui.all.red = waits;
    this.showNext();
  }
  /** The next great prize stays in sight; after the last one lunch boxes fill. */
  private showNext(): void {
    const { ui, ladder, season, pass } = this;
    const rows = this.model.getSeasonConfigData();
    // Looks below the last visible row: if that is index 6, the search begins at 7. A great prize
    // already in sight needs no place on the board.
    const next = rows.find((row, i) => row.rewardShow && i > ladder.lastSeen);
    ui.next.visible = !!next;
    ui.last.visible = !next;
    if (next) {
      ui.great.text = next.level;
      return ladder.fillGifts(ui, this.stepOf(next));
    }
    const { waiting, filled } = boxesOf(season, pass.needScore);
    const [itemId, count] = pass.closeReward;
    ui.box.pic = itemPicture(itemId);
    ui.boxes.text = `×${waiting}`;
    ui.boxRed.show(waiting > 0);
    ui.filled.show(filled, pass.needScore);
    const { openId } = this.inData;
    // Set again at each drawing, because the handler keeps the `waiting` of its time: with boxes
    // to take it claims them, with none it shows what a box holds.
    ui.last.onTap(() =>
      waiting ? claim("SeasonFundServer", "TakeBoxReward", { openId }) : openItem({ itemId, count }),
    );
  }

  /**
   * Either one level or several, each form under its own key in the message.
   */
  private take(rows: { id: number } | { ids: number[] }): void {
    claim("SeasonFundServer", "TakeReward", { openId: this.inData.openId, ...rows });
  }
  private takeAll(): void {
    const ids = rowsDue(this.season).map(({ id }) => id);
    // Without anything due no message is sent, and the player gets a hint instead.
    if (ids.length) this.take({ ids });
    else ShowTips(I18N("没有可领取的奖励"));
  }
  private offer(): void {
    ShowDialog("activity", "SeasonBuySuperDialog", { foundData: this.pass });
  }
}
