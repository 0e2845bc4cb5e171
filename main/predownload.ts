// What players open soon is fetched while they look at the first screen.
import { loadPictures } from "#engine/assets";
import type { NodeData } from "#engine/data";
import { error } from "#engine/log";
import { hasPicture } from "#engine/pictures";
import { PrefabResManager } from "./PrefabResManager";
import { predownloads } from "./registry";

/** The pictures that a prefab names itself; what code puts there comes when it is asked for. */
export function picturesOf({ pic, cell, k = [] }: NodeData): string[] {
  return [...(pic ? [pic] : []), ...[...(cell ? [cell] : []), ...k].flatMap(picturesOf)];
}

/** One screen after another, so that what the player does meanwhile comes first. */
export async function downloadAhead(): Promise<void> {
  for (const path of predownloads()) {
    const prefab = PrefabResManager.get(path);
    if (!prefab) error("no prefab to fetch ahead:", path);
    else await loadPictures(picturesOf(prefab).filter(hasPicture));
  }
}
