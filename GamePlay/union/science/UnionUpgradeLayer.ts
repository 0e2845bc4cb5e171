/*
 * Shows one job's recipe as a jar of juice with five ingredients around it, together with the
 * job's gains and a choice of all jobs. Levels, progress and red dots are read from
 * UnionSceneModel at each draw; the layer itself keeps just the chosen job and the juice's present
 * height. oninit hands draw to keepDrawn, so a change of recipes or items repaints the whole,
 * while choose has to call draw itself because no model changes then. Raising is left to dialogs;
 * the one request sent from here is the reset.
 */
import { RESTART_LEVELS, RESTART_PRICE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { layout } from "#engine/layout";
import type { CellOf } from "#engine/list/TableView";
import { stopTweens, tween } from "#engine/tween";
import { BaseLayer, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { HeroesUtils } from "#shared/HeroesUtils";
import { claim } from "#uikit/claim";
import { itemName } from "#uikit/itemName";
import { dialogWd1_3 } from "#uikit/openPopups";
import { attributeGain } from "../../heroes/attributeText";
import { gainIcon, jobName, skillIcon, skillName } from "./kitchenLook";
import { JOBS, ORDERS, recipeStep } from "./scienceRules";
import type prefab from "./UnionUpgradeLayer.prefab";

type Ui = View<"UnionUpgradeLayer">["ui"];
type Cell<L extends "ingredients" | "gains" | "jobs"> = CellOf<Ui[L]>;

/** Places of the ingredients, from the middle of the stage and from its top. */
const around: readonly (readonly [x: number, y: number])[] = [
  [-276, 96],
  [-276, 306],
  [-10, 20],
  [276, 96],
  [276, 306],
];
/**
 * Same as the ingredient box's height in parts.ts. resize needs it to keep a cell inside the stage
 * and to turn its top edge into a centre.
 */
const CELL = 190;
/** The blender as it is drawn, its foot above the lower edge, and how large it may get. */
const BLENDER = { w: 450, h: 570, foot: 30, largest: 0.9 };
/** What stands above it needs so much of the stage; lower than this, nobody has room beside it. */
const [ABOVE, CREWED] = [214, 640];
/** The juice's upper edge, from the jar's: when there is none, and when it is full. */
const [EMPTY, FULL] = [360, 40];

/** What the crew of a job drinks: five ingredients make a recipe, a better one each time all of them are good enough. */
export class UnionUpgradeLayer extends BaseLayer<typeof prefab, object> {
  private readonly model = getModel("UnionSceneModel");
  /**
   * Without the annotation the type would be the literal 1, and choose could not put another job
   * here.
   */
  private job: number = JOBS[0];
  /**
   * Where the juice's edge stands right now, even in the middle of a pour, so that the next pour
   * can go on from there.
   */
  private juice = EMPTY;

  override oninit(): void {
    const { ui } = this;
    // The handlers wired here read this.job when they are tapped, so they follow a later choice
    // without being wired again.
    ui.recipe.onTap(() => ShowDialog("unionScene", "UnionBigUpgradeDialog", { careerId: this.job }));
    ui.crew.show({ name: I18N("谁喝"), icon: "tex/ui/icon/friends", disc: "gold" });
    ui.crew.onTap(() => ShowDialog("unionScene", "UnionAddEffectDialog", { careerId: this.job }));
    ui.reset.onTap(() => this.askToReset());
    // Items count too: the dots depend on what the player can pay, so new honey alone must repaint
    // the layer.
    this.keepDrawn(() => this.draw(), "UnionSceneModel", "ItemModel");
    // The rest runs down with the clock and no model announces it, hence a call besides those made
    // by draw.
    this.delayCall(1000, () => this.showRest());
    this.resize();
  }

  // ---- the stage is as high as the screen lets it
  override resize(): void {
    layout();
    const { stage, blender, leftCrew, rightCrew, ingredients } = this.ui;
    const { h } = stage.node;
    leftCrew.visible = rightCrew.visible = h >= CREWED;
    const { foot, largest } = BLENDER;
    // The part above the foot must fit under ABOVE. At h = 640 this is 426 / 540, about 0.79; from
    // h = 700 on, the limit of 0.9 holds.
    const scale = Math.min((h - ABOVE) / (BLENDER.h - foot), largest);
    blender.node.scale = scale;
    blender.node.replace({ x: 10, y: -h / 2 + scale * (BLENDER.h / 2 - foot) + 22 });
    for (const [i, { plate }] of ingredients.cells.entries()) {
      const [x, y] = around[i]!;
      // On a low stage the places move up. The lower pair may end at the stage's edge, the others
      // must leave one cell free beneath them. At h = 460 the tops 96 and 306 become 80 and 270,
      // exactly one cell apart, and 20 stays.
      const top = Math.min(y, h - CELL - (y > around[0]![1] ? 0 : CELL));
      plate.node.parent!.replace({ x, y: h / 2 - top - CELL / 2 });
    }
  }

  // ---- what is seen
  private draw(): void {
    const { ui, model, job } = this;
    // The tap handler keeps the job of this draw; choose draws again and so replaces it.
    ui.ingredients.show(ORDERS, (cell, order) => this.drawIngredient(cell, order), {
      whole: (order) => ShowDialog("unionScene", "UnionUpgradeDialog", { careerId: job, orderId: order }),
    });
    ui.leftCrew.pic = `tex/kitchen/left/${job}`;
    ui.rightCrew.pic = `tex/kitchen/right/${job}`;
    ui.juice.pic = `tex/kitchen/juice/${job}`;
    ui.who.pic = HeroesUtils.getHeroJobPath(job);
    this.pour(Math.min(model.getProgress(job), 100));
    this.drawRecipe();
    ui.gains.show(ORDERS, (cell, order) => this.drawGain(cell, order));
    ui.jobs.show(JOBS, (cell, one) => this.drawJob(cell, one), { whole: (one) => this.choose(one) });
    this.showRest();
  }
  private drawIngredient(cell: Cell<"ingredients">, order: number): void {
    const { name, icon, lv } = this.model.getSkillItemDataByCarId(this.job, order);
    // One answer decides plate, tag, both text styles and dot, so they cannot disagree about
    // whether the ingredient can rise.
    const canRise = this.model.checkAttrRedPoint(this.job, order);
    cell.plate.pic = canRise ? "tex/kitchen/plateLit" : "tex/kitchen/plate";
    cell.tag.pic = canRise ? "tex/ui/pill/yellow" : "tex/ui/pill/label";
    cell.name.style = canRise ? "tiny" : "tinyLight";
    cell.level.style = canRise ? "sideValue" : "chipSmall";
    cell.icon.pic = `tex/kitchen/${icon}`;
    cell.name.text = Lang(name);
    cell.level.text = `Lv.${lv}`;
    cell.red.show(canRise);
  }
  /** The juice is the way to the next recipe; a change shakes the jar. */
  private pour(percent: number): void {
    const { node } = this.ui.juice;
    const jar = this.ui.blender.node;
    // top counts downwards, so more juice means a smaller number: 96 percent gives 360 - 307.2 =
    // 52.8.
    const top = EMPTY + ((FULL - EMPTY) * percent) / 100;
    // A pour still under way would write the same top as the new one, so it is stopped before its
    // last height is taken as the start.
    stopTweens(node);
    const from = this.juice;
    tween(node)
      .run(0.4, (t) => {
        this.juice = from + (top - from) * t;
        node.replace({ top: this.juice });
      })
      .start();
    // Redraws come for many reasons; without a change of level the jar stays still. The tween
    // above runs even then and sets the node to its height.
    if (top === from) return;
    stopTweens(jar);
    // A stopped shake may have left the jar tilted, and the new one has to begin and end upright.
    jar.angle = 0;
    tween(jar)
      .repeat(3, (t) => t.to(0.05, { angle: 2 }).to(0.1, { angle: -2 }).to(0.05, { angle: 0 }))
      .start();
  }
  private drawRecipe(): void {
    const { ui, model, job } = this;
    const { skill, lv } = model.getMainSkillData(job);
    const { next, isHeld } = recipeStep(model.getBaseData(), job);
    ui.skill.pic = skillIcon(skill);
    // The lock is for a job without any recipe yet; later recipes that are held show their
    // condition in the text below instead.
    ui.lock.visible = isHeld && !lv;
    ui.name.text = skillName(skill);
    ui.level.text = `Lv.${lv}`;
    // Three cases: no further row, ingredients still too low, or all good enough. With lvM 15,
    // levels 15, 15, 14, 15, 15 are still held. The last text says nothing about the price, which
    // is why it can stand there without the red dot.
    ui.next.text = !next
      ? I18N("配方已经完美")
      : isHeld
        ? format(I18N("五样都到{0}级：配方升级"), next.lvM)
        : I18N("新配方好了！");
    ui.red.show(model.checkSkillRedPoint(job));
  }
  private drawGain(cell: Cell<"gains">, order: number): void {
    const attribute = this.model.getAttrId(this.job, order);
    const value = this.model.getAttrValue(this.job, order);
    cell.icon.pic = gainIcon(attribute);
    // A gain of nothing is a bare 0 and skips the wording of attributeGain.
    cell.value.text = value ? attributeGain(attribute, value) : 0;
    cell.name.text = Lang(tab.attrDes[attribute]!.name);
  }
  private drawJob(cell: Cell<"jobs">, job: number): void {
    const { model } = this;
    cell.card.pic = job === this.job ? "tex/ui/panel/stripDone" : "tex/ui/panel/strip";
    cell.icon.pic = HeroesUtils.getHeroJobPath(job);
    cell.level.text = model.getCurCareerAllLevel(job);
    cell.name.text = jobName(job);
    cell.recipe.text = format(I18N("配方{0}"), model.getRecipeLevel(job));
    cell.red.show(model.checkCareerRedPoint(job));
  }
  private choose(job: number): void {
    // Tapping the chosen job again must not empty the jar and pour it anew.
    if (job === this.job) return;
    this.job = job;
    // The new job's juice rises from the bottom instead of sliding over from the level of the job
    // before.
    this.juice = EMPTY;
    this.draw();
  }

  // ---- starting over
  private get rest(): number {
    // Worked out afresh at each reading, for the chosen job; zero means that starting over is
    // allowed.
    return DateTool.secondsTo(this.model.getResetTime(this.job));
  }
  private showRest(): void {
    const { rest } = this;
    const name = rest ? DateTool.getTiming(rest, 8) : I18N("重做");
    this.ui.reset.show({ name, icon: "tex/ui/icon/reset", disc: "blue" });
    // Dimmed, but still open to taps: askToReset then tells how long the rest lasts.
    this.ui.reset.node.opacity = rest ? 150 : 255;
  }
  private askToReset(): void {
    const { rest, model, job } = this;
    // The checks go from rest to total level to price; the first two end with a tip, so the
    // question appears only when a reset would make sense.
    if (rest) return ShowTips(format(I18N("{0}后才能重做"), DateTool.getTiming(rest, 8)));
    if (model.getCurCareerAllLevel(job) < Setting[RESTART_LEVELS])
      return ShowTips(format(I18N("总等级到{0}才用得着重做"), Setting[RESTART_LEVELS]));
    const [item, count] = Setting[RESTART_PRICE];
    // Settled when the question opens. A player who cannot pay still sees what it costs, and
    // okNotClose asks the dialog to stay for the tip.
    const canPay = getModel("ItemModel").getCountByItemId(item) >= count;
    dialogWd1_3({
      title: I18N("重  做"),
      rxdesc: format(I18N("{0}的配方从头来过，材料全部退回。费用：{1}"), jobName(job), `${itemName(item)} ×${count}`),
      hideTips: true,
      okNotClose: !canPay,
      // job was taken when the button was tapped, so the job named in the question is the one that
      // is reset.
      callback1: () => {
        if (canPay) claim("GuildTechServer", "ResetTech", { career: job });
        else ShowTips(format(I18N("{0}不足"), itemName(item)));
      },
    });
  }
}
