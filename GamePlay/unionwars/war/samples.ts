/*
 * Gives the war's views and dialogs something to open with, in three tables that share their keys:
 * the data handed to the screen, the server state set up for its player, and the time on the
 * clock. Several variants have the same data and the same state and differ in the time alone, as
 * "UnionGvgView:fighting" and "UnionGvgView:over" do. Most data is made through entered, which
 * asks for the guild, then enters the war, and fills the model before the sample's own function
 * reads from it.
 */
import { GUILD_COINS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { OtherUserInfo, SC_ClashBattleLog, SC_GetMembers } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { addForPlayer } from "../../../server/features/guild/war/standing";
import { partOf } from "../../../server/features/guild/war/state";
import { sampleFight, sampleMatch } from "../../battle/screens/sampleFight";
import type { SamplePlayers, SampleTimes } from "../../sampleGame";
import { Rank_Type } from "../../social/ranks/rankTypes";
import { inGuild } from "../../union/sampleMember";
import { UnionGvgPost } from "./posts";
import { readWarBoard } from "./ranks/readWarBoard";
import { atWar } from "./sampleWar";
import { attackShown } from "./street/attackPost";
import type { DefenderCard } from "./street/OtherPlayerGvGDialog";

const model = () => getModel("UnionGvgModel");
/** As whoever comes from the village finds it. */
const entered =
  <T>(then: () => T | Promise<T>) =>
  () =>
    new Promise<T>((done) =>
      ask("GuildServer", "GetInfo", { id: getModel("UnionModel").getOwnUnionId() }, () =>
        ask("ClashServer", "Enter", {}, ({ clash }) => {
          // Must come before then(): the functions passed in read the enemy and the opening time
          // from the model.
          model().setEnterData(clash);
          done(then());
        }),
      ),
    );
/** What shows itself once in each war has been seen. */
const seen = <T>(data: T) =>
  entered(() => {
    // Runs inside entered, so openTime is read after the model has taken in the war. An earlier
    // read could mark the wrong war as seen.
    for (const once of ["UnionGvgFightViewScroll", "unionGvg_firGetIn"]) setLoaclDataWithUId(once, model().openTime);
    return data;
  });
/**
 * For screens that need no data of their own; the cast lets one sample stand under any of their
 * keys.
 */
const nothing = seen(undefined as never);
/**
 * The card of one enemy defender. What is passed in is spread last, so it adds to the defaults or
 * replaces them: { hide: true } keeps the title and the two stats and only shuts the stall.
 */
const somebody = (more: Partial<DefenderCard["addInfo"]> = {}) =>
  entered(
    () =>
      new Promise<DefenderCard>((done) => {
        const enemy = model().getEnterEnemy();
        // The fifth entry of the enemy's posts. The drawn war must have that many, and somebody
        // must stand there, or there is no uid to ask for.
        const uid = model().gridsToArray(enemy)[4]!.playerId!;
        const fType = FormationType.ClashDefense;
        ask("PlayerServer", "GetOtherUserInfo", { uid, fType }, ({ userInfo }) =>
          done({
            data: userInfo as OtherUserInfo,
            fType,
            guildInfo: enemy.info,
            addInfo: {
              title: UnionGvgPost.Guard,
              userTitle: UnionGvgPost.Guard,
              stats: [{ win: true }, { win: false }],
              ...more,
            },
          }),
        );
      }),
  );
/**
 * Answers only once readWarBoard has called back, so the screen opens on a board that has been
 * read.
 */
const board = (rankId: number) =>
  entered(() => new Promise<{ rankId: number }>((done) => readWarBoard(rankId, () => done({ rankId }))));

/**
 * The win dialog takes the sides under match and the rest at its top level, so they are parted
 * here and put together again below.
 */
const { sides, ...attack } = sampleMatch(true, {}, { stamp: "尝过了" });

export default {
  UGvgBattleView: async () => attackShown(await sampleFight("ClashServer", "Begin", { gridId: 5 }), {} as never),
  "BattleWinDialog:clash": {
    ...attack,
    about: "商会战",
    match: { sides },
    rewards: [{ id: GUILD_COINS, count: 20 }],
  },
  UnionGvgView: nothing,
  "UnionGvgView:office": seen({ office: true }),
  "UnionGvgView:fighting": nothing,
  "UnionGvgView:over": nothing,
  "UnionGvgView:early": nothing,
  "UnionGvgView:late": nothing,
  UnionGvgFightView: nothing,
  OtherPlayerGvGDialog: somebody(),
  "OtherPlayerGvGDialog:hidden": somebody({ hide: true }),
  "OtherPlayerGvGDialog:ours": somebody({ hideScro: true, word: "自己人，别打" }),
  UnionGvgDefForDialog: entered(() => ({ canOprate: true })),
  UnionGvgSpyDialog: nothing,
  "UnionGvgSpyDialog:late": nothing,
  UnionGvgSpyTVDialog: entered(() => {
    // A map from grid to post with a single entry, the same shape in which UnionGvgSpyDialog
    // passes on the posts from its reply.
    const { grids = {} } = model().getEnterEnemy();
    return { gridData: { 5: grids[5]! } };
  }),
  UnionGvgBattleLogDialog: entered(
    () =>
      new Promise<SC_ClashBattleLog>((done) =>
        ask("ClashServer", "GetBattleLog", { begin: 1, count: 20, typ: 2 }, done),
      ),
  ),
  "UnionGvgBattleLogDialog:empty": entered(() => ({ log: [], total: 0 })),
  UnionGuildRank: board(Rank_Type.unionScore),
  "UnionGuildRank:players": board(Rank_Type.unionSelf),
  UnionRankRewardDialog: board(Rank_Type.unionScore),
  UnionGvgRewardDialog: entered(() => ({ rankData: { rank: 7 } })),
  UGvgSettlementRDialog: nothing,
  // Doesn't enter the war: the list of guild members is enough, and its player below is put into a
  // guild without any war being drawn.
  UGvgUnsignUpDialog: () =>
    new Promise<SC_GetMembers>((done) =>
      ask("GuildServer", "GetMembers", { id: getModel("UnionModel").getOwnUnionId() }, done),
    ),
} satisfies Samples;

export const players: SamplePlayers = {
  UGvgBattleView: atWar,
  UnionGvgView: atWar,
  "UnionGvgView:office": atWar,
  "UnionGvgView:fighting": atWar,
  "UnionGvgView:over": atWar,
  "UnionGvgView:early": atWar,
  /** The player has come to the guild today. */
  "UnionGvgView:late"(call) {
    atWar(call);
    // Has to be looked up while signUpId still names the guild; it is set to 0 at the end.
    const { own } = partOf(call, call.player.clash.signUpId)!;
    delete own.people[call.id];
    // Taking the player out of people isn't enough: a post that still held the id would point to
    // somebody who is no longer in the war.
    for (const post of Object.values(own.posts)) if (post.player === call.id) post.player = 0;
    Object.assign(call.player.clash, { signUpId: 0, enemyId: 0 });
  },
  UnionGvgFightView: atWar,
  OtherPlayerGvGDialog: atWar,
  "OtherPlayerGvGDialog:hidden": atWar,
  "OtherPlayerGvGDialog:ours": atWar,
  UnionGvgDefForDialog: atWar,
  UnionGvgSpyDialog: atWar,
  "UnionGvgSpyDialog:late": atWar,
  UnionGvgSpyTVDialog: atWar,
  UnionGvgBattleLogDialog: atWar,
  "UnionGvgBattleLogDialog:empty": atWar,
  UnionGuildRank: atWar,
  "UnionGuildRank:players"(call) {
    atWar(call);
    // Twelve others, from id 1260 with 430 points down to id 1183 with 155. The player's 120 put
    // them below all twelve.
    for (let i = 0; i < 12; i++) addForPlayer(call, 1260 - 7 * i, 430 - 25 * i);
    addForPlayer(call, call.id, 120);
  },
  UnionRankRewardDialog: atWar,
  UnionGvgRewardDialog: atWar,
  /** Three of them were quicker. */
  UGvgSettlementRDialog(call) {
    atWar(call);
    const { own } = partOf(call, call.player.clash.signUpId)!;
    const others = Object.keys(own.people).map(Number);
    // Skips the player, whose own box stays unopened. The first other member gets grid 2 with tbId
    // 8, the second grid 4 with 1, the third grid 9 with 4, so the guild needs three members
    // besides the player.
    for (const [i, gridId] of [2, 4, 9].entries())
      own.boxes[others.filter((id) => id !== call.id)[i]!] = { gridId, tbId: [8, 1, 4][i]! };
  },
  // void drops what inGuild returns, as an entry here only sets up state.
  UGvgUnsignUpDialog: (call) => void inGuild(call),
};

/**
 * MORNING lies within the hours from 05:00 to 12:00 that UnionGvgSpyDialog names for sending
 * spies, EVENING and NIGHT after them; the "early" sample at 03:36 comes before them.
 */
const [MORNING, EVENING, NIGHT] = ["2027-03-10 10:36", "2027-03-10 19:36", "2027-03-10 21:36"];
export const times: SampleTimes = {
  UGvgBattleView: EVENING,
  UnionGvgView: MORNING,
  "UnionGvgView:office": MORNING,
  "UnionGvgView:fighting": EVENING,
  "UnionGvgView:over": NIGHT,
  "UnionGvgView:early": "2027-03-10 03:36",
  "UnionGvgView:late": EVENING,
  UnionGvgFightView: EVENING,
  OtherPlayerGvGDialog: EVENING,
  "OtherPlayerGvGDialog:hidden": EVENING,
  "OtherPlayerGvGDialog:ours": EVENING,
  UnionGvgDefForDialog: MORNING,
  UnionGvgSpyDialog: MORNING,
  "UnionGvgSpyDialog:late": EVENING,
  UnionGvgSpyTVDialog: MORNING,
  UnionGvgBattleLogDialog: EVENING,
  "UnionGvgBattleLogDialog:empty": EVENING,
  UnionGuildRank: EVENING,
  "UnionGuildRank:players": EVENING,
  UnionRankRewardDialog: EVENING,
  UnionGvgRewardDialog: EVENING,
  UGvgSettlementRDialog: NIGHT,
};
