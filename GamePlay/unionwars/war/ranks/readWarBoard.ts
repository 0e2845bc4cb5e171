// Pages of the boards of the guilds' wars.

import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { RankPage } from "#proto/gen/messages";
import { PAGE } from "#uikit/readBoard";
import { Rank_Type } from "../../../social/ranks/rankTypes";

type Page = Partial<RankPage>;

/** Guilds say who they are themselves; while they don't, the board shows what it knows of them. */
function introduce(page: Page, told: (page: Page) => void): void {
  const { top = [], ranks = [], me } = page;
  const entries = [...top, ...ranks, ...(me ? [me] : [])];
  if (!entries.length) return told(page);
  HttpUtils.getCrossUnionInfo(
    [...new Set(entries.map(({ id }) => id!))],
    ({ data = [] }) => {
      for (const entry of entries) {
        const { name, avatar, flag } = data.find(({ uid }) => uid === entry.id) ?? entry;
        Object.assign(entry, { name, avatar, flag });
      }
      told(page);
    },
    () => told(page),
  );
}

/** From place `begin` on. Of players there is one page. */
export function readWarPage(type: number, begin: number, count: number, told: (page: Page) => void): void {
  if (type === Rank_Type.unionScore)
    ask("ClashServer", "GetGuildRank", { begin, count, type }, ({ rank = {} }) => introduce(rank, told));
  else ask("ClashServer", "GetScoreRank", {}, ({ rank = {} }) => told(rank));
}
export function readWarBoard(type: number, then: () => void): void {
  readWarPage(type, 1, PAGE, (page) => {
    getModel("RankModel").setRankData(type, page);
    then();
  });
}
