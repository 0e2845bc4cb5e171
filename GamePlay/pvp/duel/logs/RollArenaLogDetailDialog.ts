import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type {
  Init,
  ServerBattleInfo,
  ServerFighterInfo,
  BattleResultRecord as StoredResult,
} from "#proto/gen/messages";
import { lookAtDuelist } from "#uikit/players";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { nameOf } from "../../arena/playerNames";
import { fillRound } from "../../rounds/roundCard";
import type prefab from "./RollArenaLogDetailDialog.prefab";

interface Data {
  /** Of all rounds. */
  battleReplay: { info?: Init<ServerBattleInfo>; result?: Init<StoredResult> | BattleResultRecord };
  /** Won or lost by each side. */
  fighterScore1?: number | undefined;
  fighterScore2?: number | undefined;
}
const ROUNDS = 3;
const signed = (points: number): string => (points > 0 ? `+${points}` : String(points));

/** One duel: how it ended, and round by round who was left. */
export class RollArenaLogDetailDialog extends BaseDialog<typeof prefab, Data> {
  override oninit(): void {
    const { ui, inData } = this;
    const { info, result } = inData.battleReplay;
    const rounds = ((result as BattleResultRecord | undefined)?.rounds ?? []).slice(0, ROUNDS);
    const [own, enemy] = [info?.owner?.[0], info?.target?.[0]];
    if (rounds.length) ui.title.text = this.ending(rounds.filter(({ win }) => win).length, rounds.length, enemy?.id);
    else ui.empty.show(Lang("ROLL_WAR_MAIN_20"));
    this.introduce("own", own, inData.fighterScore1);
    this.introduce("enemy", enemy, inData.fighterScore2);
    ui.rounds.show(rounds, (cell, _, i) => fillRound(cell, rounds, i));
  }
  /** As the player sees it; strangers have a score. */
  private ending(won: number, all: number, enemy: number | undefined): string {
    const me = getModel("UserModel").getUserId();
    const [mine, theirs] = enemy === me ? [all - won, won] : [won, all - won];
    const own = this.inData.battleReplay.info?.owner?.[0]?.id;
    if (own !== me && enemy !== me) return `${mine} : ${theirs}`;
    return format(I18N(mine > theirs ? "{0}:{1}赢了" : "{0}:{1}输了"), mine, theirs);
  }
  private introduce(side: "own" | "enemy", fighter: Init<ServerFighterInfo> = {}, points = 0): void {
    const { id: uid = 0, name = "", serveName: serverName = "" } = fighter;
    const { [side]: plate, [`${side}Name` as const]: label, [`${side}Points` as const]: worth } = this.ui;
    label.text = nameOf({ uid, name, serverName });
    worth.text = signed(points);
    worth.style = points < 0 ? "worthLess" : "worthMore";
    plate.onTap(() => lookAtDuelist(uid));
  }
}
