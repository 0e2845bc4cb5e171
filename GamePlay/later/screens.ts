// Screens of features that are still to come, and what they will be given. Once a screen is there, its own data counts.
import { Class, type View, type Views } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import type { SC_Rank } from "#proto/gen/messages";

interface Awaited {
  FirstRcgView: undefined;
  /** A duel has led into a higher league. */
  RollShowLevelUpDialog: undefined;
  RankListView: { rankId: number; rank: SC_Rank["rank"] };
  VipView: undefined;
}
type Name = keyof Awaited;
type Takes<K extends Name> = K extends keyof Views ? (View<K> extends { takes: infer D } ? D : never) : Awaited[K];

const open =
  (how: "ShowView" | "ShowDialog") =>
  <K extends Name>(
    group: string,
    name: K,
    ...[data, onClosed]: Takes<K> extends undefined
      ? [data?: undefined, onClosed?: () => void]
      : [data: Takes<K>, onClosed?: () => void]
  ): void => {
    if (Class.has(name)) ViewManager.Instance()[how](group, name, data, undefined, onClosed);
    else onClosed?.();
  };

/** Open the screen once its feature is there; until then it is over at once. */
export const showLaterView = open("ShowView");
export const showLaterDialog = open("ShowDialog");
