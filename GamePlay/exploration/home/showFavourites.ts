/*
 * Fills the row of favourites from the model's two groups of heroes and opens a hero's item when
 * the face is tapped.
 */
import { tab } from "#content/tab";
import type { Label } from "#engine/text";
import { getModel } from "#main/ModelManager";
import { heroFacePath } from "#uikit/icons/faceLook";
import { openItem } from "#uikit/icons/openItem";
import { written } from "#uikit/numbers";
import type { HeroFace } from "#uikit/pieces/cells";
import type { Several } from "#uikit/pieces/Several";

const MOST = 6;

/** First those who gain much. */
export function showFavourites(heroes: Several<{ face: HeroFace; more: Label }>): void {
  const model = getModel("ExplorationModel");
  const { heros, rates } = model;
  // Group and rate are matched by position, so `heros` and `rates` must both keep much before
  // little; this also puts the larger group of gains first in the cut.
  const all = heros.flatMap((ids, i) => [...ids].map((id) => ({ id, rate: rates[i]! })));
  heroes.show(
    all.slice(0, MOST),
    ({ face, more }, { id, rate }) => {
      face.show({ face: heroFacePath(id), quality: tab.heroBase[id]!.qu });
      // Rates are per mille: 150 is shown as 15%.
      more.text = `+${written(rate / 10)}%`;
    },
    { face: ({ id }) => openItem({ itemId: id }) },
  );
}
