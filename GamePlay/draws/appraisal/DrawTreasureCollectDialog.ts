/*
 * Runs the pop-up of one gallery room, whose pool comes in as index. Taps on the two buttons go to
 * Trying, which also tells what a try costs. A change of the draw or item model redraws exhibits,
 * sure line, buttons and receipt, while a tick each second rewrites only the day's count and the
 * wait for the free try.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import { updateItem } from "#uikit/IconUtils";
import type { CostButton } from "#uikit/pieces/CostButton";
import { freeIn, offerDraw } from "../offerDraw";
import type { Batch } from "../prices";
import { triesToday } from "./appraisalRules";
import type prefab from "./DrawTreasureCollectDialog.prefab";
import { showExhibits } from "./showExhibits";
import { Trying } from "./Trying";
import { treasureOdds } from "./treasureOdds";

/** A room of the gallery: who lives there, and tickets that take somebody home. */
export class DrawTreasureCollectDialog extends BaseDialog<typeof prefab, { index: number }> {
  private readonly model = getModel("DrawTreasureModel");
  /**
   * Made in oninit because it needs the pool from inData; refresh reads it, so it has to exist
   * before keepDrawn is called.
   */
  private trying!: Trying;

  override oninit(): void {
    const { ui } = this;
    const { index } = this.inData;
    const { name, des } = tab.treasureConfig[index]!;
    this.trying = new Trying(index);
    ui.title.text = Lang(name);
    ui.about.text = Lang(des!);
    // The odds are worked out at the tap, so they follow the tries made since the pop-up opened.
    ui.preview.onTap(() => ShowDialog("drawCardView", "DrawShowPercentDialog", treasureOdds(index)));
    ui.one.onTap(() => this.trying.try(1));
    ui.ten.onTap(() => this.trying.try(10));
    this.showThings();
    this.keepDrawn(() => this.refresh(), "DrawTreasureModel", "ItemModel");
    this.delayCall(1000, () => this.tick());
  }
  private showThings(): void {
    const treasures = getModel("TreasureModel");
    // Treasures that are not for this player are left out. This is done once on opening; refresh
    // does not repeat it.
    const things = tab.treasureConfig[this.inData.index]!.show.filter(([id]) => treasures.checkTreasureCanShow(id));
    this.ui.things.show(things, ({ thing }, [itemId, count]) => {
      updateItem(thing, { itemId, count, notShowCount: count === 1, hideNewSp: true, click: 2 });
      // Only treasures get this tap, which opens their own panel.
      if (getItemType(itemId) === ConstUtils.itemType.treasure)
        thing.onTap(() => treasures.openTreaInfoPanel(itemId, undefined, true));
    });
  }

  private refresh(): void {
    const { ui, model } = this;
    const { index } = this.inData;
    const { desT } = tab.treasureConfig[index]!;
    showExhibits(ui, index);
    ui.sure.text = format(Lang(desT), model.untilSure(index));
    this.showButton(ui.one, 1);
    this.showButton(ui.ten, 10);
    this.trying.rewards.refresh();
    this.tick();
  }
  private showButton(button: CostButton, count: Batch): void {
    // No cost means that the try is free.
    const cost = this.trying.costOf(count);
    const held = cost && getModel("ItemModel").getItemNumById(cost.item);
    const offer = offerDraw(I18N(count === 1 ? "开启一次" : "开启十次"), cost);
    // The cost text is spread after the offer and so replaces the offer's own: 12 tickets held
    // against a price of 10 read 12/10. The red dot marks a try that is free or can be paid.
    button.show({ ...offer, ...(cost && { cost: `${held}/${cost.count}` }), red: !cost || cost.enough });
  }
  private tick(): void {
    const { index } = this.inData;
    const { limit, freeON } = tab.treasureConfig[index]!;
    const today = format(I18N("今日 {0}/{1}"), triesToday(this.model.getDataById(index)), limit!);
    // Only a room that has free tries at all, and whose free one is used up, gets the waiting time
    // behind the count.
    const waits = freeON && !this.model.isFree(index);
    this.ui.today.text = waits ? `${today} · ${freeIn()}` : today;
  }
}
