/*
 * Draws the list of streamers from the model: one who can join goes into the large set at the top,
 * the rest into the grid below. Each `draw` works everything out anew from the roster, so the only
 * state kept between draws is who has already been greeted. Cells are filled either by `fill` or,
 * for the id 0, by `pigeonsOwn`, and both set the same parts so that a cell can change from one to
 * the other. A tap on a set with a streamer opens the detail view.
 */
import { BEAR } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import type { CellOf } from "#engine/list/TableView";
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { Lang } from "#main/text";
import { FreshLayer } from "#uikit/FreshLayer";
import { joinsByTasks } from "../rules/joining";
import type prefab from "./VtuberLayer.prefab";

type Cell = CellOf<View<"VtuberLayer">["ui"]["sets"]>;
/** The place of somebody who is on no list. */
const NOBODY = 0;
/**
 * Must equal the `columns` of the grid in the prefab, or the check for a full last row goes wrong.
 */
const COLUMNS = 3;

/** Television sets on their shelves: who can join leans out of the largest one. */
export class VtuberLayer extends FreshLayer<typeof prefab, unknown> {
  private readonly model = getModel("VtuberModel");
  /** Who has leaned out of the large set already. */
  private greeted = 0;

  protected draw(): void {
    const { model, ui } = this;
    const joins = model.getUnlockVtubers();
    const all = model.getRoster();
    // The first in roster order who can join and has no record yet; further ones stay in the grid,
    // where they glow.
    const first = all.find((id) => joins[id] && !model.getVtuberById(id));
    const others = all.filter((id) => id !== first);
    // The extra set fills a gap in the last row: 7 others become 8, while 6 stay 6. With nobody in
    // front it is added even to full rows, so 6 become 7.
    if (!first || others.length % COLUMNS) others.push(NOBODY);
    // Room and large set take turns, so exactly one of them takes up space at the top.
    ui.room.visible = !first;
    ui.front.visible = !!first;
    if (first) this.showFront(first);
    // The id 0 is falsy, which sends it to `pigeonsOwn` and makes a tap on it do nothing.
    ui.sets.show(others, (cell, id) => (id ? this.fill(cell, id, !!joins[id]) : pigeonsOwn(cell)), {
      whole: (id) => id && open(id),
    });
  }

  private showFront(id: number): void {
    const { ui } = this;
    const { name, qu, icon, bubble1 } = tab.vtuber[id]!;
    ui.case.pic = `tex/streamers/case/${qu}` as Picture;
    ui.guest.pic = `tex/streamers/figure/${icon}` as Picture;
    ui.frontName.text = Lang(name);
    ui.hi.text = Lang(bubble1);
    const [have, need] = this.pieces(id);
    // A need of 0 means joining by tasks, or no amount given, and then there is no bar to fill.
    ui.frontBar.visible = need > 0;
    ui.frontBar.show(have, need);
    ui.front.onTap(() => open(id));
    // Texts and pieces above are renewed on each draw, but the clip must not start over while the
    // same streamer stays in front.
    if (id === this.greeted) return;
    this.greeted = id;
    playClip(ui.front.node, "comes", () => playClip(ui.front.node, "glows"));
  }
  /** Of those who come for pieces; nothing of the others. */
  private pieces(id: number): readonly [have: number, need: number] {
    // The first condition is read by position: the second entry is the item, the third the amount.
    // An empty condition list throws here.
    const [, piece, need = 0] = tab.vtuber[id]!.condition[0]!;
    return joinsByTasks(id) ? [0, 0] : [getModel("ItemModel").getItemNumById(piece), need];
  }

  private fill(cell: Cell, id: number, joins: boolean): void {
    const { name, qu, icon } = tab.vtuber[id]!;
    const streamer = this.model.getVtuberById(id);
    // Three states come out of this: off, ready to join, and, when both are false, already joined.
    const [isOff, canJoin] = [!streamer && !joins, !streamer && joins];
    cell.set.pic = `tex/streamers/set/${isOff ? "off" : qu}` as Picture;
    cell.who.pic = `tex/streamers/bust/${icon}` as Picture;
    cell.dark.visible = isOff;
    cell.shine.visible = !isOff;
    cell.glow.visible = cell.join.visible = canJoin;
    cell.name.text = Lang(name);
    cell.name.style = isOff ? "offSet" : "onSet";
    cell.knob.pic = `tex/streamers/knob${isOff ? "Off" : ""}`;
    cell.level.visible = !!streamer;
    cell.level.text = streamer?.level ?? "";
    cell.lock.visible = isOff;
    // Shown again because `pigeonsOwn` hides them; without this a cell that was the extra set
    // before would stay without name and knob.
    cell.knob.visible = cell.name.visible = true;
    cell.fake.visible = false;

    const byTasks = !streamer && joinsByTasks(id);
    cell.tasks.visible = byTasks;
    cell.bar.visible = !byTasks;
    if (streamer) {
      const { needExp, maxLvNeedExp = 0 } = this.model.getVtuberUpgradeExp(id, streamer.level);
      cell.bar.color = "main";
      // Where there is no `needExp`, the bar measures against `maxLvNeedExp`, or 0 if that is
      // missing too.
      cell.bar.show(streamer.extraExp, needExp ?? maxLvNeedExp, "");
    } else {
      cell.bar.color = canJoin ? "good" : "second";
      cell.bar.show(...this.pieces(id));
    }
    // Only those who have joined get a reason; the others can have the red dot through `canJoin`
    // alone.
    const reason = streamer && this.reason(id);
    cell.mark.visible = !!reason;
    if (reason) cell.mark.pic = `tex/streamers/mark/${reason}`;
    cell.red.show(canJoin || !!reason);
  }
  /** Why the player should look: its picture. */
  private reason(id: number): "box" | "letter" | "star" | "bear" | "flowers" | undefined {
    // The order decides which picture wins. A streamer at a breakthrough shows the star or
    // nothing, so a waiting letter stays unmarked until that step is done.
    const { model } = this;
    if (model.getVtuberLevelReward(id)) return "box";
    if (model.getVtuberIsBreak(id)) return model.getVtuberCanBreak(id) ? "star" : undefined;
    if (model.getVtuberChatRedPoint(id)) return "letter";
    if (!model.getVtuberCanUpgrade(id)) return undefined;
    return getModel("ItemModel").getItemNumById(BEAR) ? "bear" : "flowers";
  }
}

const open = (selvtuberId: number): void => ShowView("vtuber", "VtuberDetailView", { selvtuberId });

/** He built it himself, and nothing happens there. */
function pigeonsOwn(cell: Cell): void {
  // Every part that `fill` may have switched on has to be listed here, or it would still show on
  // the extra set.
  for (const part of ["who", "dark", "shine", "glow", "join", "level", "lock", "knob", "bar", "tasks", "mark"] as const)
    cell[part].visible = false;
  cell.red.show(false);
  cell.set.pic = "tex/streamers/fake";
  cell.name.visible = false;
  cell.fake.visible = true;
}
