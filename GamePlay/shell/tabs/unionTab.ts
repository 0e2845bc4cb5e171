import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { SC_ListGuild } from "#proto/gen/messages";
import { getLoaclDataWithUId } from "#uikit/playerStorage";

/** Kept on this device: the player wants to see full unions, too. */
const ALL = "UNION_GET_LIST_JOINSTATE";

/** Fetches the player's union, or else the first page of unions to join; without an answer the tab stays closed. */
export function askForUnion(open: (list?: SC_ListGuild) => void): void {
  const id = getModel("UnionModel").getOwnUnionId();
  if (id) ask("GuildServer", "GetInfo", { id }, () => open());
  else ask("GuildServer", "List", { index: 0, canJoin: !getLoaclDataWithUId(ALL) }, open);
}
