import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { readBoard } from "#uikit/readBoard";
import type { SamplePlayers } from "../../sampleGame";
import { RankType } from "../../shared/ConstUtils";
import { inGuild } from "../../union/sampleMember";
import { Rank_Tab, Rank_Type } from "./rankTypes";

const board = (rankId: number) => () =>
  new Promise<{ rankId: number }>((done) => readBoard(rankId, () => done({ rankId })));

export default {
  RankView: () =>
    new Promise<void>((done) => {
      const types = getModel("RankModel")
        .getRankList(Rank_Tab.challenge)
        .map(({ id }) => id);
      ask("RankServer", "Enter", { types }, () => done());
    }),
  RewardTaskDialog: () =>
    new Promise<{ rankId: number }>((done) =>
      getModel("RankModel").getFirstRewardInfo(RankType.BattlePower, () => done({ rankId: RankType.BattlePower })),
    ),
  RankListView: board(RankType.Battle),
  "RankListView:power": board(RankType.BattlePower),
  "RankListView:city": board(RankType.ArenaPeak),
  "RankListView:camps": board(RankType.CampTower1),
  "RankListView:guilds": board(Rank_Type.union),
} satisfies Samples;

export const players: SamplePlayers = {
  RewardTaskDialog: ({ own }) => void own.treatsTaken.push(301),
  "RankListView:guilds": (call) => void inGuild(call),
  "RankListView:power": ({ player }) => void (player.user.name = "店长1000001"),
};
