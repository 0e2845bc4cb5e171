/*
 * Sends every envelope held, one request for each, and then fetches the guild's list, so that it
 * can include those just sent.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

const union = () => getModel("UnionModel");

/** Gives the guild what lies in the bag, and opens what others have given. */
export default {
  door: "unionRedbag",
  glows: () => union().getRedEnvBuildRedTT(),
  visit() {
    if (!union().checkHasUnion()) return;
    union().setRedEnvBtnVisible(false);
    for (const [kind, row] of Object.entries(tab.unionRedbg))
      for (let left = getModel("ItemModel").getItemNumById(row!.item); left; left--)
        ask("GuildServer", "SendRedEnvelope", { id: Number(kind) });
    ask("GuildServer", "GetRedEnvelopes", {}, ({ redEnvelopes }) => {
      // The count is asked again for each envelope, because a grab may use it up. Those already
      // taken from, or with as many takers as shares, are passed over.
      for (const { id, tbId, selfTaken, takers } of redEnvelopes)
        if (union().getRedEnvCount() && !selfTaken && takers.length < tab.unionRedbg[tbId]!.num)
          ask("GuildServer", "GrabRedEnvelope", { id });
    });
  },
} satisfies Habit;
