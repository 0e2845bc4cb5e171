import { tab } from "#content/tab";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { FormationGrid } from "#proto/gen/messages";
import type { Price } from "#uikit/itemRules";
import { HeroesUtils } from "../../heroes/HeroesUtils";
import { standing } from "../board/looks";
import { seatOf } from "../teams";
import { powerOn, type Spot } from "./exchange";
import type prefab from "./FormationCommonDialog.prefab";

export interface CommonData extends Spot {
  /** 1 a hero on the team, 2 what resetting a hero gives back, 3 whoever leaves and whoever comes. */
  type?: 1 | 2 | 3;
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
    const ends = (then?: () => void) => () => {
      this.close();
      then?.();
    };
    ui.left.onTap(ends(leftCallback));
    ui.right.onTap(ends(rightCallback));
    ui.close.onTap(ends(callback));
    ui.people.visible = type !== 2;
    ui.words.visible = type !== 2;
    if (type === 2) this.showRefund();
    else this.showPeople();
  }

  private showPeople(): void {
    const { heroId, switchId, formationType, formationIndex = 0 } = this.inData;
    const { ui } = this;
    const team = getModel("FormationModel").getDataByType(formationType, true)?.[formationIndex];
    const place = seatOf(team, heroId)?.[1];
    const heroes = getModel("HeroesModel");
    const stage = place ? heroes.getGridStageByGridId(place.heroGridId) : 0;
    // The newcomer shows with what will be theirs a moment later.
    const crew = [heroId, ...(switchId ? [switchId] : [])];
    ui.crew.show(crew, ({ figure, name, power }, id) => {
      figure.pic = standing(id);
      name.text = HeroesUtils.nameOf(id, stage);
      name.style = HeroesUtils.nameStyle(id);
      power.icon = "tex/ui/icon/power";
      power.show(powerOn(id, place));
    });
    ui.apron.visible = !!switchId;
    ui.level.text = levelOf(place);
    ui.words.text = switchId ? I18N("等级、阶级和装备都留下，围裙还是热的") : I18N("谁来接班，等级和装备就归谁");
  }
  /** All that the hero's levels and ranks have cost. */
  private showRefund(): void {
    const { level, stage } = getModel("HeroesModel").getDataById(this.inData.heroId, this.inData.formationType)!;
    const spent = (rows: { [n: number]: { cost: number } | undefined }, to: number): number =>
      Array.from({ length: to }, (_, i) => rows[i + 1]?.cost ?? 0).reduce((sum, cost) => sum + cost, 0);
    const back: Price[] = [
      [HeroesUtils.itemLevelId, level > 1 ? spent(tab.heroLevel, level) : 0],
      [HeroesUtils.itemStageId, spent(tab.heroStage, stage)],
    ];
    this.ui.refund.show(
      back.filter(([, count]) => count > 0),
      { addition: { text: I18N("全额") } },
    );
  }
}

const levelOf = (place: FormationGrid | undefined): string =>
  place ? format(I18N("等级 {0}"), getModel("HeroesModel").getGridLevelByGridId(place.heroGridId)) : "";
