import { HERBS, HONEY, TEST_TUBES } from "#content/items";
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { BarTabs } from "../../treasures/collection/BarTabs";
import type prefab from "./UnionSceneView.prefab";

const model = () => getModel("UnionSceneModel");
const tabs: readonly LayerTab[] = [
  { group: "unionScene", layer: "UnionUpgradeLayer", red: () => model().checkUpgradeRedPoint() },
  {
    group: "unionScene",
    layer: "UnionForGingLayer",
    red: () => model().checkForGingRedPoint(),
    closed: () => SystemUtils.whyClosed("unionResearch"),
  },
];
const [RECIPES, RESEARCH] = [1, 2];

/** The guild's test kitchen: a recipe for each job, and a shelf of spices for everybody. */
export class UnionSceneView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [diamonds, { type: 1, id: HERBS }, { type: 1, id: HONEY }],
    };
  }
  override oninit(): void {
    const { place, recipes, research } = this.ui;
    const looks = [
      { name: I18N("配方"), icon: "tex/kitchen/drink" },
      { name: I18N("研究"), icon: itemPicture(TEST_TUBES) },
    ];
    const parts = new TabLayers(this, new BarTabs([recipes, research], looks), place, tabs);
    const onlyResearch = model().checkForGingRedPoint() && !model().checkUpgradeRedPoint();
    parts.choose(onlyResearch ? RESEARCH : RECIPES);
    // Whoever is no longer in the guild has no business here.
    const draw = () => (getModel("UnionModel").checkHasUnion() ? parts.showReds() : this.close());
    this.keepDrawn(draw, "UnionSceneModel", "ItemModel", "UnionModel");
  }
}
