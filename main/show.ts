// Opening screens by their names: the compiler knows each one's group and what it must be given.
import type { Node } from "#engine/Node";
import type { View, Views } from "./registry";
import { ViewManager } from "./ViewManager";

type Takes<K extends keyof Views> = View<K> extends { takes: infer D } ? D : never;
type GroupOf<K extends keyof Views> = View<K> extends { group: infer G } ? G : never;
type Of<Kind> = { [K in keyof Views]: View<K> extends { kind: Kind } ? K : never }[keyof Views];
type Rest<K extends keyof Views> =
  Takes<K> extends void
    ? [data?: undefined, onShown?: (view: View<K>) => void, onClosed?: () => void]
    : [data: Takes<K>, onShown?: (view: View<K>) => void, onClosed?: () => void];
/** What a hint panel explains; its host adds the rest of what it takes. */
type Explained<K extends keyof Views> = Takes<K> extends { data: infer D } ? D : never;

/** What a screen is opened with, or what finds it out once a player is there. */
export type Sample<Data = unknown> = Data | (() => Data | Promise<Data>);
/** A screen has one sample, or several: "ShopView", "ShopView:empty". */
export type SampleName<K extends keyof Views = keyof Views> = K | `${K}:${string}`;
/** What a feature's samples.ts gives: data with which tests, photographs and the open-by-address page open its screens. */
export type Samples = { [K in keyof Views as SampleName<K>]?: Sample<Takes<K>> };

export const ShowView = <K extends Of<"view">>(group: GroupOf<K>, name: K, ...rest: Rest<K>): void =>
  ViewManager.Instance().ShowView(group as string, name, ...(rest as [any]));

/** The same, for doors: whoever is there already stays where they are. */
export const EnterView = <K extends Of<"view">>(group: GroupOf<K>, name: K, ...rest: Rest<K>): void => {
  if (ViewManager.Instance().getCurViewName() !== name) ShowView(group, name, ...rest);
};

/**
 * Opens a dialog over what is there.
 * @example
 * ShowDialog("mail", "MailDetailDialog", { mailData: mail });
 * ShowDialog("mainView", "BattleAutoDialog", undefined, undefined, () => this.refresh()); // once it has closed
 */
export const ShowDialog = <K extends Of<"dialog">>(group: GroupOf<K>, name: K, ...rest: Rest<K>): void =>
  ViewManager.Instance().ShowDialog(group as string, name, ...(rest as [any]));

/** Where a hint stands beside its node. */
export enum HintSide {
  Left = 1,
  Right,
  Above,
  Below,
}
/**
 * Explains a node beside it, until the player taps elsewhere.
 * @example
 * const { rules } = this.ui;
 * rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", rules.node, HintSide.Below, { desc: "WAR_RULES" }));
 */
export const ShowHintView = <K extends Of<"layer">>(
  group: GroupOf<K>,
  name: K,
  anchor: Node | undefined,
  side: HintSide,
  data: Explained<K>,
): void => ViewManager.Instance().ShowHintView(group as string, name, anchor, side, data);

export const CreatePanelLayer = <K extends Of<"layer">>(
  group: GroupOf<K>,
  name: K,
  onCreated: (layer: View<K>) => void,
  ...[data, attach]: Takes<K> extends void
    ? [data?: undefined, attach?: (root: Node) => void]
    : [data: Takes<K>, attach?: (root: Node) => void]
): void =>
  ViewManager.Instance().CreatePanelLayer(group as string, name, onCreated as (layer: unknown) => void, data, attach);

export const ShowTips = (text: string, seconds?: number): void => ViewManager.Instance().ShowTips(text, seconds);
