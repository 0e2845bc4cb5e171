// The tabs of the lord's page: the lord, and the main gun.
import { getModel } from "#main/ModelManager";
import type { LayerTab } from "#uikit/TabLayers";

export const lordTabNames = ["店长", "主炮"] as const;
export const lordTabs: LayerTab[] = [
  { group: "heroesView", layer: "LairdDetailDialog_Main" },
  { group: "heroesView", layer: "LairdDetailDialog_Gun", red: () => getModel("HeroesModel").getWearGunRed_Gun() },
];
export const GUNS = 2;
