// What an item looks like in a cell: a small function for each kind.
import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { ConstUtils, S_itemShowType } from "#shared/ConstUtils";
import { getItemCfg, getItemType, type ItemRow, qualityOf } from "#shared/itemRows";
import { FIRST_FRAME } from "../../player/looks/kind";
import { setNumberShow, written } from "../numbers";
import type { ItemLook } from "../pieces/cells";
import { faceLook, facePath, heroFacePath } from "./faceLook";
import type { IconData } from "./IconData";

const { itemType } = ConstUtils;
const GIFT_OF_WORK = 2;

/**
 * A kind returns only what differs from the common look. `itemLook` lays it on top, so a key left
 * out keeps the common value.
 */
type Kind = (row: ItemRow, data: IconData) => Partial<ItemLook>;

/**
 * The count is set to "" and not left out, because `itemLook` would otherwise write it; `faceLook`
 * has already used it as stars where `star` is missing.
 */
const hero: Kind = (_, d) => {
  const { face, level, stars, tag } = faceLook(d);
  return { icon: face, fills: true, count: "", level, stars, badge: tag, badgeColor: "green" };
};
/** What a fragment's badge is written on, by quality. */
const slips = ["green", "green", "blue", "purple", "purple", "red", "purple"] as const;
/**
 * Only fragments of a hero or main gun get a face; others keep the item's own picture. Quality
 * counts from 1, so quality 3 takes `slips[2]`, "blue", and a quality beyond the list is blue too.
 */
const fragments: Kind = (row) => ({
  ...(row.hero || row.mainGun ? { icon: heroFacePath(row.hero ?? row.mainGun!), fills: true } : {}),
  badge: I18N("碎片"),
  badgeColor: slips[qualityOf(row) - 1] ?? "blue",
});
const streamerFace = (id: number): string => `tex/streamers/face/${tab.vtuber[id]?.icon}`;
const box: Kind = (_, { itemId }) => {
  const gift = tab.itemGift[itemId];
  // The second number of the first reward is divided by 60: 120 gives "2h". Other boxes add
  // nothing to the common look.
  return gift?.type === GIFT_OF_WORK ? { badge: `${written(gift.reward[0]![1] / 60)}h`, badgeColor: "blue" } : {};
};

/**
 * Looked up by item type. A type that has no entry here is shown with the common look alone.
 */
const kinds: { [type: number]: Kind } = {
  [itemType.commander]: hero,
  [itemType.itemGift]: box,
  [itemType.itemCommanderChip]: fragments,
  [itemType.gun]: fragments,
  // `icon` and `fills` must come after the spread to win over what `fragments` sets.
  [itemType.vtuberChip]: (row, d) => ({ ...fragments(row, d), icon: streamerFace(row.streamer!), fills: true }),
  [itemType.itemTreasureChip]: fragments,
  [itemType.weaponYChip]: fragments,
  [itemType.exclusiveWeaponsChip]: fragments,
  // `undefined` hands the count over to `countText`, while "" suppresses it, so a count of 0 isn't
  // written here.
  [itemType.weaponY]: (_, d) => ({
    count: d.count ? undefined : "",
    level: d.level,
    stars: d.star,
    portrait: d.heroId && !d.notShowHeroIcon ? heroFacePath(d.heroId) : undefined,
  }),
  [itemType.treasure]: (_, d) => ({ count: "", level: d.level, stars: d.star }),
  [itemType.skin]: (row) => ({ icon: facePath(row.heroArt), fills: true, count: "1", badge: I18N("皮肤") }),
  // An `endTime` that is missing, 0 or the value for "forever" gives no badge for limited time.
  [itemType.show]: (row, { itemId, endTime }) => ({
    icon: `tex/ui/show/${row.icon}`,
    slanted: itemId < FIRST_FRAME,
    count: "",
    badge: endTime && endTime !== ConstUtils.showItemForeverTime ? I18N("限时") : undefined,
  }),
};

/** Why it was given; a reason takes the place of what the badge says otherwise. */
const reasons: Partial<Record<S_itemShowType, (d: IconData) => IconData["addition"]>> = {
  // Without a row or a `pic` this gives no reason, and the badge of the item's kind stays.
  [S_itemShowType.MidasTouch]({ ext }) {
    const { random, pic } = tab.midasRandom[ext?.id ?? 0] ?? {};
    return pic && { text: format(I18N("{0}倍"), written(random!)), pic };
  },
  [S_itemShowType.Addition]: ({ ext }) => tab.itemTagAdd[ext?.id ?? 1],
  [S_itemShowType.GuildBossKill]: () => ({ text: I18N("击倒") }),
  [S_itemShowType.TimeLimitDrop]: () => ({ text: I18N("额外掉落") }),
  [S_itemShowType.ActAdd]: ({ ext }) => ({ text: tab.actAddition[ext?.id ?? 0]?.label ?? "丰产加成" }),
  [S_itemShowType.MonthSign]: () => ({ text: I18N("贵宾") }),
};
/** Or the face of whoever gave it. */
const givers: Partial<Record<S_itemShowType, (d: IconData) => string>> = {
  [S_itemShowType.VtuberPrivilege]: ({ ext }) => streamerFace(ext?.id ?? 1),
};
/** What only important customers get. */
const VIP_FLAG = "tex/ui/icon/crown";

/**
 * Only a missing or hidden count gives no text; a count of 0 is still written.
 */
function countText({ count, notShowCount, notCutCount }: IconData): string {
  if (count === undefined || notShowCount) return "";
  return notCutCount ? String(count) : setNumberShow(count);
}

/** An item that no table knows shows as a question mark. */
export function itemLook(data: IconData): ItemLook {
  const row = getItemCfg(data.itemId);
  if (!row) return { icon: "tex/ui/icon/question", quality: 1, count: countText(data) };
  const type = getItemType(data.itemId)!;
  const own = kinds[type]?.(row, data) ?? {};
  // An `addition` that the caller passes wins over the reason that follows from `showType`.
  const reason = data.addition ?? reasons[data.showType ?? 0]?.(data);
  // The order decides who wins: the kind's own look covers the common picture and quality, and the
  // reason's badge, spread later, covers the kind's badge. `count` comes after `own` because `own`
  // may hold it as `undefined`, which would wipe out an earlier value. Heroes get `rare` only with
  // `isShowHero`.
  return {
    icon: `tex/ui/item/${row.icon ?? "box"}`,
    quality: qualityOf(row),
    ...own,
    count: own.count ?? countText(data),
    ...(reason && { badge: Lang(reason.text), badgeColor: reason.pic ?? "red" }),
    portrait: givers[data.showType ?? 0]?.(data) ?? own.portrait,
    flag: data.flagPath ?? (data.showType === S_itemShowType.ShowVip ? VIP_FLAG : undefined),
    state: data.isGetSp ? "taken" : data.darkF ? "dark" : undefined,
    rare: type !== itemType.commander || data.isShowHero ? row.rare : undefined,
  };
}
/** Where only its picture stands: on a price, a heap, a counter. */
export const itemPicture = (itemId: number) => itemLook({ itemId }).icon as Picture;
