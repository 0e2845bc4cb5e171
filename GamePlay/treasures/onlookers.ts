/*
 * Fills the places in order, first with treasures that have an info, then with those from
 * getAsleep, and hides places left over.
 */
import { getModel } from "#main/ModelManager";
import { Treasure_SortType } from "./models/TreasureLists";
import type { Mood, Wonder } from "./pieces/Wonder";

/** The player's best treasures look on; who has none yet is dreamt of. */
export function showOnlookers(places: readonly Wonder[], mood: Mood, others: Mood = "sleep"): void {
  const model = getModel("TreasureModel");
  const [, , known] = model.getTreasures(Treasure_SortType.quality);
  const awake = known.filter((id) => model.getTreasureInfo(id));
  const asleep = model.getAsleep().map(({ id }) => id);
  for (const [i, place] of places.entries()) {
    const id = [...awake, ...asleep][i];
    place.visible = id !== undefined;
    // With two awake and four places, indexes 0 and 1 get `mood`, 2 and 3 `others`.
    if (id !== undefined) place.show({ id, mood: i < awake.length ? mood : others });
  }
}
