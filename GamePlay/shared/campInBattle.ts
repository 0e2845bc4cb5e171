import { getModel } from "#main/ModelManager";
import { campHeroes } from "../battle/fighters/camps";
import type { ServerBattleInfo } from "../battle/fighters/server";
import { BattleMode } from "../battle/sim/enums";
import type { BattleInfo } from "../battle/sim/types";
import type { CampInBattle } from "../formations/camps/FormationEffectHint2";
import { FormationType } from "./FormationType";

const { CampTower1, PVE } = FormationType;
/** The formation with which the player fights. In matches, and in trials, others fight than that one holds. */
const kinds: { [mode in BattleMode]?: FormationType } = {
  [BattleMode.Mainline]: PVE,
  [BattleMode.Arena]: FormationType.ArenaAttack,
  [BattleMode.Tower]: FormationType.Tower,
  [BattleMode.DungeonCoin]: FormationType.StageResCoin,
  [BattleMode.DungeonKpi]: FormationType.StageResKpi,
  [BattleMode.ArenaPeak]: FormationType.ArenaPeakAttack,
  [BattleMode.PkPreview]: PVE,
  [BattleMode.Rogue]: FormationType.Rogue,
  [BattleMode.MBoss]: FormationType.MainBoss,
  [BattleMode.UBoss]: FormationType.GuildBoss,
  [BattleMode.UGvg]: FormationType.ClashAttack,
  [BattleMode.Employ]: FormationType.Employ,
};
/** The towers of the camps are stages of their own tables: tower1 to tower4. */
function formationOf({ mode, stageName = "" }: BattleInfo): FormationType | undefined {
  const tower = mode === BattleMode.Tower && Number(stageName.slice("tower".length));
  return tower ? CampTower1 + tower - 1 : kinds[mode];
}

/** What the hint beside a camp's badge tells: of the player's running battle also who else could join. */
export function campInBattle(info: BattleInfo, side: 0 | 1, campId: number): CampInBattle {
  const { campAddCount, frames } = info;
  const server = info.serverInfo as ServerBattleInfo;
  const about = { campId, campAddCount, isHideArrow: true };
  const kind = side || frames ? undefined : formationOf(info);
  if (kind === undefined) return { ...about, addHeroes: campHeroes(server)[side] };
  return {
    ...about,
    formationType: getModel("FormationModel").getDataByType(kind) ? kind : PVE,
    addHeroes: server.stageAssist ? [server.stageAssist] : [],
  };
}
