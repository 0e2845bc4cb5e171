// Screens of features that are still to come, and what they will be given. Once a screen is there, its own data counts.
import type { Node } from "#engine/Node";
import { Class, type View, type Views } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import type { SC_Rank } from "#proto/gen/messages";
import type { IconData } from "../uikit/icons/IconData";
import type { BaseBattle } from "../uikit/trialBattle";

interface Awaited {
  BookGetView: { id: number };
  BookViewDetailDialog: { itemData: IconData; isMine: boolean };
  CustomCenterBattleDialog: { battleData: BaseBattle; jssyId: number };
  FirstRcgView: undefined;
  /** Beside the camp that it explains, with the heroes who count. */
  FormationEffectHint2: { campId: number; addHeroes: readonly object[]; campAddCount: number; isHideArrow?: boolean };
  FormationDialog: { fmType: number; extendParam: object; callback: () => void };
  gunMergeShowDialog: { param: { id: number; max?: boolean } };
  RankListView: { rankId: number; rank: SC_Rank["rank"] };
  TreasureGetView: { id: number; needCheck: boolean };
  TreasureInfoDialog: { treasureId: number; noCult?: boolean };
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
/** On that side of what the player touched, as ShowHintView counts them. */
export function showLaterHint<K extends Name>(
  group: string,
  name: K,
  anchor: Node,
  data: Takes<K>,
  side: number,
): void {
  if (Class.has(name)) ViewManager.Instance().ShowHintView(group, name, anchor, side, data);
}
