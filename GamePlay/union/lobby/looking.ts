// How players look for a guild: among all, or only among those that have a seat for them.
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { checkInputValid } from "#shared/names";
import { getLoaclDataWithUId } from "#uikit/playerStorage";

/** Kept on this device: the player wants to see full ones, too. */
export const LISTS_ALL = "UNION_GET_LIST_JOINSTATE";
export const listsAll = (): boolean => !!getLoaclDataWithUId(LISTS_ALL);

/** What to search for; nothing when it can't be a name, which is said. */
export function wordFor(typed: string): string | undefined {
  const name = typed.trim();
  if (name && checkInputValid(name)) return name;
  ShowTips(name ? I18N("商会的名字里请用中文、英文和数字") : I18N("先写下商会的名字"));
}
