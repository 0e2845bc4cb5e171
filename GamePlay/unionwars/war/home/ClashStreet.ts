/*
 * Draws the street of stalls with their keepers, lamps and flags, and keeps it moving. `show`
 * stores a `StreetLook` and redraws from it; a loop started in `ready` calls `move` every few
 * seconds, which reads that same look to pick a throw or a cheer. A change from "wait" to "on"
 * lights the street step by step, while other calls light it at once.
 */
import { Piece } from "#engine/build";
import { arrangeKids } from "#engine/layout";
import { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { scatter } from "#uikit/pieces/Shine";
import type { ClashPlate, Keeper } from "./ClashPlate";
import type { ClashStall, Whose } from "./ClashStall";
import { ALL_SEEN, type clashStreetKids } from "./parts";

export type Stage = "wait" | "on" | "over";
export interface StreetLook {
  ours: readonly Keeper[];
  theirs: readonly Keeper[];
  stage: Stage;
  /** Once it is over; both after a tie. */
  winners: readonly Whose[];
}

/** In seconds: until the next one throws something, how long it flies, and between two lamps. */
const [PAUSE, FLIGHT, NEXT_LAMP] = [3, 0.9, 0.15];
/** Above the street, at the top of its way. */
const HIGH = 130;
/** Where people hold what they throw, from the middle of their stall. */
const HAND = 10;
/** Every so many things miss. */
const MISSES = 3;

/** Both guilds throw what they sell, and Greedy Beak eats whatever misses. */
export class ClashStreet extends Piece<Names<typeof clashStreetKids>> {
  private look: StreetLook | undefined;
  private count = 0;
  private confetti: Node | undefined;

  override ready(): void {
    const { ui } = this;
    ui.ownFlag.node.setScaleXY(-1, 1);
    // The loop runs on `this.node`, whereas `lightUp` tweens `this`; its `stopTweens(this)`
    // therefore isn't aimed at this loop.
    tween(this.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.delay(PAUSE).call(() => this.move()))
      .start();
  }
  override arrange(): void {
    this.fit();
    arrangeKids(this.node);
  }
  /** Low screens begin with the second stalls. */
  private fit(): void {
    // The third keeper of each side belongs to the far stall, so both stall and plate go when the
    // street is too low. A plate also needs a keeper, or an empty pill would show.
    const isAll = this.node.h >= ALL_SEEN;
    const { ours1, theirs1, own1, their1, farLamps } = this.ui;
    ours1.visible = theirs1.visible = farLamps.visible = isAll;
    own1.visible = isAll && !!this.look?.ours[2];
    their1.visible = isAll && !!this.look?.theirs[2];
  }
  /** The first stands nearest. */
  private stalls(whose: Whose): ClashStall[] {
    // Index 0 is the stall numbered 3. The plates in `show` must keep the same order, or names
    // would stand below the wrong people.
    const { ours1, ours2, ours3, theirs1, theirs2, theirs3 } = this.ui;
    return whose === "ours" ? [ours3, ours2, ours1] : [theirs3, theirs2, theirs1];
  }

  show(look: StreetLook): void {
    const { ui } = this;
    // Read before the look is replaced; afterwards the change from "wait" to "on" could no longer
    // be seen.
    const before = this.look?.stage;
    this.look = look;
    const plates: Record<Whose, ClashPlate[]> = {
      ours: [ui.own3, ui.own2, ui.own1],
      theirs: [ui.their3, ui.their2, ui.their1],
    };
    for (const whose of ["ours", "theirs"] as const)
      for (const [i, stall] of this.stalls(whose).entries()) {
        stall.show(whose, look[whose][i]?.who);
        plates[whose][i]!.show(look[whose][i]);
      }
    this.drawBeak(look);
    this.celebrate(look.stage === "over" && look.winners.includes("ours"));
    if (before === "wait" && look.stage === "on") this.lightUp();
    else this.lightAll();
    // Has to come last: `ClashPlate.show` makes a plate visible for any keeper, even below a far
    // stall that doesn't fit.
    this.fit();
  }
  /**
   * Needs a look, so it may run only after `show` has stored one. Once it is over the losers'
   * stalls go dark; after a tie both sides stay lit.
   */
  private isLit(whose: Whose): boolean {
    const { stage, winners } = this.look!;
    return stage === "on" || (stage === "over" && winners.includes(whose));
  }
  private lightAll(): void {
    const { nearLamps, farLamps } = this.ui;
    nearLamps.pic = farLamps.pic = this.look!.stage === "wait" ? "tex/clash/lampsOff" : "tex/clash/lamps";
    for (const whose of ["ours", "theirs"] as const)
      for (const stall of this.stalls(whose)) stall.light(this.isLit(whose));
  }
  /** It begins: one after the other, from near to far. */
  private lightUp(): void {
    const { nearLamps, farLamps } = this.ui;
    const [a, b] = [this.stalls("ours"), this.stalls("theirs")];
    const pair = (i: number) => () => {
      a[i]!.light(true);
      b[i]!.light(true);
    };
    const lamp = (lamps: typeof nearLamps) => () => {
      lamps.pic = "tex/clash/lamps";
    };
    // Each step waits 0.15 seconds, so the five take 0.75 in all: near stalls, near lamps, second
    // stalls, far lamps, far stalls.
    const all = [pair(0), lamp(nearLamps), pair(1), lamp(farLamps), pair(2)];
    stopTweens(this);
    const going = tween(this);
    for (const light of all) going.delay(NEXT_LAMP).call(light);
    going.start();
  }
  /** The pigeon with the flags is for whoever won. */
  private drawBeak({ stage, winners }: StreetLook): void {
    const { beak, ownFlag, theirFlag } = this.ui;
    const has = stage !== "wait";
    beak.pic = has ? "tex/clash/beakCheers" : "tex/clash/beak";
    ownFlag.visible = theirFlag.visible = has;
    // A single winner fills both flags, since `second` falls back to `first`. After a tie, or
    // while the fight is on, each guild has one.
    const [first = "ours", second = first] = stage === "over" ? winners : (["ours", "theirs"] as const);
    ownFlag.pic = `tex/clash/flag/${first}`;
    theirFlag.pic = `tex/clash/flag/${second}`;
  }

  private celebrate(hasWon: boolean): void {
    // Redrawing with the same outcome leaves the confetti alone; otherwise each `show` would set
    // off the burst again.
    if (hasWon === !!this.confetti) return;
    this.confetti?.destroy();
    this.confetti = undefined;
    if (!hasWon) return;
    const { node } = this;
    this.confetti = node.add(new Node("confetti"));
    scatter(this.confetti, { burst: true, rate: 5, area: [node.w / 2, node.h / 2] });
    const above = this.confetti.add(new Node());
    above.y = node.h / 2 + 20;
    scatter(above, { rate: 0.7 });
  }

  // ---- what moves
  private move(): void {
    const { look } = this;
    // The loop may fire before the first `show`, when there is no look yet.
    if (!look || look.stage === "wait") return;
    this.count++;
    const from: Whose = this.count % 2 ? "ours" : "theirs";
    if (look.stage === "on") this.throwFrom(from);
    else {
      // Cut to the number of keepers, so empty stalls don't take a turn. With nobody at all the
      // index is NaN and the `?.` skips the hop.
      const cheering = look.winners.flatMap((whose) => this.stalls(whose).slice(0, look[whose].length));
      cheering[this.count % cheering.length]?.hop();
    }
  }
  private throwFrom(whose: Whose): void {
    const { thrown, beak } = this.ui;
    const [own, others] = [this.stalls(whose), this.stalls(whose === "ours" ? "theirs" : "ours")];
    // Count 1: our second stall throws at their first. Count 2: their first throws at our second.
    // Count 3 is ours again, but goes to the beak. The far stalls take no part, so low screens
    // lose nothing.
    const thrower = own[this.count % 2]!;
    const isMiss = this.count % MISSES === 0;
    const target = isMiss ? beak : others[(this.count + 1) % 2]!;
    thrower.throwOut();
    const { x, y } = thrower.node;
    const { x: tx, y: ty } = target.node;
    const { node } = thrown;
    thrown.pic = `tex/clash/thrown/${1 + (this.count % 4)}`;
    stopTweens(node);
    tween(node)
      .run(FLIGHT, (t) => {
        thrown.visible = true;
        // The last term is 0 at both ends and 4 * 130 * 0.25 = 130 halfway, which bends the
        // straight way into an arc.
        node.setPositionXY(x + (tx - x) * t, y + HAND + (ty - y) * t + 4 * HIGH * t * (1 - t));
        node.angle = -540 * t;
      })
      .call(() => {
        thrown.visible = false;
        // A miss has the beak as its target, which isn't a stall; the cast below holds only
        // because of this check.
        if (isMiss) this.eat();
        else (target as ClashStall).hop();
      })
      .start();
  }
  private eat(): void {
    const { node } = this.ui.beak;
    tween(node).to(0.1, { scale: 1.12 }).to(0.2, { scale: 1 }, "backOut").start();
  }
}
