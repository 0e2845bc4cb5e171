// The tabs of the heroes screen: whoever makes one puts it here, and from then on it opens and has its red dot.
import type { AnyView } from "#main/BaseView";
import type { LayerTab } from "#uikit/TabLayers";

/** What the heroes screen gives a tab. */
export interface SubTabData {
  /** The main screen, whose top bar the tab sets. */
  parentView?: AnyView;
  /** A place inside the tab. */
  thrIdx?: number;
}
export const subTabNames = ["升级", "英雄", "装备", "布阵", "背包"] as const;
export const subTabs: (LayerTab | undefined)[] = subTabNames.map(() => undefined);
/** `index` counts from 1. */
export function addSubTab(index: number, tab: LayerTab): void {
  subTabs[index - 1] = tab;
}
