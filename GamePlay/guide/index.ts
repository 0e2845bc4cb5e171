/*
 * Registers the guide's model and talk dialogue as a feature, and loads its text styles.
 */
import "./textStyles";
import { feature } from "../feature";
import { GuideModel } from "./GuideModel";
import { TalkDialog } from "./TalkDialog";

export const models = { GuideModel };
export const views = { TalkDialog };

feature({ models, views, data: { guide: ["GuideModel", "setData", null] } });
