// Which model keeps which key of the player's data. Features say it in their index.ts; nobody else knows their keys.
import type { UserData } from "#proto/gen/messages";
import type { BaseModel } from "./BaseModel";
import { getModel } from "./ModelManager";

export type DataKey = keyof UserData;
/** What is known of a player, by key. */
export type PlayerData = Partial<UserData>;

export interface Route {
  model: string;
  /** The method called with the whole record at login and at midnight; null: not for this model. */
  whole: string | null;
  /** The same for what has changed after that. */
  change: string | null;
}
const routes = new Map<DataKey, Route>();

/** All of it as the models keep it now, key by key: for rules that the server uses, too. */
export const playerData: PlayerData = {};

export function keepData(key: DataKey, route: Route): void {
  routes.set(key, route);
  const get = () => (getModel(route.model as never) as BaseModel).getDataByKey(key);
  Object.defineProperty(playerData, key, { get, configurable: true, enumerable: true });
}
export const routeOf = (key: DataKey): Route | undefined => routes.get(key);
