/*
 * Shows the player's treasures on shelves in one of four orders, with their power above. The sort
 * button opens a menu; a choice there closes it, stores the new order and draws the shelves again
 * from the top.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { FreshLayer } from "#uikit/FreshLayer";
import { setPowerNumberShow } from "#uikit/numbers";
import { Treasure_SortType } from "../models/TreasureLists";
import { showCollection } from "./showCollection";
import type prefab from "./TreasureOptLayer1.prefab";

/**
 * The keys are the values handed to the model as sort type, and types gives their order in the
 * menu.
 */
const names = { 1: "品质", 2: "属性", 3: "类型", 4: "等级" } as const;
const types = [1, 2, 3, 4] as const;

/** Everybody who is awake, and who could be. */
export class TreasureOptLayer1 extends FreshLayer<typeof prefab, object> {
  private sortType: Treasure_SortType = Treasure_SortType.quality;

  override oninit(): void {
    const { ui } = this;
    ui.by.onTap(() => this.openChoices(!ui.choices.visible));
    ui.outside.onTap(() => this.openChoices(false));
    ui.bonuses.onTap(() => ShowDialog("treasure", "TreasureAttrDetail"));
    super.oninit();
  }
  /**
   * Fills the menu even when closing, so the highlighted line follows sortType at the next
   * opening.
   */
  private openChoices(on: boolean): void {
    const { choices, outside, options } = this.ui;
    choices.visible = outside.visible = on;
    options.show(
      types,
      ({ option }, type) => {
        option.text = I18N(names[type]);
        option.style = type === this.sortType ? "tabOn" : "tab";
      },
      {
        option: (type) => {
          // Close first: the line that was just tapped must not leave the menu open when the order
          // stays the same.
          this.openChoices(false);
          this.refreshScroByType(type);
        },
      },
    );
  }
  refreshScroByType(type: Treasure_SortType): void {
    // The same order again changes nothing, and the list keeps its scroll position.
    if (type === this.sortType) return;
    this.sortType = type;
    this.draw();
    this.ui.shelves.scrollTo(0);
  }

  protected draw(): void {
    const { ui } = this;
    const model = getModel("TreasureModel");
    ui.byWord.text = I18N(names[this.sortType]);
    ui.power.text = setPowerNumberShow(model.getShowPower());
    const [rows, , ids] = model.getTreasures(this.sortType);
    // Whoever is in ids can be leafed through with the others; one outside it, such as a sleeper,
    // gets a list of its own.
    const look = (id: number) => model.openTreaInfoPanel(id, ids.includes(id) ? ids : [id]);
    // Sleepers fill the shelves only in the order by quality.
    const asleep = this.sortType === Treasure_SortType.quality ? model.getAsleep() : [];
    showCollection(ui, rows, "TREASURE_NONE", look, asleep);
  }
}
