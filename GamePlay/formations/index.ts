import { feature } from "../feature";
import { FormationModel } from "./FormationModel";
import { FormationServer } from "./FormationServer";

export const models = { FormationModel };

feature({
  models,
  servers: { FormationServer },
  data: { forms: ["FormationModel", "setData", "updateData"] },
});
