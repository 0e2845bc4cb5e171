// From the screens of the war to others.
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { Rank_Type } from "../../social/ranks/rankTypes";
import { openHall } from "../../union/hall/openHall";
import { readWarBoard } from "./ranks/readWarBoard";
import { WarStanding } from "./UnionGvgModel";

export const showWarRanks = (): void =>
  readWarBoard(Rank_Type.unionScore, () => ShowView("union", "UnionGuildRank", { rankId: Rank_Type.unionScore }));

/** All fights, the newest first. */
export const ALL_FIGHTS = 2;
export const LOG_PAGE = 20;
export function showWarLog(): void {
  if (getModel("UnionGvgModel").getSignUpState() !== WarStanding.In)
    return ShowTips(I18N("这一场您没有参加，没有战报"));
  ask("ClashServer", "GetBattleLog", { begin: 1, count: LOG_PAGE, typ: ALL_FIGHTS }, (log) =>
    ShowDialog("unionGvg", "UnionGvgBattleLogDialog", log),
  );
}
export const showOwnGuild = (): void => openHall();
export function showEnemyGuild(): void {
  const { guildId } = getModel("UnionGvgModel").getEnterEnemy().info ?? {};
  if (guildId) openHall(guildId);
}
