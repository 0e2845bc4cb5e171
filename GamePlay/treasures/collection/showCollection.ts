import type { Ui } from "#engine/prefab";
import { ShowView } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { findTreasures } from "../findTreasures";
import type { TreasureItem, TreasureRow } from "../models/TreasureLists";
import { fillShelves, shelvesOf, showShelf } from "../showShelf";
import type prefab from "./TreasureOptLayer4.prefab";

/** Makes a treasure whole, and greets it. */
const compose = (id: number): void =>
  ask("TreasureServer", "Merge", { id }, () => ShowView("treasure", "TreasureGetView", { id }));

/** Treasures on their shelves: a tap wakes whoever is ready, and looks at the others. `missing` says why nobody is there. */
export function showCollection(
  { shelves, none }: Pick<Ui<typeof prefab>, "shelves" | "none">,
  rows: readonly TreasureRow[],
  missing: string,
  look: (id: number) => void,
  asleep: readonly TreasureItem[] = [],
): void {
  none.visible = !rows.length;
  if (!rows.length) none.show(Lang(missing), I18N("前往鉴宝"), findTreasures);
  const boards = shelvesOf(rows);
  fillShelves(boards, asleep);
  shelves.show(boards, (cell, shelf) =>
    showShelf(
      cell,
      shelf,
      ({ id, need }) => ({ id, ready: need !== undefined }),
      ({ id, need }) => (need === undefined ? look(id) : compose(id)),
    ),
  );
}
