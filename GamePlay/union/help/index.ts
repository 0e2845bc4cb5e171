// The guild's wish board.
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { enter } from "#net/ask";
import { feature } from "../../feature";
import { openHouse } from "../village/houses";

/**
 * Imported inside a function, so loading this module doesn't load the screens; the first call
 * does, and `./pieces` registers itself along with them.
 */
export const views = () => import("./screens");

feature({ views });
openHouse("help", {
  enter: () => enter("GuildServer", "GetGuildHelpTaskInfo", {}, () => ShowView("unionHelp", "UnionHelpView")),
  red: () => getModel("UnionModel").getHelpRed(),
});
