/*
 * Announces the models, server and screens of this folder as one feature. The same objects are
 * exported, so that others can take them from here.
 */
import { feature } from "../feature";
import { views as first } from "./first";
import { ChooseServerDialog } from "./login/ChooseServerDialog";
import { ConsentDialog } from "./login/ConsentDialog";
import { CreditsDialog } from "./login/CreditsDialog";
import { SwitchAccountDialog } from "./login/SwitchAccountDialog";
import { GlobalModel } from "./player/GlobalModel";
import { PlayerServer } from "./player/PlayerServer";
import { UserModel } from "./player/UserModel";

export const models = { GlobalModel, UserModel };
/**
 * Importing `./first` has registered its two views already, along with their node trees; they are
 * spread in here to make the list complete.
 */
export const views = { ...first, ChooseServerDialog, ConsentDialog, CreditsDialog, SwitchAccountDialog };

feature({
  models,
  servers: { PlayerServer },
  views,
  // The player's record hears of everything itself; this is what others may ask for.
  data: { decorations: ["UserModel", null, null] },
});
