/*
 * Registers the models and the server, and ties each part of the player's data to its model.
 */
import { feature } from "../feature";
import { ItemModel } from "./ItemModel";
import { RefreshModel } from "./RefreshModel";
import { RefreshServer } from "./RefreshServer";
import { RewardModel } from "./RewardModel";

export const models = { ItemModel, RefreshModel, RewardModel };

// `buy` names setBuy twice: an update also carries the whole list and replaces it.
feature({
  models,
  servers: { RefreshServer },
  data: {
    bag: ["ItemModel", "setData", "updateData"],
    recover: ["ItemModel", "setRecoverData", "updateRecoverData"],
    buy: ["ItemModel", "setBuy", "setBuy"],
    refresh: "RefreshModel",
    reward: "RewardModel",
  },
});
