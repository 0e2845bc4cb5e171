import { LOSERS_BOX, WINNERS_BOX } from "#content/items";
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import type { SC_ClashSettle, SettleBox } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { fitList } from "#uikit/fitList";
import { IconUtils } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import { playerName } from "#uikit/playerName";
import { closeWithGuild } from "../../../union/closeWithGuild";
import type prefab from "./UGvgSettlementRDialog.prefab";

const COLUMNS = 3;
/** In ms: another present begs to be picked. */
const NEXT = 2000;
const [RISE, GROWN, TILT] = [16, 1.14, 7];
interface Box {
  id: number;
  taken?: SettleBox & { by: number };
}
type Cell = CellOf<View<"UGvgSettlementRDialog">["ui"]["boxes"]>;

/** After the clash: a present for each who was signed up, and whoever comes first chooses. */
export class UGvgSettlementRDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("UnionGvgModel");
  /** A tie counts as won. */
  private readonly won = (this.model.getEnterMe().info?.score ?? 0) >= (this.model.getEnterEnemy().info?.score ?? 0);
  /** The present that hops: its number, from 1. */
  private begging = 0;

  override oninit(): void {
    const { ui, won } = this;
    closeWithGuild(this);
    ui.title.text = itemName(won ? WINNERS_BOX : LOSERS_BOX);
    fitList(ui.boxes, Math.ceil(this.count / COLUMNS));
    this.keepDrawn(() => this.draw(), "UnionGvgModel");
    this.delayCall(1000, () => this.tellTime());
    this.beg();
    this.delayCall(NEXT, () => this.beg());
  }
  private get count(): number {
    return this.model.getEnterMe().sign?.signUpNum ?? 0;
  }
  private get isOpen(): boolean {
    return DateTool.secondsTo(this.model.settlementTime) <= 0;
  }
  private get hasOne(): boolean {
    return !!this.model.getData().hasTaken;
  }
  private get all(): Box[] {
    const taken = new Map(
      Object.entries(this.model.boxes).map(([by, box]) => [box.gridId, Object.assign(box, { by: Number(by) })]),
    );
    return Array.from({ length: this.count }, (_, i): Box => ({ id: i + 1, taken: taken.get(i + 1) }));
  }

  private draw(): void {
    const { ui, model, all } = this;
    const people = model.fightersById(model.getEnterMe());
    ui.opened.text = format(I18N("已开 {0}/{1}"), all.filter(({ taken }) => taken).length, all.length);
    this.tellTime();
    ui.boxes.show(all, (cell, box) => this.fill(cell, box, people.get(box.taken?.by ?? 0)?.name ?? ""), {
      closed: ({ id }) => this.open(id),
    });
  }
  private fill(cell: Cell, { id, taken }: Box, name: string): void {
    const prize = taken && tab.unionPvpResult[taken.tbId || 1];
    const begs = !prize && id === this.begging;
    cell.closed.visible = !prize;
    cell.light.visible = cell.hand.visible = begs;
    cell.item.visible = !!prize;
    if (prize) IconUtils.updateItem(cell.item, { itemId: prize.item, count: prize.num, click: 2 });
    cell.star.visible = !!prize?.spe;
    cell.who.text = taken ? playerName(name) : "";
    const { node } = cell.closed;
    if (begs || node.scale === 1) return;
    stopTweens(node);
    Object.assign(node, { scale: 1, angle: 0, y: node.laidY });
  }
  /** Until the boxes open it says when; then what to do. */
  private tellTime(): void {
    const left = DateTool.secondsTo(this.model.settlementTime);
    const { says } = this.ui;
    if (left > 0) says.text = format(I18N("{0}后开箱"), DateTool.getTiming(left, 1));
    else says.text = this.hasOne ? "" : I18N("挑一个！");
  }
  /** Another one each time, as long as there is one to pick. */
  private beg(): void {
    const { ui, all } = this;
    const closed = this.isOpen && !this.hasOne ? all.filter(({ taken }) => !taken) : [];
    const later = closed.filter(({ id }) => id > this.begging);
    const next = (later[Math.min(later.length - 1, 2)] ?? closed[0])?.id ?? 0;
    if (next === this.begging) return;
    this.begging = next;
    this.draw();
    const cell = ui.boxes.cells.find(({ at }) => at === next - 1)?.ui as Cell | undefined;
    if (!cell) return;
    const { node } = cell.closed;
    const { laidY: y } = node;
    stopTweens(node);
    tween(node)
      .to(0.16, { scale: GROWN, angle: TILT, y: y + RISE }, "quadOut")
      .to(0.14, { angle: -TILT, y })
      .to(0.14, { angle: TILT, y: y + RISE }, "quadOut")
      .to(0.2, { angle: TILT / 2, y }, "backOut")
      .start();
  }

  private open(id: number): void {
    const opened = ({ info }: SC_ClashSettle) => {
      this.model.refreshTakenInfos(info?.takenInfos);
      this.model.reflashData();
    };
    // It lies there before everybody's eyes.
    claim("ClashServer", "TakeSettlementReward", { id }, opened, { type: 2 });
  }
}
