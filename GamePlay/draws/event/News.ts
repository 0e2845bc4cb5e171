/*
 * Shows the news of other players' draws one after another in the pill above the bar. A timer
 * moves on through the model's list, and each later line rolls in as the old one leaves.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { AnyView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import type { TimeLimitDrawHistoryInfo } from "#proto/gen/messages";
import { itemName } from "#uikit/itemName";
import { playerName } from "#uikit/playerName";
import type prefab from "./LimitTimeDrawView.prefab";

/** ms for which a line stands, seconds in which it rolls away, and how far. */
const [STANDS, ROLLS, FAR] = [3500, 0.25, 44];

/** What others on this server have drawn, one line at a time. */
export class News {
  /**
   * Index of the line on show; -1 until there has been one, which then appears without rolling.
   */
  private at = -1;

  constructor(
    view: AnyView,
    private readonly ui: Pick<Ui<typeof prefab>, "newsPill" | "line" | "who" | "what" | "puzzle">,
  ) {
    this.next();
    view.delayCall(STANDS, () => this.next());
  }

  private next(): void {
    const { newsPill, line } = this.ui;
    // Read anew at each turn, since pushes change the list in between.
    const all = getModel("LimitTimeDrawModel").getBroadcastList();
    newsPill.visible = all.length > 0;
    if (!all.length) return;
    const isFirst = this.at < 0;
    // Wraps by the present length: after index 4 of 5 comes 0, and a list that got shorter is not
    // overrun.
    this.at = (this.at + 1) % all.length;
    const one = all[this.at]!;
    if (isFirst) return this.say(one);
    // Ends a roll still under way, so two do not pull at the same line.
    stopTweens(line.node);
    // The text changes at 44, beyond the 40 high window, and the line then enters from the other
    // side.
    tween(line.node)
      .to(ROLLS, { y: FAR })
      .call(() => this.say(one))
      .set({ y: -FAR })
      .to(ROLLS, { y: 0 })
      .start();
  }
  private say({ name = "", itemId = 0, itemNum = 0 }: TimeLimitDrawHistoryInfo): void {
    const { who, what, puzzle } = this.ui;
    const { hero } = tab.item[itemId] ?? {};
    who.text = format(Lang(`LIMIT_RECRUIT_BROADCAST${hero ? 2 : 1}`), playerName(name));
    puzzle.visible = !!hero;
    // Pieces belong to a hero and show the hero's name with their number; other items show their
    // own name.
    what.text = hero ? `${itemName(hero)} ×${itemNum}` : itemName(itemId);
  }
}
