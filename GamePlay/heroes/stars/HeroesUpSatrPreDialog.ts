import type { Node } from "#engine/Node";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import { heroPicture } from "#uikit/icons/heroPicture";
import { starTier } from "#uikit/pieces/small";
import type { HeroRecord } from "../models/records";
import { starsCost } from "../rules/starRules";
import type prefab from "./HeroesUpSatrPreDialog.prefab";
import { starShare } from "./starChange";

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
/** The last one is cut: there are more. */
const MOST_LINES = 3.6;
const ON_STAGE = 4;

/** Who gets how many stars, before they do. */
export class HeroesUpSatrPreDialog extends BaseDialog<typeof prefab, RiseData> {
  override oninit(): void {
    const heroes = getModel("HeroesModel");
    // Everybody with the level that the team gives.
    heroes.getHeroData();
    const risers = heroes.getHeroCanUpStarData();
    this.ui.risers.node.replace({ h: LINE * Math.min(risers.length, MOST_LINES) });
    this.ui.risers.show(
      risers,
      ({ face, name, cost, now, next, brings }, { heroData: { id, level, star }, canStarNum }) => {
        const { face: picture, quality } = faceLook({ itemId: id });
        face.show({ face: picture, quality, level });
        // One alone is seen on the stage.
        face.visible = risers.length > 1;
        name.text = HeroesUtils.nameOf(id);
        name.style = HeroesUtils.nameStyle(id);
        cost.text = `${starsCost(star, canStarNum)}`;
        now.show(star);
        next.show(star + canStarNum);
        brings.text = format(I18N("攻击、生命 {0} → {1}"), starShare(star), starShare(star + canStarNum));
      },
    );
    const isAlone = risers.length === 1;
    const stage = isAlone ? this.ui.alone : this.ui.onStage;
    stage.show(risers.slice(0, ON_STAGE), ({ one, star }, { heroData, canStarNum }) => {
      one.show(heroPicture(heroData.id));
      star.pic = `tex/ui/mark/starL${starTier(heroData.star + canStarNum)}`;
    });
    const isOneStar = isAlone && risers[0]!.canStarNum === 1;
    this.ui.action.text = I18N(isOneStar ? "升星" : isAlone ? "给星星" : "一键升星");
    this.showRule(risers);
    this.ui.action.onTap(() => this.raise());
  }
  /** Whoever gets a star of a new colour sees what it is worth. */
  private showRule(risers: readonly Riser[]): void {
    const { rule, newer, older } = this.ui;
    const tiers = risers.map(({ heroData: { star }, canStarNum }) => starTier(star + canStarNum));
    const tier = Math.max(...tiers);
    rule.visible = tier > 1;
    newer.pic = `tex/ui/mark/starM${tier}`;
    older.pic = `tex/ui/mark/starM${Math.max(tier - 1, 1)}`;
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
