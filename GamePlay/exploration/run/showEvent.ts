// What a stop has done, shown to the player: a small function for each type of roguescript.
import { tab } from "#content/tab";
import type { Script } from "#content/tables/exploration/roguescript";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Result } from "#proto/gen/messages";
import { showRewardView } from "#uikit/rewards";
import type { Health } from "../models/RunCrew";
import { chooseWhatWaits } from "./choose";

/** The answer to a choice, and how everybody felt before it. */
export interface Outcome {
  reply: { id: number; result?: Result };
  before: readonly Health[];
}
type Show = (row: Script, outcome: Outcome, done: () => void, id: number) => void;

/** An update names only what has changed: that is what was gained. */
function gained({ reply }: Outcome, what: "ownEntries" | "ownTreasures"): number[] {
  return Object.keys(reply.result?.data?.rogue?.[what] ?? {}).map(Number);
}
/** One after the other. */
function each(ids: readonly number[], show: (id: number, next: () => void) => void, done: () => void): void {
  const [id, ...rest] = ids;
  if (id === undefined) done();
  else show(id, () => each(rest, show, done));
}

const choice: Show = (_row, _outcome, done) => chooseWhatWaits(done);
const blessings: Show = (_row, outcome, done) =>
  each(
    gained(outcome, "ownEntries"),
    (id, next) =>
      ShowDialog("exploration", "ExplorationGetDialog", { id }, undefined, () => {
        getModel("ExplorationModel").showPowerChange_Exp(undefined, false, id);
        next();
      }),
    done,
  );
const health: Show = ({ des }, { before }, done) =>
  ShowDialog("exploration", "ExplorationAddHpDialog", { showStr: des, oldData: before }, undefined, done);

const shows: { [type in Script["type"]]?: Show } = {
  1: choice,
  2: choice,
  3: choice,
  4: choice,
  5: blessings,
  6: blessings,
  7: blessings,
  8: health,
  9: health,
  10: (_row, outcome, done) =>
    each(
      gained(outcome, "ownTreasures"),
      (id, next) => ShowDialog("exploration", "ExplorationGetTreasureDialog", { id }, undefined, next),
      done,
    ),
  15: (_row, _outcome, done, roguescriptId) =>
    ShowDialog("exploration", "ExplorationFuhuoDialog", { roguescriptId }, undefined, done),
  16(_row, { reply }, done) {
    showRewardView({ rewardData: reply as { result?: Result }, type: 2 });
    done();
  },
};

/** `done` runs when the player has seen it all. */
export function showEvent(outcome: Outcome, done: () => void): void {
  const { id } = outcome.reply;
  const row = tab.roguescript[id];
  const show = row && shows[row.type];
  if (show) show(row, outcome, done, id);
  else done();
}
