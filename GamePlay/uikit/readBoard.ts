// Pages of leaderboards, and the ways to them.
import { ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { ask, enter } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { Rank_Tab, Rank_Type } from "../social/ranks/rankTypes";

type Entry = Partial<RankEntry>;
export const PAGE = 20;

/** People of other streets say who they are themselves; while they don't, what the board knows of them shows. */
export function introduce(page: Partial<RankPage> = {}, told: (page: Partial<RankPage>) => void): void {
  const { top = [], ranks = [], me } = page;
  // The player can be in the list and in `me` as well, so the Set below asks for each id once.
  const ids = [...top, ...ranks, ...(me ? [me] : [])].map(({ id }) => id!);
  HttpUtils.getCrossPlayerInfo(
    [...new Set(ids)],
    ({ data = [] }) => {
      // Lays the fetched card over the board's entry. Within `common` only the power is replaced;
      // its other fields stay, as do those of the entry. Whoever has no card keeps the entry
      // unchanged.
      const known = (entry: Entry): Entry => {
        const card = data.find(({ uid }) => uid === entry.id);
        if (!card) return entry;
        const { name, serverName, avatarInfo, power } = card;
        return { ...entry, name, serverName, avatarInfo, common: { ...entry.common, power } } as Entry;
      };
      // Only these three fields are passed on here, while the fallback below hands over the page
      // as it came.
      told({ top: top.map(known), ranks: ranks.map(known), me: me && known(me) } as Partial<RankPage>);
    },
    () => told(page),
  );
}

/** From place `begin` on. */
export function readPage(type: number, begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
  // An answer without a rank counts as an empty page. Only topArena takes the detour through
  // introduce, so `told` runs later there, after a second request.
  ask("RankServer", "GetRank", { type, begin, count }, ({ rank = {} }) => {
    if (type === Rank_Type.topArena) introduce(rank, told);
    else told(rank);
  });
}
/**
 * Reads the first page, places 1 to 20, and stores it before `then` runs, so that a view opened
 * there finds it in the model.
 */
export function readBoard(type: number, then: () => void): void {
  readPage(type, 1, PAGE, (page) => {
    getModel("RankModel").setRankData(type, page);
    then();
  });
}
export const showBoard = (rankId: number): void =>
  readBoard(
    rankId,
    lastDoor(() => ShowView("container", "RankListView", { rankId })),
  );

/** All of them, each with its best. */
export function showBoards(): void {
  // The server is asked for exactly the boards that the challenge tab lists, and the view opens
  // from its answer.
  const types = getModel("RankModel")
    .getRankList(Rank_Tab.challenge)
    .map(({ id }) => id);
  enter("RankServer", "Enter", { types }, () => ShowView("container", "RankView"));
}
