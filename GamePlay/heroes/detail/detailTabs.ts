// The tabs of a hero's page: whoever makes one puts it here.
import type { LayerTab } from "#uikit/TabLayers";

/** The red dot is about the hero whose page it is. */
export type DetailTab = LayerTab<number>;
export const detailTabNames = ["详情", "升星", "开挂", "装备", "皮肤"] as const;
/** These show only for heroes who have reached them. */
export const [STARS, AWAKENING, GEAR, SKINS] = [2, 3, 4, 5];

export const detailTabs: (DetailTab | undefined)[] = detailTabNames.map(() => undefined);
/** `index` counts from 1. */
export function addDetailTab(index: number, tab: DetailTab): void {
  detailTabs[index - 1] = tab;
}
