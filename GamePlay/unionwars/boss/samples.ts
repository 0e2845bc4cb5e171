/*
 * Supplies the boss's screens with something to show. The default export gives each screen its
 * input, fixed or fetched from the server, and `players` holds functions that first bring the
 * player and the guild's chain into a fitting state. Both use the screen's name as key, with a
 * variant after the colon. Most of those states build on nearlyDown.
 */
import { DIAMONDS, GUILD_COINS, HERBS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { ask } from "#net/ask";
import type { RankPage } from "#proto/gen/messages";
import { hint } from "#uikit/sampleHint";
import type { Call } from "../../../server/Feature";
import { bossNow, chainOf, recordOf } from "../../../server/features/guild/bossChain";
import { memberIds, ownUnion } from "../../../server/features/guild/unions";
import { sampleFight, sampleMatch } from "../../battle/screens/sampleFight";
import type { SamplePlayers } from "../../sampleGame";
import { S_itemShowType } from "../../shared/ConstUtils";
import { Rank_Type } from "../../social/ranks/rankTypes";
import { inGuild } from "../../union/sampleMember";
import { bossIds, lifeOf, TRIES } from "./chain";
import { bossFight } from "./fightBoss";

const { sides: _, ...fight } = sampleMatch(true, {}, { stamp: "尝过了" });
const { result, back } = fight;
const part = [
  { id: GUILD_COINS, count: 12 },
  { id: HERBS, count: 16 },
];
/**
 * Here 612,000 of a million were left before the fight and 123,400 were taken, which leaves
 * 488,600. The variants below copy this and change the toll and the rewards.
 */
const bite = {
  result,
  about: "商会首领",
  toll: {
    name: "包租喵",
    face: "tex/ui/heroIcon/catlord",
    figure: "tex/hero/catlord",
    most: 1e6,
    before: 612_000,
    damage: 123_400,
  },
  capped: false,
  rewards: part,
  back,
  again: { word: "再来一场", run: back },
};
/**
 * Resolves once the reply is in, and passes nothing on.
 */
const enter = () => new Promise<void>((done) => ask("GuildBossServer", "Enter", {}, () => done()));
/**
 * The board is that of the boss one past the stage in the reply: 6 gives 7, and no stage gives 1.
 */
const ranks = (rankId: number) => () =>
  new Promise<{ rankId: number; stageId: number; rankData: Partial<RankPage> }>((done) =>
    ask("GuildBossServer", "Enter", {}, ({ rank: rankData = {}, stage }) =>
      done({ rankId, stageId: (stage?.stageId ?? 0) + 1, rankData }),
    ),
  );

export default {
  UnionBossView: enter,
  "UnionBossView:fresh": enter,
  "UnionBossView:done": enter,
  UBossRankView: ranks(Rank_Type.bossHits),
  UBossJobHint: hint(undefined),
  // Begins a fight at the server each time the sample is asked for.
  UBossBattleView: async () => bossFight(await sampleFight("GuildBossServer", "Begin", {})),
  UBossBattleWinDialog: bite,
  "UBossBattleWinDialog:kill": {
    ...bite,
    toll: { ...bite.toll, before: 98_000, damage: 98_000 },
    rewards: [...part, { id: DIAMONDS, count: 10, showType: S_itemShowType.GuildBossKill }],
  },
  "UBossBattleWinDialog:refused": { ...bite, toll: { ...bite.toll, damage: 0 }, rewards: undefined },
} satisfies Samples;

/** One hit is missing, and the player has it. */
function nearlyDown(call: Call): void {
  const union = inGuild(call);
  const chain = chainOf(call, union);
  Object.assign(chain, { stageId: 6, hp: 0, hits: {} });
  const boss = bossNow(chain);
  const life = lifeOf(boss);
  // What is counted here is the damage taken, not the life left: 0.97 leaves three percent.
  chain.hp = Math.round(0.97 * life);
  const others = memberIds(union).filter((id) => id !== call.id);
  // Each takes a sixtieth of its life less than the one before: 12 percent, then about 10.3, down
  // to 3.7 for the sixth.
  chain.hits[boss] = others.slice(0, 6).map((player, i) => ({ player, damage: Math.round((0.12 - i / 60) * life) }));
  // With 3.8 percent the player comes just before the sixth of the others. The list exists because
  // the line above has set it.
  chain.hits[boss]!.push({ player: call.id, damage: Math.round(0.038 * life) });
  // Drawn from the chain only after the hits are in it.
  call.player.guildBoss = recordOf(chain, call.id);
  // Raises the player's stage where it is lower, and never takes progress away.
  call.player.battle.stageId = Math.max(call.player.battle.stageId, 70130);
  call.player.refresh.items[TRIES] = { times: 1, buyTimes: 0 };
}
export const players: SamplePlayers = {
  UnionBossView: nearlyDown,
  "UnionBossView:fresh": (call) => {
    const chain = chainOf(call, inGuild(call));
    Object.assign(chain, { stageId: 0, hp: 0, hits: {} });
    call.player.refresh.items[TRIES] = { times: 2, buyTimes: 2 };
  },
  "UnionBossView:done": (call) => {
    nearlyDown(call);
    const last = bossIds().at(-1)!;
    const chain = chainOf(call, ownUnion(call));
    // The arguments are worked out before anything is assigned, so bossNow still finds the boss of
    // nearlyDown, and its hits move over to the last one.
    Object.assign(chain, { stageId: last, hp: 0, hits: { [last]: chain.hits[bossNow(chain)]! } });
  },
  UBossRankView: nearlyDown,
  UBossJobHint: nearlyDown,
  UBossBattleView: nearlyDown,
};
