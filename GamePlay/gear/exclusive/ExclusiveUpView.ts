/*
 * Shows a hero beside its own item and lets the player pay for the next step, which is either
 * waking it or one more level. Each draw() works out that step with nextStep() and passes it to
 * the price, the button and the tap handler. A tap ends in take(), which opens the composing
 * dialog, sends the request or shows what is missing. Once the server has answered, the state is
 * read again from the models to choose between a dialog and a plain power change.
 */
import { tab } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { BaseView, HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { IconUtils } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { dialogWd2_5 } from "#uikit/openPopups";
import type { Offer } from "#uikit/pieces/CostButton";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { burst } from "../../heroes/skills/unlockBurst";
import type prefab from "./ExclusiveUpView.prefab";
import { itemChange } from "./itemChange";
import { type ItemStep, nextStep } from "./itemRules";
import { ownItemLook, ownSkills, sleeps, stateOf } from "./ownItem";
import { showSkills, showStats } from "./showItem";

export interface ItemAsked {
  selectHeroId: number;
}
/** The hero steps aside for the item. */
const ASIDE = { left: 10, right: 250, top: 210, bottom: 10 };

/** A hero beside the item that only this hero can have: here it is woken up and raised. */
export class ExclusiveUpView extends BaseView<typeof prefab, ItemAsked> {
  override oninit(): void {
    const { ui } = this;
    const { selectHeroId: id } = this.inData;
    ui.figure.node.replace(ASIDE);
    ui.power.icon = "tex/ui/icon/power";
    ui.help.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7_small", ui.help.node, HintSide.Below, { desc: "HERO_EXCLUSIVE_21" }),
    );
    ui.figure.show(getModel("HeroesModel").fullSizeOf(id, 1));
    // HeroesModel holds the item's level and stars and ItemModel the counts for the price, so the
    // page depends on both.
    this.keepDrawn(() => this.draw(), "HeroesModel", "ItemModel");
  }

  private draw(): void {
    const { ui } = this;
    const { selectHeroId: id } = this.inData;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(id)!;
    const [state, level] = stateOf(id);
    const { title, pic, stars, quality } = ownItemLook(id);
    ui.wall.tint = HeroesUtils.qualityLight(quality);
    ui.thing.pic = pic;
    ui.quality.show(quality);
    ui.ofCamp.visible = false;
    ui.job.text = Lang(tab.heroBase[id]!.name);
    ui.name.text = title;
    ui.stars.show(stars);
    ui.power.show(heroes.getExclusivePower(hero));
    const step = nextStep(id, hero);
    // Waking is a step too, but it leaves the level at 0, so "+0" to "+1" would mislead there. The
    // same flag decides whether the stats show their next values.
    ui.levels.visible = !!step && !sleeps(state);
    ui.from.text = `+${level}`;
    ui.to.text = `+${level + 1}`;
    showStats(ui, id, ui.levels.visible);
    showSkills(ui, ownSkills(id));
    ui.price.visible = !!step;
    if (step) this.showPrice(step);
    ui.action.show(this.offer(step));
    // The handler keeps the step of this draw, while take() reads the state afresh. Without a step
    // a tap does nothing.
    ui.action.onTap(() => step && this.take(step));
  }
  private showPrice({ cost: [itemId, count] }: ItemStep): void {
    const { need, needName, have } = this.ui;
    IconUtils.updateItem(need, { itemId, click: 2 });
    needName.text = itemName(itemId);
    have.show(getModel("ItemModel").getCountByItemId(itemId), count);
  }
  /**
   * The cases are tried in order: no step, then scraps to be put together, then a price.
   * openOwnItem() stops at heroes that lack the item or the stars, so coming from there a missing
   * step means the last level. The model's red mark also serves as the sign that the price can be
   * paid.
   */
  private offer(step: ItemStep | undefined): Offer {
    const { selectHeroId: id } = this.inData;
    if (!step) return { text: I18N("已满级"), color: "off" };
    const [state, , makeUp] = stateOf(id);
    const red = getModel("ExclusiveModel").red(id);
    if (makeUp) return { text: I18N("合成"), color: "second", red };
    const [item, cost] = step.cost;
    const text = sleeps(state) ? Lang("EXCLUSIVE_WAKE") : I18N("升级");
    return { text, icon: itemPicture(item), cost, enough: red, red };
  }

  /**
   * Scraps come first because the server doesn't count them towards the price: with one slip too
   * few it refuses, even if the scraps would make up for it. They have to be composed before the
   * request can succeed.
   */
  private take({ cost: [item], debris }: ItemStep): void {
    const { selectHeroId: id } = this.inData;
    const [, , makeUp] = stateOf(id);
    if (makeUp) dialogWd2_5({ itemId: debris!, showType: 2 });
    else if (getModel("ExclusiveModel").red(id)) this.sendHeroExclusiveMsg();
    else showMissing(item);
  }
  private sendHeroExclusiveMsg(): void {
    const { selectHeroId: id } = this.inData;
    // Read before asking, since the answer changes the model, and afterwards a waking could no
    // longer be told from a rise in level.
    const [before] = stateOf(id);
    ask("HeroesServer", "HeroExclusive", { id }, () => {
      const [, level] = stateOf(id);
      const { sul } = tab.heroExclusive[id]!;
      this.jump();
      // The dialog is kept for waking and for levels listed in sul, which teach a skill. Going
      // from 0 to 1 where sul lacks 1 shows just the power change.
      if (!sleeps(before) && !sul.includes(level)) return showPowerChange();
      // itemChange() compares the model's present level with the one before, so it has to run
      // after the answer.
      const change = itemChange(id);
      ShowDialog("heroesView", "ExclusiveShowDialog", {
        heroId: id,
        upLevel: level,
        change,
        // The power change is handed to the dialog as a callback, so the two don't start together.
        updateCall: () => showPowerChange(),
      });
    });
  }
  /** It likes to be looked after. */
  private jump(): void {
    // The whole jump lasts 0.4 s, and a quick second tap can land within it. Stopping the old
    // tween and going back to scale 1 keeps the item from starting at a half-grown size.
    const { node } = this.ui.thing;
    burst(node.parent!);
    stopTweens(node);
    node.scale = 1;
    tween(node).to(0.1, { scale: 1.2 }, "quadOut").to(0.3, { scale: 1 }, "backOut").start();
  }
}
