import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import type { ArenaLog, ArenaPeakLog } from "#proto/gen/messages";
import { fitList } from "#uikit/fitList";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { fillBattleRow } from "../../battleRow";
import type prefab from "./ArenaReportDialog.prefab";

type Log = Partial<ArenaLog & ArenaPeakLog>;
type Cell = CellOf<View<"ArenaReportDialog">["ui"]["battles"]>;
const CITY = 2;

/** The player's last battles in a cup, the newest first. */
export class ArenaReportDialog extends BaseDialog<
  typeof prefab,
  { logs: readonly Log[]; challengeType: 1 | 2; fight?: () => void }
> {
  private readonly players = new Map<number, PlayerCard>();

  override oninit(): void {
    const logs = [...this.inData.logs].reverse();
    fitList(this.ui.battles, logs.length);
    if (!logs.length)
      return this.ui.empty.show(I18N("还没打过，铃铛都无聊了。"), I18N("战斗"), () => {
        this.close();
        this.inData.fight?.();
      });
    const draw = () =>
      this.ui.battles.show(logs, (cell, log) => this.fill(cell, log), { report: (log) => report(log) });
    draw();
    HttpUtils.getPlayerSimpleList(
      logs.map(({ enemyId = 0 }) => enemyId),
      ({ data = [] }) => {
        if (this._closeFlag) return;
        for (const card of data) this.players.set(card.uid, card);
        draw();
      },
    );
  }

  private fill(cell: Cell, { enemyId = 0, win = false, score = 0, rank = 0 }: Log): void {
    const places = this.inData.challengeType === CITY;
    const better = places ? rank < 0 : score > 0;
    const change = places ? Math.abs(rank) : better ? `+${score}` : score;
    fillBattleRow(cell, { card: this.players.get(enemyId), win, change: String(change), better, places });
  }
}
/** Who did how much, from the battle as it is kept. */
const report = ({ battleId }: Log): void =>
  HttpUtils.getBattleReplay(battleId ?? 0, ({ battleReplay }) =>
    ShowDialog("common", "CommonBattleCountDialog", battleReplay.result as BattleResultRecord),
  );
