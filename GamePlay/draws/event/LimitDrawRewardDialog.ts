/*
 * Shows what a draw brought and, under it, two goals with progress bars. Entries pass through
 * showEntry, which marks the featured ones; the goals are drawn apart from them, from the first
 * open event and its first theme. The model works out the figures, and this class picks which of
 * them to show.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { heroFacePath } from "#uikit/icons/faceLook";
import { itemLook, itemPicture } from "#uikit/icons/itemLook";
import type { ItemCell } from "#uikit/pieces/cells";
import { GetReward } from "#uikit/popups/rewards/GetReward";
import type { RewardEntry } from "#uikit/rewards";
import { LUCK } from "./eventRules";
import type prefab from "./LimitDrawRewardDialog.prefab";

/** What draws have brought, and how far the star's next stars and the next box still are. */
export class LimitDrawRewardDialog extends GetReward {
  /**
   * Narrows the type without creating a field; a plain redeclaration could reset to undefined what
   * the base class has set.
   */
  declare ui: Ui<typeof prefab>;
  private readonly model = getModel("LimitTimeDrawModel");

  override oninit(): void {
    super.oninit();
    // Points come from the draw model, pieces from the items and the current star from the heroes,
    // so the goals depend on three models.
    this.keepDrawn(() => this.showGoals(), "LimitTimeDrawModel", "ItemModel", "HeroesModel");
  }
  /** Whoever everybody came for stands out, and their pieces. */
  protected override showEntry(cell: ItemCell, entry: RewardEntry): void {
    // The base draws the cell first; a featured entry is then shown again with its chosen state,
    // which the base would otherwise overwrite.
    super.showEntry(cell, entry);
    const openId = this.model.getOpenId();
    // Without an open event or a theme row both lists are empty, and no entry is marked.
    const { superGift = [], advanceReward = [] } = (openId !== null && this.model.themeRow(openId)) || {};
    if ([...superGift, ...advanceReward].includes(entry.id))
      cell.show({ ...itemLook({ itemId: entry.id, ...entry }), state: "chosen" });
  }
  private showGoals(): void {
    const openId = this.model.getOpenId();
    if (openId === null) return;
    const actId = this.model.getActId(openId);
    this.showStar(actId);
    this.showBox(openId, tab.ssrMain[actId]!.themeId[0]!);
  }
  /** Of a star whom the player does not know yet, the pieces that make them come. */
  private showStar(actId: number): void {
    const { ui, model } = this;
    const { canShow, heroId, currStar, starStage, num1, num2 } = model.getHeroStarData(actId);
    const { name, fr, cn } = tab.heroBase[heroId]!;
    ui.star.visible = canShow;
    ui.starIcon.pic = heroFacePath(heroId);
    // A hero at 12 stars has starStage 2, so the text names 15 and the bar needs the cost from 12
    // to 15. If the pieces already cover that, the model moves on to stage 3 and 20 stars. A
    // currStar of 0 means the hero is not owned: the bar then compares the pieces in the bag,
    // without those in boxes, with cn.
    const [text, have, need] = currStar
      ? [format(Lang("LIMIT_RECRUIT_STARS"), starStage * 5 + 5), num1, num2]
      : [Lang(name), getModel("ItemModel").getCountByItemId(fr!), cn!];
    ui.starText.text = text;
    ui.starBar.show(have, need);
  }
  private showBox(openId: number, themeId: number): void {
    const { ui, model } = this;
    const { canShow, boxData, num1, num2 } = model.getProRewardData(openId, themeId);
    ui.box.visible = canShow;
    // Once the score has reached the last box there is no next one; the card is hidden by then, so
    // its old content may stay.
    if (!boxData) return;
    const { giftType, gift } = boxData;
    const lucky = giftType === LUCK;
    ui.boxIcon.pic = lucky ? "tex/guest/clover" : itemPicture(gift[0]);
    // A luck box holds its factor in gift[0]; other boxes hold an item there and its count in
    // gift[1].
    ui.boxText.text = format(Lang("LIMIT_RECRUIT_NEXT"), lucky ? gift[0] : gift[1]);
    // The bar counts the whole score: with 120 points and boxes at 100 and 200 it shows 120 of
    // 200, not 20 of 100.
    ui.boxBar.show(num1, num2);
  }
}
