import { tab } from "#content/tab";
import { BaseLayer, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask, askInTurn } from "#net/ask";
import { getItemCfg } from "#shared/itemRows";
import { updateItem } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { shortNumber } from "#uikit/numbers";
import { dialogWd1_1 } from "#uikit/openPopups";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { showPowerChange } from "#uikit/rewards";
import { isComplete, stepRow } from "../rules/growth";
import { joinsByTasks } from "../rules/joining";
import { dailyGift } from "../rules/thanks";
import { VtuberUtils } from "../VtuberUtils";
import type prefab from "./VtuberDetailView_Level.prefab";

interface Host {
  view: { playGiftEffect(giftId: number, num: number): void };
  vtuberId: number;
  closeCall(vtuberId: number, bubble: number): void;
}
const TEN = "VTUBER_SEND_TEN_GIFT";
const [JOINS, GROWS, BREAKS] = [1, 2, 3];
const [WAITS, LOST] = [2, 3];
const held = (item: number) => getModel("ItemModel").getItemNumById(item);
const explain = (id: number, closed?: () => void) =>
  ShowDialog("common", "ItemDetailDialog", { id }, undefined, closed);

/** What can be done for a streamer: let them join, give something, or pay for a breakthrough. */
export class VtuberDetailView_Level extends BaseLayer<typeof prefab, Host> {
  private readonly model = getModel("VtuberModel");
  private vtuberId = 0;
  /** The gift in the light: the first that the player has, until another is chosen. */
  private chosen: number | undefined;

  override oninit(): void {
    const { join1, send, ten, through } = this.ui;
    join1.onTap(() => this.activate());
    send.onTap(() => this.give());
    through.onTap(() => this.breakThrough());
    ten.on = !!getLoaclDataWithUId(TEN);
    ten.onTap(() => {
      ten.on = !ten.on;
      setLoaclDataWithUId(TEN, ten.on);
    });
    this.updateView(this.inData);
  }
  updateView({ vtuberId }: Pick<Host, "vtuberId">): void {
    if (vtuberId !== this.vtuberId) this.chosen = undefined;
    this.vtuberId = vtuberId;
    this.updateUI();
  }
  getVtuberState(): number {
    if (!this.model.getVtuberById(this.vtuberId)) return JOINS;
    return this.model.getVtuberIsBreak(this.vtuberId) ? BREAKS : GROWS;
  }
  updateUI(): void {
    const { join, give, break: breaks } = this.ui;
    const state = this.getVtuberState();
    join.visible = state === JOINS;
    give.visible = state === GROWS;
    breaks.visible = state === BREAKS;
    if (state === JOINS) this.showCondition();
    else if (state === GROWS) this.showGifts();
    else this.showCost();
  }

  // ---- who is still to join ----
  private showCondition(): void {
    const { ui, vtuberId: id } = this;
    const { condition, text } = tab.vtuber[id]!;
    const byTasks = joinsByTasks(id);
    const can = !!this.model.getUnlockVtubers()[id];
    ui.join1.color = can ? "main" : "off";
    ui.join1.red = can;
    ui.byTasks.visible = byTasks;
    ui.byPieces.visible = !byTasks;
    if (byTasks) {
      const done = this.model.getVtuberTaskById(id);
      ui.tasks.text = conditions(
        Lang(text!),
        condition.map(([kind, target]) => [done[kind] ?? 0, target]),
      );
      return;
    }
    const [, piece, need = 0] = condition[0]!;
    updateItem(ui.piece, { itemId: piece, count: held(piece), notShowCount: true, click: 2 });
    ui.piece.onTap(() => explain(piece, () => this.updateUI()));
    ui.pieceName.text = Lang(getItemCfg(piece)!.name!);
    ui.pieces.show(held(piece), need);
  }
  private activate(): void {
    const { vtuberId: id } = this;
    if (!this.model.getUnlockVtubers()[id]) return ShowTips(Lang("VTUBER_TEXT_11"));
    ask("VtuberServer", "ActiveVtuber", { id }, () =>
      ShowView("vtuber", "VtuberShowView", { selvtuberId: id }, undefined, () => showPowerChange()),
    );
  }

  // ---- gifts ----
  private showGifts(): void {
    const { ui, vtuberId: id } = this;
    const gifts = tab.vtuber[id]!.gift.map((gift) => tab.vtuberGift[gift]!);
    this.chosen ??= gifts.find(({ item }) => held(item) > 0)?.id;
    ui.gifts.show(
      gifts,
      (cell, { id: gift, item, exp }) => {
        const count = held(item);
        cell.light.visible = gift === this.chosen && count > 0;
        cell.gift.pic = itemPicture(item);
        cell.gift.node.opacity = count ? 255 : 120;
        cell.count.visible = count > 0;
        cell.count.text = shortNumber(count);
        cell.more.visible = !count;
        cell.worth.text = `+${shortNumber(exp)}`;
      },
      {
        gift: ({ id: gift, item }) => {
          if (!held(item)) return explain(item, () => this.updateUI());
          this.chosen = gift;
          this.showGifts();
        },
      },
    );
    const isFull = isComplete(id, this.model.getVtuberById(id)!);
    ui.send.visible = ui.ten.visible = ui.tenToo.visible = !isFull;
    ui.most.visible = isFull;
  }
  private give(): void {
    const { vtuberId: id, chosen } = this;
    const owned = chosen ? held(tab.vtuberGift[chosen]!.item) : 0;
    if (!chosen || !owned) return ShowTips(Lang("VTUBER_TEXT_1"));
    const num = this.ui.ten.on ? Math.min(owned, 10) : 1;
    const { canLvStatus, targetLv, leftExp } = this.model.getVtuberGiftCanUpLevel(id, chosen, num);
    const send = () =>
      askInTurn(tab.vtuber[id]!, "VtuberServer", "SendGift", { id, itemId: chosen, num }, () => {
        this.inData.closeCall(id, 2);
        this.inData.view.playGiftEffect(chosen, num);
      });
    const warning = { [WAITS]: "VTUBER_TEXT_10", [LOST]: "VTUBER_TEXT_12" }[canLvStatus as number];
    if (!warning) return send();
    dialogWd1_1({ title: I18N("提示"), rxdesc: format(Lang(warning), leftExp!, targetLv!), callback1: send });
  }

  // ---- breakthroughs ----
  private showCost(): void {
    const { ui, vtuberId: id } = this;
    const cost = stepRow(this.model.getVtuberNextBreakId(id)!).cost;
    ui.costs.show(cost, (cell, [itemId, count]) => {
      const owned = held(itemId);
      updateItem(cell.cost, { itemId, count, notShowCount: true });
      cell.cost.onTap(() => explain(itemId, () => this.updateUI()));
      cell.have.text = shortNumber(owned);
      cell.have.style = owned < count ? "lackLight" : "gainLight";
      cell.need.text = `/${shortNumber(count)}`;
    });
    const isPaid = cost.every(([item, count]) => held(item) >= count);
    ui.through.color = isPaid ? "main" : "off";
    ui.through.red = isPaid;
  }
  private breakThrough(): void {
    const { vtuberId: id, model } = this;
    const breId = model.getVtuberNextBreakId(id)!;
    const missing = stepRow(breId).cost.find(([item, count]) => held(item) < count);
    if (missing) return explain(missing[0], () => this.updateUI());
    const { lastBreakPoint: lastBreId, level: lastLv } = model.getVtuberById(id)!;
    ask("VtuberServer", "Break", { id }, () => {
      const { closeCall } = this.inData;
      ShowView("vtuber", "VtuberBreakView", { selvtuberId: id, breId, lastBreId, lastLv, closeCall }, undefined, () =>
        VtuberUtils.takeDailyGifts(dailyGift(breId) ? [id] : [], () => showPowerChange()),
      );
    });
  }
}

const [MET, UNMET] = ["<color=%3>", "<color=%4>"];
/** Each task with its progress; those that are not done yet in another color. */
function conditions(text: string, steps: readonly (readonly [done: number, target: number])[]): string {
  const filled = format(text, ...steps.map(([done, target]) => Math.min(done, target)));
  let k = 0;
  return filled.replaceAll(MET, () => {
    const [done, target] = steps[k++] ?? [0, 0];
    return done >= target ? MET : UNMET;
  });
}
