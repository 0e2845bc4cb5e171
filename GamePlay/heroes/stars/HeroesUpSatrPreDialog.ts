import type { Node } from "#engine/Node";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import type { HeroRecord } from "../models/records";
import type prefab from "./HeroesUpSatrPreDialog.prefab";

/** A hero as before, and the stars that the fragments pay. */
export interface Riser {
  heroData: HeroRecord;
  canStarNum: number;
}
export interface RiseData {
  heroList: Riser[];
  /** What lies below; it is hidden while the results show. */
  baseNode?: Node;
  /** After the results. */
  cb?: () => void;
}

/** With the gap below. */
const LINE = 154;
const MOST_LINES = 5;

/** Who gets how many stars, before they do. */
export class HeroesUpSatrPreDialog extends BaseDialog<typeof prefab, RiseData> {
  override oninit(): void {
    const heroes = getModel("HeroesModel");
    // Everybody with the level that the team gives.
    heroes.getHeroData();
    const risers = heroes.getHeroCanUpStarData();
    this.ui.risers.node.replace({ h: LINE * Math.min(risers.length, MOST_LINES) });
    this.ui.risers.show(risers, ({ face, name, cost, now, next }, { heroData: { id, level, star }, canStarNum }) => {
      const { face: picture, quality } = faceLook({ itemId: id });
      face.show({ face: picture, quality, level });
      name.text = HeroesUtils.nameOf(id);
      name.style = HeroesUtils.nameStyle(id);
      cost.text = `-${heroes.getUpStarToLimitCost(id, star).costCount} ${I18N("英雄碎片")}`;
      now.show(star);
      next.show(star + canStarNum);
    });
    this.ui.action.onTap(() => this.raise());
  }
  private raise(): void {
    const { heroList } = this.inData;
    const book = getModel("GuidBookModel");
    const before = book.getHeroCampAttrs(heroList);
    ask("HeroesServer", "HeroOneKeyUpStar", { auto: false }, () => {
      const campList = book.getCampChangeList(before, book.getHeroCampAttrs(heroList));
      this.close();
      ShowDialog("heroesView", "HeroesOneStarUpDialog", { ...this.inData, campList });
    });
  }
}
