// What the player is told when they come to the ladder.
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { dialogWd1_4 } from "#uikit/openPopups";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";

/** Kept on this device: the last season in which the player has come. */
const CAME = "rollSeason";

export function tellDuelNews(): void {
  const ladder = getModel("RollArenaModel");
  const { seasonId = 0, score } = ladder.getData();
  const came: number = getLoaclDataWithUId(CAME) ?? 0;
  setLoaclDataWithUId(CAME, seasonId);
  if (came && came < seasonId) return ShowDialog("rollArena", "RollArenaNewSeasonDialog");
  // Others have challenged the player meanwhile.
  const before = ladder.getScoreTips();
  if (!came || !before) return;
  const key = before > score ? "ROLL_ARENA_MAIN_21" : "ROLL_ARENA_MAIN_20";
  dialogWd1_4({ rxdesc: LangWithParam(key, [score, Math.abs(score - before)]), lab1: I18N("确认") });
}
