import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import type { exhibits } from "./parts";

type Exhibits = Ui<ReturnType<typeof exhibits>>;
const MOST = 4;
/** Walls by the quality of a room, and of one that is closed. */
const walls: { [quality: number]: number } = { 5: 0xe8a24a, 6: 0xc2504a, 7: 0x8f6bd8 };
const DARK = 0x6a6074;

/** The best of what the player can find there; while the room is closed they sleep. */
export function showExhibits({ niche, guests, lock }: Exhibits, pool: number): void {
  const model = getModel("DrawTreasureModel");
  const open = !model.untilOpen(pool);
  niche.tint = open ? walls[tab.treasureConfig[pool]!.color]! : DARK;
  lock.visible = !open;
  const best = model.odds(pool).showT.flat().slice(0, MOST);
  guests.show(best, ({ guest }, id) => guest.show({ id, mood: open ? "awake" : "sleep" }));
}
