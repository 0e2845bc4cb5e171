// How far the player is with something that a box holds.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import { itemAction } from "#uikit/popups/items/itemAction";

const { itemType } = ConstUtils;
const MAIN_GUN = 2;
/** Streamers who don't come for pieces. */
const TASKS = 1;
const fragments = new Set<number | undefined>([
  itemType.itemCommanderChip,
  itemType.itemTreasureChip,
  itemType.weaponYChip,
  itemType.exclusiveWeaponsChip,
]);

export interface EntryState {
  /** Owned, and needed for the next step. */
  progress?: readonly [have: number, need: number];
  count?: number;
  /** Not owned yet; or nothing more can come of it. */
  word?: "还没有" | "已满";
}

/**
 * The progress is that of the fragment's compose action; where there is no such action, or it has
 * no progress, nothing more can come of it.
 */
const towards = (fragment: number): EntryState => {
  const progress = itemAction({ itemId: fragment, compose: true })?.progress;
  return progress ? { progress } : { word: "已满" };
};
function gun(id: number): EntryState {
  const { star } = getModel("HeroesModel").getGunDataById(id);
  if (!star) return { word: "还没有" };
  // The cost is looked up by the present star, so a star with no row, or with a cost of zero, ends
  // as "已满".
  const need = tab.heroStar[star]?.cost;
  return need ? { progress: [getModel("ItemModel").getCountByItemId(tab.heroBase[id]!.fr!), need] } : { word: "已满" };
}

/** Until the streamer joins; after that for the next breakthrough. */
function streamer(piece: number): EntryState {
  const { streamer: id = 0 } = tab.item[piece]!;
  const { type: joins, condition, bre } = tab.vtuber[id]!;
  const here = getModel("VtuberModel").getVtuberById(id);
  // `find` takes the first step beyond the last one reached, so `bre` has to ascend: with steps
  // 10, 20, 30 and a last one of 10, it gives 20. Before joining, only a streamer of kind TASKS
  // looks at the first step; for the others `next` is false and the need comes from `condition`.
  const next = here ? bre.find((step) => step > here.lastBreakPoint) : joins === TASKS && bre[0];
  const [, need] = (next && tab.vtuberBreak[next]!.cost.find(([item]) => item === piece)) || [];
  // A next step that costs none of this piece counts as full, too.
  if (here && !need) return { word: "已满" };
  return { progress: [getModel("ItemModel").getItemNumById(piece), need ?? condition[0]![2]!] };
}

export function entryState(id: number): EntryState {
  const type = getItemType(id);
  if (type === itemType.vtuberChip) return streamer(id);
  if (fragments.has(type)) return towards(id);
  if (type === itemType.weaponY) return { count: getModel("BookModel").getBoookCountById(id) };
  if (type === itemType.treasure)
    return getModel("TreasureModel").getTreasureInfo(id) ? towards(tab.treasure[id]!.fr) : { word: "还没有" };
  if (type !== itemType.commander) return { count: getModel("ItemModel").getItemNumById(id) };
  const { type: kind, fr } = tab.heroBase[id]!;
  // Guns branch off before the hero check because they are judged by their star and not by
  // `ifHaveHero`.
  if (kind === MAIN_GUN) return gun(id);
  return getModel("HeroesModel").ifHaveHero(id) ? towards(fr!) : { word: "还没有" };
}
