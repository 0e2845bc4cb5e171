/*
 * Shows how far a hero's awakening has come and lets the player go on with it. Each draw derives
 * everything from cookingOf, whose `next` decides between a paid step, the opening of the next
 * stage and the end. Both kinds of progress send the same HeroAwaken request with the hero's id;
 * the reply leads to a new draw, and only then to the stove's animation and the change of power.
 */
import { HintSide, ShowDialog, ShowHintView, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { Price } from "#shared/itemRules";
import { IconUtils } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { DetailTab } from "../detail/DetailTab";
import { nextStep } from "../rules/awakening";
import { type Cooking, cookingOf, stageGift, stepGift } from "./cooking";
import type prefab from "./HeroDetailDialog_Hang.prefab";
import { PITCH } from "./parts";

/**
 * The place in `dishes` that stands for the pot; places below it have a dish for the tail to point
 * to.
 */
const POT = 5;
const LAST_STAGE = 5;
/** Where the tail of the bubble points to the first dish. */
const TAIL = 66;
const haveOf = (item: number): number => getModel("ItemModel").getCountByItemId(item);

/** A hero at the last star goes on growing, dish by dish. */
export class HeroDetailDialog_Hang extends DetailTab<typeof prefab> {
  /**
   * Looked up at each use, so that code running after a reply doesn't work on a hero kept from
   * before it.
   */
  private get hero() {
    return getModel("HeroesModel").getDataById(this.inData.view.heroId)!;
  }

  protected override draw(): void {
    const { ui, hero } = this;
    // A page of somebody who isn't awake has another tab in front.
    if (!hero.HeroAwakenId) return;
    const cooking = cookingOf(hero);
    const { stage, next } = cooking;
    ui.flame.pic = `tex/ui/heroHang/flame${stage}`;
    ui.stage.text = getModel("HeroesModel").getHangItemStageData(hero.id)!.proStr;
    // Styles are one ahead of stages: stage 0 is written in q1, stage 5 in q6.
    ui.stage.style = `q${(stage + 1) as 2}`;
    ui.tips.onTap(() => ShowHintView("common", "ComHeroHangHint", ui.tips.node, HintSide.Below, { id: hero.id }));
    ui.stove.show(cooking, (dish) => {
      const desc = Lang(cooking.dishes[dish]!.row.des);
      ShowHintView("globalPrefab", "Wd5_7_small", ui.stove.node, HintSide.Above, { desc, languageType: 2 });
    });
    this.say(cooking);
    // Only a step has a price. For a new stage the list stays empty, which also empties the row of
    // costs.
    const cost = next === "step" ? nextStep(hero.id, hero.HeroAwakenId, hero.HeroAwakenProgress)!.cost : [];
    this.showCosts(cost);
    ui.action.visible = next !== "nothing";
    // True for an empty price as well, so the button for a new stage is lit and has its red dot.
    const enough = cost.every(([item, count]) => haveOf(item) >= count);
    ui.action.show({ text: I18N(next === "stage" ? "继续开挂" : "升级"), enough, red: enough });
    ui.action.onTap(() => (next === "stage" ? this.begin(stage) : this.raise(cooking, cost)));
  }
  /** What cooks now gives this, and what comes out of the pot that. */
  private say({ dishes, at, next, stage }: Cooking): void {
    const { ui, hero } = this;
    const { row } = dishes[at]!;
    ui.dishBubble.visible = next !== "nothing";
    ui.dish.text = next === "stage" ? I18N("火候到了") : at === POT ? I18N("最后一把火") : Lang(row.des);
    ui.gives.text = next === "stage" ? I18N("开锅，进入下一阶段") : stepGift(row);
    ui.end.text = next === "nothing" ? `${I18N("已达到人生巅峰")}\n${Lang(row.des)}` : "";
    ui.dishTail.visible = at < POT;
    ui.dishTail.node.replace({ left: TAIL + at * PITCH });
    // At stage 5 this stays 5, so the texts below never ask for a sixth stage; the pot's bubble is
    // hidden then anyway.
    const ahead = Math.min(stage + 1, LAST_STAGE);
    ui.potBubble.visible = ui.potTail.visible = stage < LAST_STAGE;
    ui.after.text = format(I18N("出锅：{0}"), Lang(`HERO_HANG_${ahead}`));
    ui.after.style = `q${(ahead + 1) as 2}`;
    ui.brings.text = stageGift(hero.id, ahead);
  }
  private showCosts(cost: readonly Price[]): void {
    this.ui.costs.show(cost, (cell, [itemId, count]) => {
      const have = haveOf(itemId);
      IconUtils.updateItem(cell.item, { itemId, count: have, notShowCount: true, click: 2 });
      cell.what.text = itemName(itemId);
      cell.have.text = have;
      cell.have.style = have >= count ? "gain" : "lack";
      cell.need.text = `/ ${count}`;
    });
  }

  private raise({ at }: Cooking, cost: readonly Price[]): void {
    // Counted again at the tap, as the bag may have changed since the draw. The first item that is
    // short is shown, and no request goes out.
    const short = cost.find(([item, count]) => haveOf(item) < count);
    if (short) return showMissing(short[0]);
    const { id } = this.hero;
    ask("HeroesServer", "HeroAwaken", { id }, () => {
      // The draw comes first, so the stove already shows the new state when it plays. `at` is
      // still the dish that was paid for, even if the reply has moved the turn to the next one.
      this.draw();
      const { dishes, next } = cookingOf(this.hero);
      const { row, done } = dishes[at]!;
      // The second value tells whether this step was the dish's last: with `times` 3 it is true
      // once `done` is 3.
      this.ui.stove.cooked(at, done === row.times);
      if (next === "step") return showPowerChange();
      // The stage's dishes are finished, so this dialogue comes first and the change of power is
      // left to its callback.
      ShowDialog("heroesView", "HeroesStageHangDialog", { id }, undefined, () => showPowerChange());
    });
  }
  /** The lid is lifted, and the next stage begins. */
  private begin(stage: number): void {
    const { id } = this.hero;
    // The request is sent from the view's callback, not at the tap, so the hero stays in the old
    // stage until then.
    ShowView("heroesView", "HeroStartHangDialog", { id, stage }, undefined, () =>
      ask("HeroesServer", "HeroAwaken", { id }, () => {
        this.draw();
        this.ui.stove.serve();
        showPowerChange();
      }),
    );
  }
}
