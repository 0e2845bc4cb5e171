import { SystemUtils } from "../shell/SystemUtils";

/** What is open to the player, and the ways there. */
export const systems = {
  ...SystemUtils,
  isActivityOpen: (entry: readonly [mainIcon: number, activity?: number]): boolean =>
    SystemUtils.checkActivityOpen([entry]),
};
