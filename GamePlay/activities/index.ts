import { feature } from "../feature";
import { ActivityModel } from "./ActivityModel";

export const models = { ActivityModel };

feature({ models, data: { act: ["ActivityModel", "setData", "updateData"] } });
