import { feature } from "../feature";
import { views as first } from "./first";
import { ChooseServerDialog } from "./login/ChooseServerDialog";
import { GlobalModel } from "./player/GlobalModel";
import { PlayerServer } from "./player/PlayerServer";
import { UserModel } from "./player/UserModel";

export const models = { GlobalModel, UserModel };
export const views = { ...first, ChooseServerDialog };

feature({ models, servers: { PlayerServer }, views });
