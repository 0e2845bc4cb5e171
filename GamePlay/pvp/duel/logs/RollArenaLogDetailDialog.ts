import { BaseDialog, ShowDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type {
  Init,
  ServerBattleInfo,
  ServerFighterInfo,
  BattleResultRecord as StoredResult,
} from "#proto/gen/messages";
import { faceLook } from "#uikit/icons/faceLook";
import { playerName } from "#uikit/playerName";
import { lookAtDuelist } from "#uikit/players";
import type { MatchSide } from "../../../battle/screens/results/MatchResult";
import type { BattleResultRecord, BattleSideStat, HeroStat } from "../../../battle/sim/types";
import type prefab from "./RollArenaLogDetailDialog.prefab";
import { teamsOfRound } from "./teamsOfRound";

interface Data {
  /** Of all rounds. */
  battleReplay: { info?: Init<ServerBattleInfo>; result?: Init<StoredResult> | BattleResultRecord };
  /** Won or lost by each side. */
  fighterScore1?: number | undefined;
  fighterScore2?: number | undefined;
}

/** One duel: both sides, and round by round who stood there and who was left. */
export class RollArenaLogDetailDialog extends BaseDialog<typeof prefab, Data> {
  override oninit(): void {
    const { ui, inData } = this;
    const { info, result } = inData.battleReplay;
    const rounds = ((result as BattleResultRecord | undefined)?.rounds ?? []).slice(0, 3);
    const won = rounds.filter(({ win }) => win).length;
    ui.match.visible = true;
    ui.match.show(
      {
        sides: [sideOf(info?.owner?.[0], inData.fighterScore1), sideOf(info?.target?.[0], inData.fighterScore2)],
        score: [won, rounds.length - won],
      },
      result?.win ? 0 : 1,
    );
    if (!rounds.length) ui.empty.show(Lang("ROLL_WAR_MAIN_20"));
    ui.rounds.show(
      rounds,
      (cell, { win }, i) => {
        const [own, enemy] = teamsOfRound(rounds, i);
        cell.name.text = Lang(`ROLL_ARENA_MAIN_${29 + i}`);
        cell.ownWon.visible = win;
        cell.enemyWon.visible = !win;
        for (const [team, side] of [[cell.own, own] as const, [cell.enemy, enemy] as const])
          team.show(unitsOf(side), ({ face }, unit) => {
            const { id: itemId = 0, skinId, hp } = unit;
            const look = faceLook({ itemId, skinId, hideLevel: true, darkF: !hp });
            // Too small for more than who it is and whether they stood at the end.
            face.show({ ...look, camp: "", job: "", stars: undefined });
          });
      },
      { report: (round) => ShowDialog("common", "CommonBattleCountDialog", round) },
    );
  }
}

function sideOf(fighter: Init<ServerFighterInfo> = {}, points = 0): MatchSide {
  const { id, name = "", avatarInfo } = fighter;
  return { name: playerName(name), avatarInfo, points, onTap: () => lookAtDuelist(id) };
}
/** Heroes in their order, then the gun. */
const unitsOf = (side: BattleSideStat | undefined): Partial<HeroStat>[] =>
  side ? [...side.hero, ...side.gun.slice(0, 1)] : [];
