// The piggy bank of the guild's village.
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { enter } from "#net/ask";
import { feature } from "../../feature";
import { openHouse } from "../village/houses";

/**
 * Loaded on demand, so the dialog's code isn't pulled in with this registration.
 */
export const views = () => import("./screens");

feature({ views });
openHouse("piggy", {
  // The log is fetched first; the dialog opens with it from the reply.
  enter: () => enter("GuildServer", "GetLog", {}, ({ logs }) => ShowDialog("union", "UnionDonateDialog", { logs })),
  red: () => getModel("UnionModel").getDonateBuildRed(),
});
