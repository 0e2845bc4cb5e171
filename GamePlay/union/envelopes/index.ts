// Red envelopes that members of a guild give each other.
import { getModel } from "#main/ModelManager";
import { registerJumps } from "#shared/jumps";
import { feature } from "../../feature";
import { openHouse } from "../village/houses";
import { openEnvelopes } from "./openEnvelopes";

export const views = () => import("./screens");

feature({ views });
openHouse("treats", {
  enter: openEnvelopes,
  red: () => getModel("UnionModel").getRedEnvBuildRedTT(),
  models: ["ItemModel"],
});
// From wherever the player is: the chat leads here.
registerJumps({ unionRedbag: () => openEnvelopes() });
