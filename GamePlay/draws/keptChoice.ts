import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";

/** What the player switched on, kept on this device. */
export const keptChoice = (key: string) => ({
  get: (): boolean => !!getLoaclDataWithUId(key),
  set: (on: boolean): void => setLoaclDataWithUId(key, on),
});
