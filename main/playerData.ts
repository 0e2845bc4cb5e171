// Which model keeps which key of the player's data. Features say it in their index.ts; nobody else knows their keys.
import type { UserData } from "#proto/gen/messages";

export type DataKey = keyof UserData;

export interface Route {
  model: string;
  /** The method called with the whole record at login and at midnight; null: not for this model. */
  whole: string | null;
  /** The same for what has changed after that. */
  change: string | null;
}
const routes = new Map<DataKey, Route>();

export const keepData = (key: DataKey, route: Route): void => void routes.set(key, route);
export const routeOf = (key: DataKey): Route | undefined => routes.get(key);
