// Pictures come before they are needed: what players open soon is fetched while they look at the first screen.
import { hasAsset, isPictureLoaded, loadPictures } from "#engine/assets";
import type { NodeData } from "#engine/data";
import { error, warning } from "#engine/log";
import type { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { PrefabResManager } from "./PrefabResManager";
import { predownloads } from "./registry";

/** The pictures that a prefab names itself. */
function picturesOf({ pic, cell, k = [] }: NodeData): string[] {
  return [...(pic ? [pic] : []), ...[...(cell ? [cell] : []), ...k].flatMap(picturesOf)];
}

/** The pictures that a tree shows and that are still to come. */
export function missingPictures({ shown, comp, kids }: Node): string[] {
  if (!shown) return [];
  const pic = comp instanceof Sprite ? comp.pic : "";
  const missing = pic && hasAsset(pic) && !isPictureLoaded(pic);
  return [...(missing ? [pic] : []), ...kids.flatMap(missingPictures)];
}

/** One screen after another, so that what the player does meanwhile comes first. */
export async function downloadAhead(): Promise<void> {
  for (const [path, chosen] of predownloads()) {
    const prefab = PrefabResManager.get(path);
    if (!prefab) {
      error("no prefab to fetch ahead:", path);
      continue;
    }
    const pictures = [...picturesOf(prefab), ...chosen()].filter(hasAsset);
    // Whoever opens the screen asks again.
    await loadPictures(pictures).catch((e) => warning("pictures of", path, String(e)));
  }
}
