/*
 * Draws the album's level, progress and shelves from TreasureModel and handles taps on them. A tap
 * on a treasure with new stars asks the server for one star's worth; once the answer arrives,
 * stars fly to the badge and a higher level is announced. A tap on the badge claims a waiting
 * reward, or opens the list of rewards if there is none. The layer itself remembers just the last
 * level seen, the treasures at rest and whether the badge shakes.
 */
import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { FreshLayer } from "#uikit/FreshLayer";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { TweenUtils } from "#uikit/TweenUtils";
import type { TreasureItem } from "../models/TreasureLists";
import type { TreasureCell } from "../pieces/TreasureCell";
import { shelvesOf, showShelf } from "../showShelf";
import type prefab from "./TreasureOptLayer2.prefab";
import { takeReward } from "./takeReward";

const STAR = "tex/ui/mark/starL1";
/** After its last star a treasure waits, so that a quick finger does not open it, in ms. */
const REST = 1000;

/** The album: stars of treasures fly into it, and its levels bring presents. */
export class TreasureOptLayer2 extends FreshLayer<typeof prefab, object> {
  private readonly model = getModel("TreasureModel");
  private readonly resting = new Set<number>();
  /**
   * The level last announced. It is read at the start, so that opening the album does not count as
   * a rise.
   */
  private oldLv = 0;
  private shakes = false;

  override oninit(): void {
    const { ui } = this;
    this.oldLv = this.model.getBookLv();
    ui.badge.onTap(() => this.openAlbum());
    super.oninit();
  }

  protected draw(): void {
    this.showTop();
    const [rows] = this.model.getBookList();
    this.ui.shelves.show(shelvesOf(rows), (cell, shelf) =>
      showShelf(
        cell,
        shelf,
        ({ id, cfg }) => ({ id, red: false, fresh: this.model.hasNewStars(id) ? cfg.bookExp : 0 }),
        (item, from) => this.tap(item, from),
      ),
    );
  }
  private showTop(): void {
    const { ui, model } = this;
    const { id, exp, row } = model.getBookRow();
    const due = model.getHasRewardNum();
    ui.level.text = row.lv;
    ui.due.show(due);
    ui.glow.visible = due > 0;
    this.shake(due > 0);
    // A row without exp is the last level: the bar is shown full as 1 of 1, and the next gifts and
    // the special present are hidden.
    if (row.exp) ui.exp.show(exp, row.exp);
    else ui.exp.show(1, 1, I18N("已满级"));
    ui.nextWord.visible = ui.gifts.visible = !!row.exp;
    if (row.exp) ui.gifts.show(row.award);
    this.showSpecial(id);
  }
  /** Something in it wants to get out. */
  private shake(on: boolean): void {
    const { node } = this.ui.badge;
    // showTop runs on each draw, so without this check the clip would be started again while it
    // plays.
    if (on === this.shakes) return;
    this.shakes = on;
    if (on) return playClip(node, "shake");
    stopTweens(node);
    // The clip may be stopped in mid-swing, which would leave the badge tilted.
    node.angle = 0;
  }
  private showSpecial(after: number): void {
    const { ui } = this;
    const [item, row] = this.model.getBookShowId(after - 1);
    ui.special.visible = !!item && !!this.model.getBookRow().row.exp;
    // Visibility is set before this return, so the box is hidden when no special present is left.
    if (!item || !row) return;
    ui.specialIcon.pic = itemPicture(item);
    ui.when.text = format(I18N("图鉴{0}级"), row.lv + 1);
    ui.what.text = itemName(item);
    ui.special.onTap(() => ShowTips(I18N(row.des ?? "")));
  }

  // ---- stars
  private tap({ id }: TreasureItem, from: TreasureCell): void {
    // A resting treasure has no new stars, so without this line the tap would fall through to the
    // info panel.
    if (this.resting.has(id)) return;
    if (this.model.hasNewStars(id)) this.takeStar(id, from.ui.fresh.node);
    else this.model.openTreaInfoPanel(id, this.model.getBookList()[2]);
  }
  private takeStar(id: number, from: Node): void {
    // Measured before asking, because the cell may have been redrawn by the time the answer comes.
    const start = from.toWorld();
    ask("TreasureServer", "TakeAlbumExp", { id, count: 1 }, () => {
      const { badge } = this.ui;
      // This runs after the answer and asks about what is left: with two stars waiting, the first
      // tap sets no rest and the second does.
      if (!this.model.hasNewStars(id)) {
        this.resting.add(id);
        this.delayCall(REST, () => this.resting.delete(id), 1);
      }
      TweenUtils.flyEffect(this.rootNode, STAR, badge.node.toWorld(), start, tab.treasure[id]!.bookExp);
      tween(badge.node).delay(0.4).to(0.1, { scale: 1.15 }, "quadOut").to(0.25, { scale: 1 }, "backOut").start();
      const level = this.model.getBookLv();
      // Exp that does not fill a level ends here, after the stars have flown; from level 4 to 5
      // the sound and the tip follow.
      if (level <= this.oldLv) return;
      this.oldLv = level;
      AudioManager.playSound("sound/starUp");
      ShowTips(I18N("升级成功"));
    });
  }

  // ---- rewards
  private openAlbum(): void {
    if (!this.model.checkBookReward()) return void ShowDialog("treasure", "TreasureBookPreDialog");
    takeReward();
  }
}
