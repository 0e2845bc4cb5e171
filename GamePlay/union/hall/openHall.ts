import { getModel } from "#main/ModelManager";
import { lookAtGuild } from "#uikit/players";

/** Who is in a guild; without an id, in the player's own. */
export const openHall = (id = getModel("UnionModel").getOwnUnionId()): void => lookAtGuild(id);
