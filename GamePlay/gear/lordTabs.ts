// The tabs of the lord's page: the lord, and the main guns.
import type { LayerTab } from "#uikit/TabLayers";

export const lordTabNames = ["老板", "主炮"] as const;
export const lordTabs: (LayerTab | undefined)[] = [{ group: "heroesView", layer: "LairdDetailDialog_Main" }, undefined];
