import { feature } from "../../feature";
import { AdvertiseModel } from "./AdvertiseModel";

export const models = { AdvertiseModel };

feature({ models });
