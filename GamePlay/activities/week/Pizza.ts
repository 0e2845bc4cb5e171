/*
 * Draws the week as a ring of slices and moves it. `show` fills the slices, turns the ring until
 * the day in front lies at the bottom, and then swaps that slice for a larger one if it can be
 * claimed. `eat` plays the end of that larger slice and reports back, after which the owner calls
 * `show` again with the new week. Taps are passed on with their day, and what they mean is decided
 * outside.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { updateItem } from "#uikit/IconUtils";
import type { ItemCell } from "#uikit/pieces/cells";
import type prefab from "./SevenLoginView.prefab";
import { CHOICE, canTake, DAYS, dayInFront, days, type Week } from "./weekRules";

type Parts = Pick<Ui<typeof prefab>, "slices" | "today" | "dough" | "art" | "gift" | "dot" | "web" | "rays" | "beak">;

const STEP = 360 / DAYS;
/** Seconds in which it turns on by a day, and for a bite. */
const [TURN, BITE] = [0.4, 0.12];
/** Distances of gifts and numbers from its middle. */
const [GIFT, NUMBER] = [190, 302];
/**
 * Opacity out of 255 for gifts already eaten, about three quarters.
 */
const EATEN = 190;

/** A slice for each day, clockwise; the one in front is pulled out while it waits. */
export class Pizza {
  /**
   * Days count from 1, so 0 means that nothing was shown yet and the first `show` skips the turn.
   */
  private front = 0;

  constructor(
    private readonly ui: Parts,
    private readonly tap: (day: number) => void,
  ) {}

  show(week: Week): void {
    const { ui, front: before } = this;
    // Ends a turn still under way, whose `pull` would otherwise belong to an older week.
    stopTweens(ui.slices.node);
    const front = dayInFront(week);
    const waits = canTake(week, front);
    const pull = () => {
      // Set when the turn is over, so a `show` that cuts in starts again from the day that lay
      // there before.
      this.front = front;
      this.pullOut(front, waits);
      // The large slice takes this one's place in the ring; `fill` makes it visible again next
      // time.
      ui.slices.cells[front - 1]!.dough.visible = !waits;
      this.place(front);
    };
    // Must come first, as the steps below reach into the cells.
    ui.slices.show(days, (slice, day) => this.fill(slice, week, day), { spot: this.tap, gift: this.tap });
    this.pullOut(front, false);
    this.place(before || front);
    if (!before || before === front) return pull();
    // From day 2 to day 3, halfway through, this places the ring at 2.5.
    tween(ui.slices.node)
      .run(TURN, (t) => this.place(before + (front - before) * t), "sineInOut")
      .call(pull)
      .start();
  }

  private fill(slice: (typeof this.ui.slices.cells)[number], week: Week, day: number): void {
    const isEaten = week.ids.includes(day);
    const isLast = day === DAYS;
    // Three pictures take turns: days 1, 2 and 3 get slice2, slice3 and slice1.
    const whole = isLast ? "tex/week/gold" : (`tex/week/slice${(day % 3) + 1}` as const);
    slice.dough.pic = isEaten ? `tex/week/crust${(day % 2) + 1}` : whole;
    slice.dough.visible = true;
    slice.disc.pic = isEaten ? "tex/week/done" : isLast ? "tex/week/last" : "tex/week/later";
    slice.day.text = day;
    slice.day.style = isLast && !isEaten ? "levelOnCard" : "value";
    showGift(slice, day, isEaten);
  }
  /** `front`: the day that lies there; between two while it turns. */
  private place(front: number): void {
    for (const [i, { dough, spot, disc, day }] of this.ui.slices.cells.entries()) {
      // The day in front gets 180 degrees, which gives x 0 and y -1, the side where the prefab has
      // the large slice. Later days follow clockwise, one `STEP` each.
      const turn = 180 + (i + 1 - front) * STEP;
      const a = (turn * Math.PI) / 180;
      const [x, y] = [Math.sin(a), Math.cos(a)];
      // Clockwise turns are negative for a node's angle. Gifts and numbers are moved but not
      // turned, so they stay upright.
      dough.node.angle = -turn;
      spot.node.setPositionXY(x * GIFT, y * GIFT);
      for (const { node } of [disc, day]) node.setPositionXY(x * NUMBER, y * NUMBER);
    }
  }
  private pullOut(day: number, on: boolean): void {
    const { ui } = this;
    ui.today.visible = ui.rays.visible = on;
    ui.web.visible = on && day < DAYS;
    ui.beak.pic = on ? "tex/week/beakPulls" : "tex/week/beak";
    const { spot, disc, day: number } = ui.slices.cells[day - 1]!;
    for (const part of [spot, disc, number]) part.visible = !on;
    // Pushed back in, the large slice is hidden and its old pictures do not matter.
    if (!on) return;
    ui.dough.pic = day === DAYS ? "tex/week/todayGold" : "tex/week/today";
    ui.dot.show(true);
    showGift(ui, day, false);
  }

  /** The slice in front tears off, and is gone in three bites. */
  eat(done: () => void): void {
    const { node } = this.ui.today;
    // Kept from before the hop, so that the node can go back for the next slice.
    const { y } = node;
    const bite = () => AudioManager.playSound("sound/popcorn");
    this.ui.web.visible = false;
    this.ui.beak.pic = "tex/week/beak";
    tween(node)
      .by(0.2, { y: 30 }, "backOut")
      .call(bite)
      .to(BITE, { scale: 0.72 })
      .call(bite)
      .to(BITE, { scale: 0.4 })
      .call(bite)
      .to(BITE, { scale: 0 })
      .set({ scale: 1, y })
      .call(() => {
        // Hidden before `done`, because `done` may pull out the next slice in this same node.
        this.ui.today.visible = false;
        done();
      })
      .start();
  }
}

/** What a slice brings: a cell, or a picture of its own. */
function showGift({ art, gift }: { art: Parts["art"]; gift: ItemCell }, day: number, isEaten: boolean): void {
  const { gift: things, giftArt, giftType } = tab.wcGift[day]!;
  const [itemId, count] = things[0]!;
  // A picture of its own gives way to the plain item cell once the gift is eaten.
  const drawn = !!giftArt && !isEaten;
  art.visible = drawn;
  art.pic = giftArt ?? "";
  gift.visible = !drawn;
  gift.node.opacity = isEaten ? EATEN : 255;
  const addition = giftType === CHOICE && !isEaten ? { text: "任选一样", pic: "blue" as const } : undefined;
  updateItem(gift, { itemId, count, isGetSp: isEaten, hideLevel: true, hideNewSp: true, addition });
}
