import type { Price } from "#shared/itemRules";
import { IconUtils } from "#uikit/IconUtils";
import type { ItemLook } from "#uikit/pieces/cells";
import { TaskStateType } from "./taskState";

/** A prize that glows once it can be taken, and is ticked off afterwards. */
export function prizeLook([itemId, count]: Price, state: TaskStateType): ItemLook {
  const look = IconUtils.itemLook({ itemId, count, isGetSp: state === TaskStateType.Received });
  return state === TaskStateType.Available ? { ...look, count: "", state: "claim" } : look;
}
