/*
 * Lists the leagues that carry rewards, marks the player's own and scrolls to it. Everything is
 * read from the model and the table once, as the dialog opens.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { leagueLook } from "../leagueLook";
import type prefab from "./RollArenaRewardStageDialog.prefab";

/** What each league of the duels is worth, the highest first. */
export class RollArenaRewardStageDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const ladder = getModel("RollArenaModel");
    const { stage } = ladder.getStageInfo();
    // Whole-number keys come in ascending order, so reversing puts the highest id first. Leagues
    // without rr are dropped. Keys are strings, and the strict comparison with stage needs
    // numbers.
    const rows = Object.entries(tab.rollArenaStage)
      .flatMap(([id, row]) => (row!.rr ? [{ id: Number(id), score: row!.score, rr: row!.rr }] : []))
      .reverse();
    ui.tip.text = Lang("ROLL_ARENA_RAWARD_6");
    ui.wares.show(rows.flatMap(({ rr }) => rr));
    ui.leagues.show(rows, (cell, { id, score, rr }) => {
      const taken = ladder.isGetStageReward(id);
      cell.card.pic = id === stage ? "tex/ui/panel/lord" : "tex/ui/panel/card";
      cell.here.visible = id === stage;
      cell.cap.pic = leagueLook(score).cap;
      cell.from.text = LangWithParam("ROLL_ARENA_MAIN_11", [score]);
      cell.prizes.show(rr, { isGetSp: taken });
    });
    // Keeps two leagues above the player's own: index 5 scrolls to 3, index 1 to 0. A league not
    // in the list gives -1 and so also ends at 0.
    ui.leagues.scrollTo(Math.max(rows.findIndex(({ id }) => id === stage) - 2, 0));
  }
}
