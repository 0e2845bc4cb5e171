import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { claim } from "#uikit/claim";
import { hideFingerLayer, showFingerLayer } from "#uikit/overlays/finger";
import type { DigSite } from "./DigSite";
import type { MineDigView } from "./MineDigView";
import { keyOf, type Place } from "./shaft";

/** Where the way from the surface ends, and what is said after that. */
const START: Place = { row: 6, column: 1 };
const TALK = 401;
/** The words leave room for whoever digs. */
const ABOVE = 320;
/** ms until it is shown, and until somebody has something to say. */
const [SOON, AFTER] = [1000, 700];

/** What the first visit brings, and the one cell with which all begins. */
export class FirstVisit {
  constructor(
    private readonly view: MineDigView,
    private readonly site: DigSite,
  ) {}

  begin(): void {
    const model = getModel("MineDigModel");
    if (!model.firstInView()) return;
    model.setFirstInView(false);
    claim("MiningAdventureServer", "GetInitItem", {}, undefined, { type: 2 });
    if (!this.site.digging.mine.lowestY) this.view.delayCall(SOON, () => this.teach(), 1, "teach");
  }
  private teach(): void {
    const { spot, lesson, told, veil, map } = this.view.ui;
    lesson.visible = true;
    const at = this.site.map.spot(START).toWorld();
    const { x, y } = lesson.node.toLocal(at.x, at.y);
    spot.node.replace({ x, y });
    spot.node.scale = map.node.scale;
    told.node.replace({ y: y + ABOVE });
    const point = () => showFingerLayer(spot.node, { scale: 0.7, angle: -17 });
    this.view.atEnd(hideFingerLayer);
    point();
    // A tap beside it only shows the finger again.
    veil.node.touch = {
      end: ({ x, y }) => (keyOf(this.site.map.cellAt(x, y)) === keyOf(START) ? this.dig() : point()),
    };
  }
  private dig(): void {
    this.view.ui.lesson.visible = false;
    hideFingerLayer();
    this.site.dig(START, true);
    this.view.delayCall(AFTER, () => ShowDialog("guide", "TalkDialog", { talks: [TALK] }), 1, "talk");
  }
}
