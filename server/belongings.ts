// Things that are no plain items: each kind has a record of its own.
import { tab } from "#content/tab";
import type { Init, ShownItem } from "#proto/gen/messages";
import { lookEnd } from "../GamePlay/player/looks/lookEnd";
import { ConstUtils, S_itemShowType } from "../GamePlay/shared/ConstUtils";
import { getItemType } from "../GamePlay/shared/itemRows";
import type { Call } from "./Call";
import { park } from "./features/book";

const { itemType } = ConstUtils;
/** From here on rows of "show" are rides, below them titles and frames. */
const FIRST_RIDE = 3000;

/** What the reply says of such a thing beside its number and count. */
type Remark = Pick<Init<ShownItem>, "endTime" | "showType">;

/** One that runs out lasts longer by what comes again. */
function show({ player, now }: Call, id: number, count: number): Remark {
  const { titleID } = tab.showitem[id]!;
  const { decoration, show } = player.decorations;
  if (titleID > FIRST_RIDE) {
    show[titleID] ??= false;
    return {};
  }
  const had = decoration[id];
  const endTime = lookEnd(id, Math.max(had?.endTime ?? 0, now), count);
  decoration[id] = { endTime, active: had?.active ?? false };
  return { endTime };
}

const kinds: { [type: number]: (call: Call, id: number, count: number) => Remark } = {
  [itemType.show]: show,
  [itemType.weaponY](call, id, count) {
    park(call, id, count);
    call.player.reward.books[id] = true;
    return { showType: S_itemShowType.ShowBook };
  },
  [itemType.skin]({ player }, id) {
    player.skin.items[id] ??= false;
    return {};
  },
};

/** Puts it into its record; nothing for what lies in the bag. */
export const keep = (call: Call, id: number, count: number): Remark | undefined =>
  kinds[getItemType(id) ?? 0]?.(call, id, count);
