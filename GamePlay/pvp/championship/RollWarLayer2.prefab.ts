/*
 * Lays out the betting screen in two states that lie on top of each other: the match with its
 * teams, odds and bet buttons, and the pause between matches. Both start hidden, and choosePanel
 * in RollWarLayer2 decides which is seen. That class reaches the parts of both by name from one
 * ui, so a name must not occur in both states.
 */
import { bar, box, label, prefab, sprite } from "#engine/prefab";
import { button, chip } from "#uikit/pieces";
import { roundSign } from "./board/match";
import { teamBoard } from "./board/parts";
import { shoutLine, shouts } from "./board/shouts";
import { contenders, entries, WAITING, WAITING_FOOT, waiting } from "./board/waiting";

/** The board's height, and where it stands. */
export const [BOARD, FOOT] = [676, 206];
/**
 * RollWarLayer2 moves the bun along the bar by a width of its own, so the two numbers must stay
 * equal.
 */
const PULL = 664;

/**
 * The board's top edge is at 676 + 206 = 882 above the bottom; the contenders get 862, which is 20
 * less, so the board overlaps them a little.
 */
export default prefab(
  "rollWar",
  { w: "fill", h: "fill", safe: true },
  {
    bettingHasStart: box(
      { w: "fill", h: "fill", hidden: true },
      {
        coins: chip({ left: 12, top: 4, w: 170 }),
        records: button("我的押注", { color: "second", size: "S", w: 176, right: 12, top: -12 }),
        shouts: shouts({ top: 44 }),
        ...contenders(BOARD + FOOT - 20),
        ...roundSign(),
        _board: box(
          { left: 0, right: 0, bottom: FOOT, h: BOARD },
          {
            _paper: box({ pic: "tex/ui/panel/panel", left: 4, right: 4, top: 16, bottom: 0 }, {}),
            red: teamBoard("red", { left: 18, top: 0 }),
            blue: teamBoard("blue", { right: 18, top: 0 }),
            _pull: box(
              { w: PULL, h: 60, top: 506 },
              {
                support: bar("tex/ui/bar/dangerL", { w: PULL, h: 36, back: "tex/ui/bar/secondL" }),
                share1: label("", "onBar", { left: 20 }),
                share2: label("", "onBar", { right: 20 }),
                bun: sprite("tex/ui/championship/bun", { w: 64, h: 60 }),
              },
            ),
            betRed: button("押红方", { w: 324, left: 20, bottom: 14 }),
            betBlue: button("押蓝方", { w: 324, right: 20, bottom: 14 }),
          },
        ),
        _shout: shoutLine(),
      },
    ),
    bettingNotStart: box(
      { w: "fill", h: "fill", hidden: true },
      { ...contendersAtRest(), _panel: waiting(), _entries: entries() },
    ),
  },
);

/** The same two, waiting for their turn. */
function contendersAtRest() {
  // The fighters get other names here, because redHero and blueHero are taken by the match.
  const { redHero, versus, blueHero } = contenders(WAITING + WAITING_FOOT - 20);
  return { restingRed: redHero, _versus: versus, restingBlue: blueHero };
}
