// Whom the player could hire, with whoever employs them now.
import { ask } from "#net/ask";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import type { EmployRelation } from "#proto/gen/messages";

export interface EmployListParams {
  /** Everybody listed, and their employers. */
  info: { [uid: number]: PlayerCard };
  /**
   * Whoever has no card has been dropped here, so `info[id]` exists for these; an employer's card
   * may still be missing.
   */
  arr: readonly EmployRelation[];
}
export enum ListKind {
  Near = 1,
  Free,
  Friends,
}

function withCards(arr: readonly EmployRelation[], found: (list: EmployListParams) => void): void {
  // An employerId of 0 means nobody and is left out, and the Set asks once for an employer of
  // several: rows 7 under 9 and 8 under 9 ask for 7, 9 and 8.
  const uids = new Set(arr.flatMap(({ id, employerId }) => [id, employerId]).filter((uid) => uid));
  // With nobody to look up, `found` is called at once, before this function returns.
  if (!uids.size) return found({ info: {}, arr: [] });
  HttpUtils.getPlayerSimpleList([...uids], ({ data = [] }) => {
    const info = Object.fromEntries(data.map((card) => [card.uid, card]));
    // Somebody may have deleted their account in this moment.
    found({ info, arr: arr.filter(({ id }) => info[id]) });
  });
}
export const findPeople = (found: (list: EmployListParams) => void, rType = ListKind.Near): void =>
  ask("EmployServer", "Recommend", { rType }, ({ recommends }) => withCards(recommends, found));
export const findByName = (name: string, found: (list: EmployListParams) => void): void =>
  ask("EmployServer", "Search", { name }, ({ recommends }) => withCards(recommends, found));
