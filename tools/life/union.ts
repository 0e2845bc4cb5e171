import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { UnionDonateRState } from "../../GamePlay/union/donations";
import { HelpState, HelpTaskState, isFull } from "../../GamePlay/union/helpBoard";
import type { Habit } from "./playing/Habit";

const SNACK = 1;
const TEA = 1;

/** Sits down at the first table with a free chair; there gives what costs nothing, helps, and takes what is filled. */
export default {
  door: "union",
  visit() {
    const union = getModel("UnionModel");
    if (!union.checkHasUnion())
      return ask("GuildServer", "List", { index: 0, canJoin: true }, ({ guilds: [first] }) => {
        if (first) ask("GuildServer", "ReqJoin", { id: first.guildId });
      });
    for (let left = tab.unionDonate[SNACK]!.max - union.getDonateTime1(); left > 0; left--)
      ask("GuildServer", "Donate", { id: SNACK });
    for (const [i] of union.getUnionCfg().section.entries())
      if (union.getDonateRState(i + 1) === UnionDonateRState.Available) ask("GuildServer", "DonateReward", {});

    const own = union.getOwnUnionHelp();
    if (own && isFull(own)) ask("GuildServer", "BeHelpedTaskGetReward", {});
    if (!union.getOwnUnionHelp()) ask("GuildServer", "AcceptBeHelpedTask", { taskId: TEA });
    for (const { needHelpPlayerId, userMax } of union.getUnionHelpList().flat())
      if (userMax === HelpState.Open) ask("GuildServer", "HelpTask", { otherPlayerId: needHelpPlayerId });
    for (const { id, canGet } of union.getPlayerTask())
      if (canGet === HelpTaskState.Done) ask("GuildServer", "TaskHelpCommonTaskReward", { taskId: id });
  },
} satisfies Habit;
