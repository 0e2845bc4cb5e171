/*
 * Asks before heroes change places, or shows what resetting one gives back, and passes the answer
 * on to the callbacks it was opened with. `oninit` binds the three ways out and then fills either
 * the people or the refund, depending on the type. What the people show comes from their place on
 * the team, or from `lent` for a borrowed hero, while the refund is worked out from the hero's own
 * level and stage.
 */
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { Price } from "#shared/itemRules";
import { placeOf, powerOn, type Spot } from "../../heroes/exchange";
import { levelCost, nextStageCost } from "../../heroes/rules/growthRules";
import { levelText, standing } from "../board/looks";
import type prefab from "./FormationCommonDialog.prefab";

export interface CommonData extends Spot {
  /** 1 a hero on the team, 2 what resetting a hero gives back, 3 whoever leaves and whoever comes. */
  type?: 1 | 2 | 3;
  /**
   * Whoever comes. It is this id, not `type` 3, that brings the second figure, the apron and the
   * other words.
   */
  switchId?: number;
  layerData?: { title: string; leftLab: string; rightLab: string };
  leftCallback?: () => void;
  rightCallback?: () => void;
  /** By the closing button. */
  callback?: () => void;
}

/** Before a place on the team changes hands. It only asks: what follows is its opener's. */
export class FormationCommonDialog extends BaseDialog<typeof prefab, CommonData> {
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { type = 1, layerData, leftCallback, rightCallback, callback } = this.inData;
    if (layerData) {
      ui.title.text = layerData.title;
      ui.left.text = layerData.leftLab;
      ui.right.text = layerData.rightLab;
    }
    // Closes before it calls on, so that the callback may open the next view. Without a callback
    // the dialog just closes.
    const ends = (then?: () => void) => () => {
      this.close();
      then?.();
    };
    ui.left.onTap(ends(leftCallback));
    ui.right.onTap(ends(rightCallback));
    ui.close.onTap(ends(callback));
    ui.people.visible = type !== 2;
    if (type === 2) this.showRefund();
    else this.showPeople();
  }

  private showPeople(): void {
    const { heroId, switchId, lent } = this.inData;
    const { ui } = this;
    // A borrowed hero uses no place of the player's; stage and level then come from `lent`, and
    // the power is hidden.
    const place = lent ? undefined : placeOf(this.inData);
    const heroes = getModel("HeroesModel");
    const stage = place ? heroes.getGridStageByGridId(place.heroGridId) : (lent?.stage ?? 0);
    const level = place ? heroes.getGridLevelByGridId(place.heroGridId) : lent?.level;
    // The newcomer shows with what will be theirs a moment later.
    const crew = [heroId, ...(switchId ? [switchId] : [])];
    ui.crew.show(crew, ({ figure, name, power }, id) => {
      figure.pic = standing(id);
      name.text = HeroesUtils.nameOf(id, stage);
      name.style = HeroesUtils.nameStyle(id);
      power.icon = "tex/ui/icon/power";
      power.visible = !lent;
      power.show(powerOn(id, place));
    });
    ui.apron.visible = !!switchId;
    ui.level.text = level ? levelText(level) : "";
    ui.words.text = lent
      ? I18N("借来的伙计，个个都是巅峰状态")
      : switchId
        ? I18N("等级、阶级和装备都留下，围裙还是热的")
        : I18N("谁来接班，等级和装备就归谁");
  }
  /** All that the hero's levels and ranks have cost. */
  private showRefund(): void {
    const { level, stage } = getModel("HeroesModel").getDataById(this.inData.heroId, this.inData.formationType)!;
    // One cost for each stage already taken: at stage 3 these are the costs from 0, 1 and 2. A
    // missing cost counts as 0.
    const stages = Array.from({ length: stage }, (_, taken) => nextStageCost("hero", taken) ?? 0);
    const spent: Price[] = [
      [HeroesUtils.itemLevelId, level > 1 ? levelCost("hero", 1, level) : 0],
      [HeroesUtils.itemStageId, stages.reduce((sum, cost) => sum + cost, 0)],
    ];
    this.ui.words.text = I18N("花掉的全部还给您");
    // A hero at level 1 and stage 0 has cost nothing, so the list is empty and the whole block
    // stays hidden.
    const returned = spent.filter(([, count]) => count > 0);
    this.ui.back.visible = returned.length > 0;
    this.ui.refund.show(returned);
  }
}
