import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import type { tenant } from "./parts";

/** A hero looks out of the window; the light is on where somebody works. */
export function fillTenant({ window, who }: Ui<ReturnType<typeof tenant>>, hero: number, isLit: boolean): void {
  window.pic = `tex/city/window${isLit ? "" : "Off"}`;
  const art = tab.heroArt[tab.heroBase[hero]?.art ?? 0];
  who.pic = art ? `tex/ui/heroCard/${art.art}` : "";
}
