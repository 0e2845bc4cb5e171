/*
 * For a player without a guild, a visit asks for the list, requests to join its first entry and
 * ends there. For a member it donates, collects, renews their own help task, helps others and
 * collects for that, in this order. The steps share nothing but the union model, so answers must
 * have reached it before the next step reads it.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { redDotOf } from "../../GamePlay/shell/redDots/notices";
import { UnionDonateRState } from "../../GamePlay/union/donations";
import { HelpState, HelpTaskState, isFull } from "../../GamePlay/union/helpBoard";
import type { Habit } from "./playing/Habit";

const SNACK = 1;
const TEA = 1;

/** Sits down at the first table with a free chair; there gives what costs nothing, helps, and takes what is filled. */
export default {
  door: "union",
  // The tab itself calls only for members.
  glows: () => !getModel("UnionModel").checkHasUnion() || !!redDotOf("union"),
  visit() {
    const union = getModel("UnionModel");
    if (!union.checkHasUnion())
      return ask("GuildServer", "List", { index: 0, canJoin: true }, ({ guilds: [first] }) => {
        if (first) ask("GuildServer", "ReqJoin", { id: first.guildId });
      });
    for (let left = tab.unionDonate[SNACK]!.max - union.getDonateTime1(); left > 0; left--)
      ask("GuildServer", "Donate", { id: SNACK });
    // Entries count from 0 but reward states from 1: entry 0 is looked up as 1.
    for (const [i] of union.getUnionCfg().section.entries())
      if (union.getDonateRState(i + 1) === UnionDonateRState.Available) ask("GuildServer", "DonateReward", {});

    const own = union.getOwnUnionHelp();
    if (own && isFull(own)) ask("GuildServer", "BeHelpedTaskGetReward", {});
    // Read anew instead of using `own`: if the reward above cleared the full task, a new one
    // starts in the same visit.
    if (!union.getOwnUnionHelp()) ask("GuildServer", "AcceptBeHelpedTask", { taskId: TEA });
    const wish = () =>
      union
        .getUnionHelpList()
        .flat()
        .find(({ userMax }) => userMax === HelpState.Open);
    // Ends when no Open entry is left, so each answer must have changed the list before `ask`
    // returns.
    for (let next = wish(); next; next = wish())
      ask("GuildServer", "HelpTask", { otherPlayerId: next.needHelpPlayerId });
    for (const { id, canGet } of union.getPlayerTask())
      if (canGet === HelpTaskState.Done) ask("GuildServer", "TaskHelpCommonTaskReward", { taskId: id });
  },
  news() {
    const { level } = getModel("UnionModel").getUnionDataAll().guild;
    return level ? [`a guild of level ${level}`] : [];
  },
} satisfies Habit;
