import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { GuildServer } from "./GuildServer";
import { UnionModel } from "./UnionModel";

export const models = { UnionModel };
export const servers = { GuildServer };

feature({
  models,
  servers,
  data: {
    guild: ["UnionModel", "updateDataGuild", "updateDataGuild"],
    guildP: ["UnionModel", "setData", "updateDataPlayer"],
  },
  doors: {
    union: {
      redDot: { changeModels: ["UnionModel"], detectFuc: () => getModel("UnionModel").checkRedShowMain() },
    },
  },
});
