import { Setting } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import type prefab from "./TreasureOptLayer.prefab";

const tabs: readonly LayerTab[] = [1, 2, 3, 4].map((n) => ({ group: "treasure", layer: `TreasureOptLayer${n}` }));
const [ALL, ALBUM, , RISING] = [0, 1, 2, 3];
/** Setting: with so many treasures it is worth a tab who can have another star. */
const MANY = 24002;
const LOW = 1450;

/** The cabinet: everybody, the album, the suits, and who can rise. */
export class TreasureOptLayer extends BaseLayer<typeof prefab, object> {
  private parts!: TabLayers;

  override oninit(): void {
    const { ui } = this;
    this.resize();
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

  /** On low screens he is further away: names on the second shelf stay above the bar. */
  override resize(): void {
    const low = screen.h < LOW;
    const { scene, bubble, tail, cook, pigeon } = this.ui;
    scene.node.replace({ h: low ? 166 : 232 });
    bubble.node.replace({ top: low ? 66 : 76, h: low ? 78 : 112, left: low ? 216 : 224 });
    tail.node.replace({ top: low ? 92 : 120, left: low ? 182 : 190 });
    cook.node.replace(low ? { top: 44, w: 186, h: 180, left: 8 } : { top: 62, w: 264, h: 255, left: -10 });
    pigeon.node.replace({ top: low ? 58 : 118 });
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
