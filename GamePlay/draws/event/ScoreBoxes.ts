/*
 * Draws the score bar with its take-away boxes and opens them. Each refresh reads score, taken
 * boxes and luck from the model, so nothing is remembered here between refreshes. A tap on a ready
 * box asks the server to open it, and a tap on another one explains its content.
 */
import type { StarBox } from "#content/tables/draws/ssrBox";
import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { ask } from "#net/ask";
import { barFill } from "#uikit/barFill";
import { itemPicture } from "#uikit/icons/itemLook";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { showRewardView } from "#uikit/rewards";
import { LUCK, MARKS } from "./eventRules";
import type prefab from "./LimitTimeDrawView.prefab";

type Parts = Pick<Ui<typeof prefab>, "points" | "filled" | "cartons" | "medal" | "luck">;

/** The bar, and how short it can be. */
const [BAR, LEAST] = [616, 36];
/**
 * Scale of the crate at the last mark.
 */
const LAST = 1.16;

/** Points from draws open take-away boxes; a clover in one multiplies the pieces of the star. */
export class ScoreBoxes {
  private readonly model = getModel("LimitTimeDrawModel");

  constructor(
    private readonly ui: Parts,
    private readonly openId: number,
    private readonly themeId: number,
  ) {
    ui.medal.onTap(() => ShowTips(format(Lang("LIMIT_RECRUIT_LUCK"), this.luck)));
  }
  private get luck(): number {
    return this.model.getBaojiNum(this.model.getActData(this.openId), this.themeId);
  }

  refresh(): void {
    const { ui, model, openId, themeId } = this;
    // Without data for the theme the score is 0 and no box counts as taken.
    const { score = 0, hasTaken = {} } = model.themeOf(openId, themeId) ?? {};
    const boxes = model.getBoxList(model.getActData(openId), themeId);
    const needs = boxes.map((box) => box.score);
    // The filling is worked out with the same MARKS that place the crates, so both follow one
    // scale even where the boxes' needs are unevenly spaced.
    const fill = barFill(score, needs, MARKS);
    ui.points.text = score;
    ui.filled.visible = fill > 0;
    // A fill of 0.5 is 308 wide; one of 0.02 would be about 12 and is held at 36, the height of
    // the bar.
    ui.filled.node.replace({ w: Math.max(BAR * fill, LEAST) });
    ui.medal.visible = this.luck > 0;
    ui.luck.text = `×${this.luck}`;
    ui.cartons.show(boxes, (cell, box, i) => {
      // The last place goes by the marks, not by the boxes, and there must be a mark for every box
      // shown.
      const isLast = i === MARKS.length - 1;
      const taken = !!hasTaken[box.id];
      // Reaching the need exactly is enough.
      const ready = !taken && score >= box.score;
      const lucky = box.giftType === LUCK;
      const paper = `${taken ? "open" : "shut"}${isLast ? "Last" : ""}` as const;
      cell.crate.node.replace({ x: BAR * MARKS[i]! });
      cell.crate.node.scale = isLast ? LAST : 1;
      cell.paper.pic = `tex/guest/${paper}`;
      cell.halo.visible = ready;
      cell.halo.pic = lucky ? "tex/guest/lucky" : "tex/guest/ready";
      cell.tick.visible = taken;
      cell.clover.visible = lucky && !taken;
      cell.gift.visible = !lucky && !taken;
      if (!lucky) cell.gift.pic = itemPicture(box.gift[0]);
      // For luck the number is the factor in gift[0], otherwise the count in gift[1].
      cell.amount.text = taken ? "" : `×${lucky ? box.gift[0] : box.gift[1]}`;
      cell.amount.style = lucky ? "guestLuckSmall" : "onPicture";
      cell.dot.show(ready);
      cell.need.text = box.score;
      cell.need.node.replace({ x: BAR * MARKS[i]! });
      cell.crate.onTap(() => (ready ? this.open(box) : explain(box)));
      // A hop repeats without end, so the old one must stop first; otherwise they would pile up
      // with every refresh, and a box already opened would go on hopping.
      stopTweens(cell.crate.node);
      if (ready) hop(cell.crate.node);
    });
  }
  /** All that can be opened at once. Of luck there is nothing to hold: its medal says it. */
  private open({ stage }: StarBox): void {
    const { openId, themeId, ui } = this;
    // The request takes the box's stage as its id, while hasTaken is keyed by the box's own id.
    ask("TimeLimitDrawServer", "TakeScoreReward", { openId, themeId, id: stage }, ({ show }) => {
      // An empty list means that the boxes brought luck alone, so the medal swells in place of a
      // reward screen.
      if (show.length) return showRewardView({ rewardData: show });
      ShowTips(format(Lang("LIMIT_RECRUIT_LUCK"), this.luck));
      tween(ui.medal.node).to(0.12, { scale: 1.5 }).to(0.3, { scale: 1 }, "backOut").start();
    });
  }
}

/**
 * Three turns of 0.08 s and a rest of 1.4 s make a round of 1.64 s.
 */
const hop = (node: Node): void =>
  tween(node)
    .repeat(Number.POSITIVE_INFINITY, (t) =>
      t.to(0.08, { angle: 5 }).to(0.08, { angle: -5 }).to(0.08, { angle: 0 }).delay(1.4),
    )
    .start();
function explain({ giftType, gift: [first, count = 1] }: StarBox): void {
  // In a luck box the first value is a factor and not an item, so there are no item details to
  // show.
  if (giftType === LUCK) ShowTips(format(Lang("LIMIT_RECRUIT_LUCK"), first));
  else globalShowItemDetailHint({ itemId: first, count });
}
