/*
 * Fills the boss reward dialog from one row of the ghboss table, chosen by the given stage or else
 * by the current boss. The same prize lists feed both the belt, flattened, and the ranking, one
 * list to a row. The player's own card is then matched against the same rank ranges.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type prefab from "./Wd4_8.prefab";

export interface BossRanks {
  /** The ranking: 1 is the only one. */
  wdType: 1;
  /** In no range: the player has none. */
  myRank?: number;
  stageId?: number;
}
const MEDALS = 3;

/** What the guild's boss pays: for taking part, for the last blow, and by rank. */
export class Wd4_8 extends BaseDialog<typeof prefab, BossRanks> {
  override oninit(): void {
    const { taking, part, killing, kill, wares, ranks, myRank, mine, none, between } = this.ui;
    const { myRank: rank = 0, stageId = getModel("UnionBossModel").getCurBossId() } = this.inData;
    const { reward, jsjl, jlmc, jlsl } = tab.ghboss[stageId]!;
    taking.text = Lang("GHBOSS_23");
    part.show(reward);
    killing.text = Lang("GHBOSS_47");
    kill.show(jsjl);
    wares.show(jlsl.flat());
    ranks.show(jlmc, (cell, [first, last], i) => {
      // A medal needs a range of one place within the first three: [2, 2] shows medal 2, while [4,
      // 10] shows the text "4-10".
      const medal = first === last && first <= MEDALS;
      cell.medal.visible = medal;
      if (medal) cell.medal.pic = `tex/ui/rank/${first}`;
      cell.rank.text = medal ? "" : `${first}-${last}`;
      cell.prizes.show(jlsl[i]!);
    });
    // Ranges and prize lists pair up by index, so both must keep the same order. A rank outside
    // the ranges gives -1, which leaves the strip empty and shows the text instead.
    const range = jlmc.findIndex(([first, last]) => first <= rank && rank <= last);
    mine.show(jlsl[range] ?? []);
    myRank.visible = between.visible = range >= 0;
    myRank.text = format(I18N("第{0}名"), rank);
    none.visible = range < 0;
    none.text = Lang("GHBOSS_32");
  }
}
