/*
 * Lists the gallery's rooms and opens the pop-up of the one tapped. Whenever the draw, item or
 * user model changes, the rows are picked and sorted afresh and their cells filled again. The
 * tries still missing decide how a cell looks and what a tap does: at 0 the room is open, above
 * that it shows its progress and answers with a tip.
 */
import { tab } from "#content/tab";
import type { TreasurePool } from "#content/tables/draws/treasureConfig";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { rooms } from "./appraisalRules";
import type prefab from "./DrawTreasureCollectView.prefab";
import { showExhibits } from "./showExhibits";

/** The gallery: a room opens for whoever comes to the appraisals often. */
export class DrawTreasureCollectView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";
  private readonly model = getModel("DrawTreasureModel");

  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "DrawTreasureModel", "ItemModel", "UserModel");
  }
  /** Some rooms are a secret until they open, save for VIPs. */
  private get rows(): TreasurePool[] {
    // With openvip 3, a player of VIP 2 sees the room only once untilOpen is 0; without openvip
    // everybody sees it.
    const vip = getModel("UserModel").getViplevel();
    return rooms()
      .filter(({ id, openvip = 0 }) => vip >= openvip || !this.model.untilOpen(id))
      .sort((a, b) => a.open![1] - b.open![1]);
  }

  private refresh(): void {
    const { model } = this;
    this.ui.rooms.show(
      this.rows,
      (cell, { id, name, des, color, open, price1: [ticket, count] }) => {
        // The pair names the pool whose tries count and how many of them the room needs: after 30
        // of 50 the bar gets 30 and 50.
        const [from, need] = open!;
        const away = model.untilOpen(id);
        showExhibits(cell, id);
        cell.plate.pic = `tex/treasure/plate${color}`;
        cell.roomName.text = Lang(name);
        // The cast only satisfies the type; the style follows the room's own colour.
        cell.roomName.style = `shelf${color as 5}`;
        cell.closed.visible = cell.waiting.visible = away > 0;
        cell.open.visible = !away;
        cell.about.text = Lang(des!);
        cell.away.text = format(Lang("TREASURE_ROOM_AWAY"), away);
        cell.way.show(model.getTimesById(from), need);
        const held = getModel("ItemModel").getItemNumById(ticket);
        // Enough means a single try here, while the red dot waits for ten: at a price of 2, 5
        // tickets are enough, but the dot needs 20.
        cell.tickets.show({ icon: itemPicture(ticket), count: held, enough: held >= count });
        cell.red.show(model.showTreasureCollectRedById(id));
      },
      { plate: (row) => this.enter(row), niche: (row) => this.enter(row), open: (row) => this.enter(row) },
    );
  }
  private enter({ id }: TreasurePool): void {
    // The tip names the whole number needed, not the rest that is still missing.
    if (this.model.untilOpen(id)) ShowTips(format(Lang("TREASURE_NEEDTIMES"), tab.treasureConfig[id]!.open![1]));
    else ShowDialog("drawCardView", "DrawTreasureCollectDialog", { index: id });
  }
}
