import { button } from "#uikit/pieces";
import { board } from "../board/parts";
import { note } from "../modes/parts";
import { BENCH_HEIGHT, bench } from "./bench";

/** The board of an adventure: a team, and four who wait beside it. */
export const runBoard = (done: string) =>
  board({
    notes: { season: note("seasonIcon", "seasonText") },
    desk: bench(),
    deskHeight: BENCH_HEIGHT,
    foot: { done: button(done, { w: 250 }) },
  });
