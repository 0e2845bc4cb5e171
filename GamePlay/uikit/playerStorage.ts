// What a player chose on this device, kept apart for every player who plays on it.
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";

const keyOf = (key: string): string => `${key}${getModel("UserModel").getUserId()}`;

export function setLoaclDataWithUId(key: string, value: unknown): void {
  platform.storage.set(keyOf(key), JSON.stringify(value));
}
/** null when nothing, or nothing readable, is kept. */
export function getLoaclDataWithUId(key: string): any {
  const text = platform.storage.get(keyOf(key));
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
