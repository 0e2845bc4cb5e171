import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { written } from "#uikit/numbers";
import { EVEN_ODDS } from "../bets";
import type { oddsKids } from "./parts";

/** Half a turn of a leaf, in seconds. */
const TURN = 0.15;

/** What a bet brings, as at the races: leaves turn when it changes, and an arrow says where it went. */
export class Odds extends Piece<Names<typeof oddsKids>> {
  private last = 0;

  /** In thousandths. */
  show(odds: number, turns = true): void {
    const { ui, last } = this;
    if (odds === last) return;
    this.last = odds;
    const news = turns && last > 0;
    // As the language writes it.
    ui.point.text = written(0.5).charAt(1);
    const [ones = "", tenths = "0"] = String(odds / 1000).split(".");
    for (const [leaf, text] of [
      [ui.ones, ones],
      [ui.tenths, tenths],
    ] as const) {
      const write = () => {
        leaf.text = text;
        leaf.style = odds > EVEN_ODDS ? "oddsHigh" : "odds";
      };
      const { node } = leaf;
      stopTweens(node);
      node.scaleY = 1;
      if (!news || leaf.text === text) write();
      else tween(node).to(TURN, { scaleY: 0 }, "quadIn").call(write).to(TURN, { scaleY: 1 }, "backOut").start();
    }
    ui.arrow.visible = news;
    ui.arrow.pic = odds > last ? "tex/ui/mark/up" : "tex/ui/mark/down";
  }
}
