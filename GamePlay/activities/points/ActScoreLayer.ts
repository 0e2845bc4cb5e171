import { tab } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { showPrize } from "#uikit/showPrize";
import { TaskStateType } from "../../pve/taskState";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import { needOf } from "../scoreRules";
import { showTaskLine } from "../tasks/taskLine";
import type prefab from "./ActScoreLayer.prefab";
import { jarGifts } from "./pointRules";

/** Where the jar is empty, and how far it is from there up to the last gift; where it begins, and its glass in it. */
const [EMPTY, UP, JAR, GLASS] = [664, 400, 162, 26];
/** The swimmer does not fit through the neck before the jar is full. */
const [HEAD, NECK] = [170, 210];
const [RISE, FALL] = [0.5, 0.35];
/** Of a tip that is thrown in, from the middle of the jar. */
const [ABOVE, INSIDE] = [330, 160];

/** Cards for friends, rows of shareLink: the first is that of the daily tasks. */
const CARDS = [2, 8] as const;
const anyCard = (): number => CARDS[0] + Math.floor(Math.random() * (CARDS[1] - CARDS[0] + 1));

/** Tasks bring tips, and tips fill a jar with somebody in it. */
export class ActScoreLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("ActivityActScoreModel");
  private score = -1;
  private level = 0;

  override oninit(): void {
    const { ui, inData } = this;
    const { title, artTitle = title, des = "" } = tab.activity[inData.actId]!;
    ui.title.text = I18N(artTitle);
    ui.about.visible = !!des;
    ui.des.text = Lang(des);
    countDown(this, inData, ui.time);
    this.keepDrawn(() => this.refresh(), "ActivityActScoreModel", "ItemModel", "BattleModel", "UserModel");
    // Minutes of today are counted here.
    this.delayCall(60_000, () => this.showTasks());
  }

  private refresh(): void {
    this.showGifts();
    this.showTasks();
    const { score } = this.model;
    if (score === this.score) return;
    const most = needOf(jarGifts(this.inData.actId).at(-1)!);
    const to = Math.min(score / most, 1);
    const from = this.level;
    const isFirst = this.score < 0;
    this.score = score;
    this.ui.score.text = score;
    stopTweens(this.ui.heap.node);
    if (isFirst || score < most * from) return this.fill(to);
    this.throwIn();
    tween(this.ui.heap.node)
      .delay(FALL)
      .run(RISE, (t) => this.fill(from + (to - from) * t), "backOut")
      .start();
  }
  /** `level`: 0 to 1 at the last gift. */
  private fill(level: number): void {
    const { ui } = this;
    const top = EMPTY - UP * level - JAR;
    const isOut = level >= 1;
    this.level = level;
    ui.heap.node.replace({ top: top - GLASS });
    ui.swimmer.visible = !isOut;
    ui.out.visible = isOut;
    ui.swimmer.node.replace({ top: Math.max(top, NECK) - HEAD });
    ui.bubble.visible = !isOut;
    ui.says.text = level > 0.5 ? I18N("快出来了！") : I18N("谁来捞我？");
  }
  private throwIn(): void {
    const { thrown } = this.ui;
    thrown.visible = true;
    tween(thrown.node)
      .set({ y: ABOVE, angle: 0 })
      .to(FALL, { y: INSIDE, angle: 200 }, "quadIn")
      .call(() => {
        thrown.visible = false;
      })
      .start();
  }

  private showGifts(): void {
    const { ui, model, inData } = this;
    const gifts = jarGifts(inData.actId);
    const most = needOf(gifts.at(-1)!);
    ui.gifts.show(gifts, ({ mark, need, peg, award }, gift) => {
      const { taken, canTaken } = model.getStageInfo(inData, gift.id);
      const [itemId, count] = gift.award;
      mark.node.replace({ y: -(EMPTY - (UP * needOf(gift)) / most) });
      need.text = needOf(gift);
      peg.pic = model.score >= needOf(gift) ? "tex/tips/pegLit" : "tex/tips/peg";
      const take = () => claim("ActScoreServer", "GetStageReward", { openId: inData.openId, stageId: gift.id });
      showPrize(award, { itemId, count, isGetSp: taken }, canTaken ? take : undefined);
    });
  }
  private showTasks(): void {
    const { openId } = this.inData;
    const take = (taskId: number) => claim("ActScoreServer", "GetDailyReward", { openId, taskId });
    const shares = getModel("ShareModel");
    this.ui.tasks.show(this.model.tasksOf(this.inData), ({ task }, one) => {
      showTaskLine(task, one, take);
      // Nowhere to go for it: meanwhile friends may hear of the game.
      if (one.state !== TaskStateType.None || !shares.canShare()) return;
      const { action } = task.ui;
      action.text = I18N("分享");
      action.color = "second";
      action.onTap(() => shares.share(anyCard(), undefined, false));
    });
  }
}
