// From the screens of the war to others.
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { enter } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { Rank_Type } from "../../social/ranks/rankTypes";
import { openHall } from "../../union/hall/openHall";
import { UnionLevel } from "../../union/titles";
import { UnionGvgPeriod } from "./phases";
import { readWarBoard } from "./ranks/readWarBoard";
import { WarStanding } from "./UnionGvgModel";

export const showWarRanks = (): void =>
  readWarBoard(
    Rank_Type.unionScore,
    lastDoor(() => ShowView("union", "UnionGuildRank", { rankId: Rank_Type.unionScore })),
  );

/** All fights, the newest first. */
export const ALL_FIGHTS = 2;
/**
 * Asked for with begin 1, so the log shows entries 1 to 20 at the most.
 */
export const LOG_PAGE = 20;
/**
 * A guild that is not in this war gets a tip, and no request is sent.
 */
export function showWarLog(): void {
  if (getModel("UnionGvgModel").getSignUpState() !== WarStanding.In)
    return ShowTips(I18N("这一场您没有参加，没有战报"));
  enter("ClashServer", "GetBattleLog", { begin: 1, count: LOG_PAGE, typ: ALL_FIGHTS }, (log) =>
    ShowDialog("unionGvg", "UnionGvgBattleLogDialog", log),
  );
}

/** The wars in which the player has seen to the own team. */
const TEAM_SEEN = "ArenaFirstFormation";
/**
 * Read anew at each call, because the phase moves on with the clock while screens stay open.
 */
const phaseNow = (): UnionGvgPeriod => getModel("UnionGvgModel").getPeriod()[0];
const isIn = (): boolean => getModel("UnionGvgModel").getSignUpState() === WarStanding.In;
/** It defends the player's post; until the fights begin it wants to be looked at. */
export const isTeamNew = (): boolean =>
  phaseNow() === UnionGvgPeriod.Prepare && getLoaclDataWithUId(TEAM_SEEN) !== getModel("UnionGvgModel").openTime;
/**
 * The mark is written in Prepare alone. Who looks at the team earlier is still reminded once
 * Prepare begins, and a war with another openTime reminds again.
 */
export function openTeam(): void {
  if (phaseNow() === UnionGvgPeriod.Prepare) setLoaclDataWithUId(TEAM_SEEN, getModel("UnionGvgModel").openTime);
  gotoFormation(FormationType.ClashDefense, { notShowOkBtn: true });
}
/**
 * Needs one of the two leading titles as well as Prepare. The title is as fresh as UnionModel,
 * which is why openPosts asks the server first and calls this in the callback.
 */
export function mayPlace(): boolean {
  const title = getModel("UnionModel").getplayerTitle();
  return (title === UnionLevel.HUIZHANG || title === UnionLevel.FUHUIZHANG) && phaseNow() === UnionGvgPeriod.Prepare;
}
export function openPosts(): void {
  // Relies on the order of the phases: whatever comes up to Matching has no opponent to place
  // people against.
  if (!isIn() || phaseNow() <= UnionGvgPeriod.Matching) return ShowTips(I18N("对手定了才能布防"));
  // Whose title has changed since the login hears of it only by asking.
  enter("GuildServer", "GetInfo", { id: getModel("UnionModel").getOwnUnionId() }, () =>
    ShowDialog("unionGvg", "UnionGvgDefForDialog", { canOprate: mayPlace() }),
  );
}
/**
 * Before the battle there is no request and the dialog gets an empty rank. Later one row is
 * enough, since just the guild's own entry, me, is used; without it the rank is empty again.
 */
export function openPrizes(): void {
  if (phaseNow() < UnionGvgPeriod.Battle) return ShowDialog("unionGvg", "UnionGvgRewardDialog", { rankData: {} });
  enter("ClashServer", "GetGuildRank", { begin: 1, count: 1 }, ({ rank }) =>
    ShowDialog("unionGvg", "UnionGvgRewardDialog", { rankData: rank?.me ?? {} }),
  );
}
/**
 * Boxes need both a guild that is in and the Settlement phase; otherwise the display dialog opens.
 */
export function openBoxes(): void {
  if (isIn() && phaseNow() === UnionGvgPeriod.Settlement) ShowDialog("unionGvg", "UGvgSettlementRDialog");
  else ShowDialog("unionGvg", "UGvgDisplayRDialog");
}

export const showOwnGuild = (): void => openHall();
/**
 * Without an opponent there is no guildId and the tap does nothing. Calling openHall without an id
 * would lead to the own hall, as in showOwnGuild.
 */
export function showEnemyGuild(): void {
  const { guildId } = getModel("UnionGvgModel").getEnterEnemy().info ?? {};
  if (guildId) openHall(guildId);
}
