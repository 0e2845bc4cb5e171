import { tab } from "#content/tab";
import { ShowView } from "#main/BaseView";
import type { Price } from "#shared/itemRules";

/** Presents the skin that lies among new things, if there is one. */
export function showNewSkin(things: readonly Price[], done: () => void): void {
  const [skinId] = things.find(([id]) => tab.skin[id]) ?? [];
  if (skinId) ShowView("heroesView", "HeroesSkinShowView", { skinId }, undefined, done);
  else done();
}
