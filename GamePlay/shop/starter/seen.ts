import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";

/** Kept on this device: the player has seen the Starter. */
const KEY = "FirstRcgViewInit";
export const isSeen = (): boolean => !!getLoaclDataWithUId(KEY);
export const keepSeen = (): void => setLoaclDataWithUId(KEY, "true");
