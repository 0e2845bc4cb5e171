// Pages of the boards of the guilds' wars.

import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { AvatarInfo, RankEntry, RankPage } from "#proto/gen/messages";
import { PAGE } from "#uikit/readBoard";
import { Rank_Type } from "../../../social/ranks/rankTypes";

type Page = Partial<RankPage>;

/** Guilds and players say themselves who they are; while they don't, the board shows what it knows of them. */
function introduce(type: number, page: Page, told: (page: Page) => void): void {
  const { top = [], ranks = [], me } = page;
  const entries = [...top, ...ranks, ...(me ? [me] : [])];
  const ids = [...new Set(entries.map(({ id }) => id!))];
  const unknown = () => told(page);
  const meet = <C extends { uid: number }>(cards: readonly C[] = [], about: (card: C) => Partial<RankEntry>) => {
    for (const entry of entries) {
      const card = cards.find(({ uid }) => uid === entry.id);
      if (card) Object.assign(entry, about(card));
    }
    told(page);
  };
  if (!ids.length) unknown();
  else if (type === Rank_Type.unionScore)
    HttpUtils.getCrossUnionInfo(
      ids,
      ({ data }) => meet(data, ({ name, avatar, flag }) => ({ name, avatar, flag })),
      unknown,
    );
  else
    HttpUtils.getCrossPlayerInfo(
      ids,
      ({ data }) => meet(data, ({ name, avatarInfo }) => ({ name, avatarInfo: avatarInfo as AvatarInfo })),
      unknown,
    );
}

/** From place `begin` on. Of players there is one page. */
export function readWarPage(type: number, begin: number, count: number, told: (page: Page) => void): void {
  if (type === Rank_Type.unionScore)
    ask("ClashServer", "GetGuildRank", { begin, count, type }, ({ rank = {} }) => introduce(type, rank, told));
  else ask("ClashServer", "GetScoreRank", {}, ({ rank = {} }) => introduce(type, rank, told));
}
export function readWarBoard(type: number, then: () => void): void {
  readWarPage(type, 1, PAGE, (page) => {
    getModel("RankModel").setRankData(type, page);
    then();
  });
}
