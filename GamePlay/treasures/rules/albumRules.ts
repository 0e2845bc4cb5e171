// The album: stars of treasures fill it, and each row that is full is worth a reward.
import { tab } from "#content/tab";
import type { Album } from "#proto/gen/messages";

export interface AlbumState {
  /** The row that fills now, what is in it, and the last one whose reward was taken. */
  id: number;
  exp: number;
  takenId: number;
}
export function albumState(album: Album | undefined): AlbumState {
  const { id, exp, takenId } = album?.info ?? {};
  return { id: id || 1, exp: exp ?? 0, takenId: takenId ?? 0 };
}

/** With so much more in it. The last row is never full. */
export function filled({ id, exp }: AlbumState, more: number): Pick<AlbumState, "id" | "exp"> {
  let rest = exp + more;
  let need = tab.treasureBook[id]?.exp;
  while (need && rest >= need) {
    rest -= need;
    need = tab.treasureBook[++id]?.exp;
  }
  return { id, exp: rest };
}

/** Rewards that wait. */
export function rewardsDue({ id, exp, takenId }: AlbumState): number {
  const full = exp >= (tab.treasureBook[id]?.exp ?? Number.POSITIVE_INFINITY);
  return Math.max(full ? id - takenId : id - takenId - 1, 0);
}
/** Slots for skills open with the rewards that are taken. */
export const slotLevel = ({ takenId }: AlbumState): number =>
  tab.treasureBook[Math.min(takenId + 1, Object.keys(tab.treasureBook).length)]!.lv;
