// The tabs of the lord's page: the lord, and the main guns.
import type { LayerTab } from "#uikit/TabLayers";

export const lordTabNames = ["店长", "主炮"] as const;
/** The guns' own tab is still to come. */
export const lordTabs: (LayerTab | undefined)[] = [{ group: "heroesView", layer: "LairdDetailDialog_Main" }, undefined];
export const GUNS = 2;
