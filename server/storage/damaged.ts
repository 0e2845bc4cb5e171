// Players with a record that can't be read. They can't come in, and nothing of theirs changes until somebody has mended it;
// all others go on as if nobody had their ids.
import { error } from "#engine/log";
import type { Store } from "./Store";

const looked = new WeakMap<Store, Map<number, boolean>>();

/** Found out when somebody first asks for a player. */
export function isDamaged(store: Store, id: number): boolean {
  const known = looked.get(store) ?? new Map<number, boolean>();
  looked.set(store, known);
  const is = known.get(id) ?? [`player/${id}/data/`, `player/${id}/own/`].some((start) => hasDamaged(store, start));
  known.set(id, is);
  return is;
}

function hasDamaged(store: Store, start: string): boolean {
  for (const key of store.keys(start))
    try {
      JSON.parse(store.get(key)!);
    } catch {
      error(`${key} is damaged: this player can't play until it is mended`);
      return true;
    }
  return false;
}
