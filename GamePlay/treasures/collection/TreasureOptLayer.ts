import { Setting } from "#content/tab";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import type prefab from "./TreasureOptLayer.prefab";

const tabs: readonly LayerTab[] = [1, 2, 3, 4].map((n) => ({ group: "treasure", layer: `TreasureOptLayer${n}` }));
const [ALL, ALBUM, , RISING] = [0, 1, 2, 3];
/** Setting: with so many treasures it is worth a tab who can have another star. */
const MANY = 24002;

/** The cabinet: everybody, the album, the suits, and who can rise. */
export class TreasureOptLayer extends BaseLayer<typeof prefab, object> {
  private parts!: TabLayers;

  override oninit(): void {
    const { ui } = this;
    this.parts = new TabLayers(this, ui.tabs, ui.place, tabs);
    this.parts.choose(1);
    this.keepDrawn(
      () => {
        this.parts.refresh();
        this.draw();
      },
      "TreasureModel",
      "ItemModel",
    );
    getModel("TreasureModel").enterFlag = true;
  }
  override onShow(): void {
    this.parts.choose(1);
    this.draw();
  }

  private draw(): void {
    const { tabs, says } = this.ui;
    const model = getModel("TreasureModel");
    const canStar = model.checkCanStarRed() > 0;
    tabs.showTab(RISING!, model.hasTreasureNums >= Setting[MANY]);
    tabs.red(ALL!, canStar || (!model.enterFlag && model.checkLevelRed() > 0));
    tabs.red(ALBUM!, model.checkBookRed());
    tabs.red(RISING!, canStar);
    says.text = I18N(this.line());
  }
  /** What is on the cook's mind. */
  private line(): string {
    const model = getModel("TreasureModel");
    const [rows] = model.getCanStarList();
    if (rows[0]?.tag === "canCompose") return "嘘！有人快醒了。";
    if (rows.length) return "有人想要一颗新的星星。";
    if (!model.hasTreasureNums) return "柜子空空的，鸽子很失望。";
    if (model.getSuitList().some(({ id }) => model.checkSuitActive(id))) return "听见了吗？它们在唱歌！";
    return "凑齐一套，它们就唱歌。";
  }
}
