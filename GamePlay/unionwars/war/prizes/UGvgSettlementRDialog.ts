import { LOSERS_BOX, WINNERS_BOX } from "#content/items";
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { SC_ClashSettle, SettleBox } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { fitList } from "#uikit/fitList";
import { IconUtils } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { playerName } from "#uikit/playerName";
import { closeWithGuild } from "../../../union/closeWithGuild";
import type prefab from "./UGvgSettlementRDialog.prefab";

const COLUMNS = 4;
interface Box {
  id: number;
  taken?: SettleBox & { by: number };
}

/** After the war: a box for each who was signed up, and whoever comes first chooses. */
export class UGvgSettlementRDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("UnionGvgModel");
  /** A tie counts as won. */
  private readonly won = (this.model.getEnterMe().info?.score ?? 0) >= (this.model.getEnterEnemy().info?.score ?? 0);
  private readonly box = this.won ? WINNERS_BOX : LOSERS_BOX;

  override oninit(): void {
    const { ui, won } = this;
    closeWithGuild(this);
    ui.title.text = itemName(this.box);
    ui.whose.text = won ? I18N("我们赢了！") : I18N("下次一定赢");
    fitList(ui.boxes, Math.ceil(this.count / COLUMNS));
    this.keepDrawn(() => this.draw(), "UnionGvgModel");
    this.tellTime();
    this.delayCall(1000, () => this.tellTime());
  }
  private get count(): number {
    return this.model.getEnterMe().sign?.signUpNum ?? 0;
  }

  private draw(): void {
    const { ui, model, count } = this;
    const taken = new Map(
      Object.entries(model.boxes).map(([by, box]) => [box.gridId, Object.assign(box, { by: Number(by) })]),
    );
    const boxes = Array.from({ length: count }, (_, i): Box => ({ id: i + 1, taken: taken.get(i + 1) }));
    const people = model.fightersById(model.getEnterMe());
    ui.opened.text = format(I18N("已开 {0}/{1}"), taken.size, count);
    const closed = itemPicture(this.box);
    ui.boxes.show(
      boxes,
      (cell, { taken }) => {
        const prize = taken && tab.unionPvpResult[taken.tbId || 1];
        cell.closed.visible = !prize;
        cell.closed.pic = closed;
        cell.item.visible = !!prize;
        if (prize) IconUtils.updateItem(cell.item, { itemId: prize.item, count: prize.num, click: 2 });
        cell.star.visible = !!prize?.spe;
        cell.who.text = taken ? playerName(people.get(taken.by)?.name ?? "") : "";
      },
      { closed: ({ id }) => this.open(id) },
    );
  }
  private tellTime(): void {
    const left = DateTool.secondsTo(this.model.settlementTime);
    this.ui.wait.visible = left > 0;
    this.ui.wait.text = left > 0 ? format(I18N("{0}后开箱"), DateTool.getTiming(left, 1)) : "";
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
