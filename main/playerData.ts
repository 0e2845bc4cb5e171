// Which model keeps which key of the player's data. Features fill this in their index.ts; nobody else knows their keys.
import type { UserData } from "#proto/gen/messages";
import type { Model, Models } from "./registry";

export type DataKey = keyof UserData;
/** The names of a model's methods that take such a record. */
type Taker<M, V> = { [P in keyof M]: M[P] extends (record: V) => unknown ? P : never }[keyof M] & string;

export interface Route {
  model: keyof Models;
  /** Called with the whole record at login and at midnight; with what has changed after that. Absent: not for this model. */
  whole?: string;
  change?: string;
}
const routes = new Map<DataKey, Route>();

/** keepData("heroes", "HeroesModel", "setData", "updateData"); null where the model does not want it. */
export function keepData<D extends DataKey, K extends keyof Models>(
  key: D,
  model: K,
  whole: Taker<Model<K>, NonNullable<UserData[D]>> | null,
  change: Taker<Model<K>, NonNullable<UserData[D]>> | null,
): void {
  routes.set(key, { model, whole: whole ?? undefined, change: change ?? undefined });
}
export const routeOf = (key: DataKey): Route | undefined => routes.get(key);
