import type { BaseCommonView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";

/** A screen of the player's guild: it goes when they leave or are sent away. */
export const closeWithGuild = (screen: BaseCommonView<any, any>): void =>
  screen.registerListenerInView("UnionModel", screen, () => {
    if (!getModel("UnionModel").checkHasUnion()) screen.close();
  });
