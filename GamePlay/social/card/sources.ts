// What makes two players' teams strong, side by side.

import type { Picture } from "#content/pictures.gen";
import { Setting } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { PowerInfo } from "#proto/gen/messages";

export interface Source {
  /**
   * The field of `PowerInfo` to compare; `power` itself is excluded at compile time.
   */
  of: Exclude<keyof PowerInfo, "power">;
  name: string;
  icon: Picture;
}
/**
 * `sourcesNow` filters this list, so the order here is the order it returns.
 */
const all: readonly Source[] = [
  { of: "hero", name: "PLARER_TITLE_1", icon: "tex/ui/icon/crown" },
  { of: "equip", name: "PLARER_TITLE_2", icon: "tex/ui/icon/shirt" },
  { of: "guidBook", name: "PLARER_TITLE_3", icon: "tex/ui/icon/book" },
  { of: "army", name: "PLARER_TITLE_4", icon: "tex/ui/icon/kungfu" },
  { of: "treasure", name: "PLARER_TITLE_7", icon: "tex/ui/icon/pot" },
  { of: "book", name: "PLARER_TITLE_8", icon: "tex/ui/item/rentalBike" },
  { of: "guildTech", name: "PLARER_TITLE_5", icon: "tex/ui/icon/shop" },
  { of: "exclusive", name: "PLARER_TITLE_9", icon: "tex/ui/icon/gift" },
  { of: "live", name: "PLARER_TITLE_10", icon: "tex/ui/icon/camera" },
];
/**
 * Keys into `Setting`, not the stage or the days themselves.
 */
const [STREAMERS_STAGE, STREAMERS_DAY, FAVORITES_DAY] = [15007, 15013, 15012] as const;

/** Without those that the player knows nothing of yet. */
export function sourcesNow(): readonly Source[] {
  const day = getModel("UserModel").serverOpenDay;
  // Both must hold: the stage reached and the server open long enough.
  const streamers = getModel("BattleModel").getStageId() >= Setting[STREAMERS_STAGE] && day >= Setting[STREAMERS_DAY];
  // Only `exclusive` and `live` have conditions; the other sources pass at once.
  return all.filter(({ of }) => (of === "exclusive" ? day >= Setting[FAVORITES_DAY] : of !== "live" || streamers));
}

export interface Side {
  value: number;
  /** 0 to 1. */
  fill: number;
  leads: boolean;
  closed: boolean;
}
/** Mine and theirs: the larger one fills its bar, the other a part of it. -1 is closed. */
export function sides(mine = 0, theirs = 0): readonly [Side, Side] {
  // With 300 against 400 `most` is 400, so the fills are 0.75 and 1. Two zeros never reach the
  // division, because `side` divides only for values above 0.
  const most = Math.max(mine, theirs);
  const side = (value: number, leads: boolean): Side => ({
    value,
    fill: value > 0 ? value / most : 0,
    leads,
    closed: value < 0,
  });
  // A tie goes to theirs, so exactly one side leads, even when both are closed.
  return [side(mine, mine > theirs), side(theirs, theirs >= mine)];
}
