// The guilds' war: a day long each time. What belongs to it is in war/.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { purchaseCost } from "../../../GamePlay/shared/itemRules";
import { UnionLevel } from "../../../GamePlay/union/titles";
import { UnionGvgPeriod } from "../../../GamePlay/unionwars/war/phases";
import { CHOSEN_POSTS } from "../../../GamePlay/unionwars/war/posts";
import { WarTaskState, warTasks } from "../../../GamePlay/unionwars/war/tasks";
import { type Call, daily, type Feature, Refusal, rounds, type World } from "../../Feature";
import { wholeCount } from "../../limits";
import { group } from "../arena/streets";
import { ended } from "../battles";
import { finishFights } from "../battles/ordered";
import { pay, take } from "../items";
import { rankOf, unionOf } from "./unions";
import { begin, book, leave } from "./war/attacks";
import { takeBox } from "./war/boxes";
import { fought, spyOut, TURN, takeTurn } from "./war/company";
import { giveNight, midnight } from "./war/midnight";
import { clashOf, data, mustBeIn, ownPart, tellTasks } from "./war/player";
import { forgetGuild, forgetPlayer, guildPage, playerPage } from "./war/standing";
import { counters, gridsOf, guildJobs, ownJobs, partOf, type Side, shownSide, tasksOf, today, wars } from "./war/state";
import { tellWar } from "./war/telling";

/**
 * Wires the war of the guilds into the server: its timed happenings, its clean-up after deleted
 * players and closed guilds, and the calls that clients make. Midnight pays for the day and draws
 * new wars, turns through the day move the company, and the evening ends the attacks still
 * running. State lives in the sides of each war, shared by both guilds, while the player's own
 * record holds only what concerns one person. Calls first find the caller's part in a war through
 * `mustBeIn` or `ownPart`, then change the sides and tell the others.
 */
export { data };
/**
 * A war's `openTime` is the moment it was drawn, so the 0 here matches none, and `begin` and
 * `book` both compare it.
 */
export const own = () => ({
  /** The post that the player attacks, or attacked last. */
  warAttack: { openTime: 0, post: 0 },
});

/** Seconds after which nobody can still be watching an attack. */
const LONGEST = 300;
/** A row of reflashBuy. */
const SPIES = 8;
/** Of a board, and of the log. */
const MOST = 50;

/** Takes part, has the day off, is not signed up with this guild. */
const [IN, OFF, OUT] = [1, 0, 2];

/** The battles that the company still fights end, and players hear how theirs did that they have left. */
function evening(world: World) {
  const { openTime } = today(world);
  // Only fights of the present war are finished, and this goes first so that the posts are read
  // afterwards.
  finishFights(world, "guildWar", (about: { openTime: number }) => about.openTime === openTime);
  // A player still in `held` has begun an attack that has no result yet. These are gathered over
  // both sides of every war.
  const held = wars(world)
    .keys()
    .flatMap((key) => wars(world).get(Number(key))!.sides)
    .flatMap(({ posts }) => Object.values(posts).flatMap((post) => post.held));
  // Only the keys matter, since `each` ignores the value and calls `leave`. Using them as keys
  // also names a player once, however often they were found.
  return Object.fromEntries(held.map((player) => [player, {}]));
}

function dispatch(call: Call) {
  const { own, enemy, war } = mustBeIn(call, UnionGvgPeriod.Prepare);
  const { refresh } = call.player;
  // Without a row in the record, nothing has been used yet.
  const used = refresh.items[SPIES] ?? { times: 0, buyTimes: 0 };
  const { time, cost } = tab.reflashBuy[SPIES]!;
  if (used.times >= time) throw new Refusal(RET.Refused);
  // The price is that of one more after those already used: with 2 used, it is that of the third.
  const [price, item] = purchaseCost(cost, used.times, 1);
  pay(call, item, price);
  // Counted only once `pay` has returned. The spread keeps `buyTimes` as it was.
  refresh.items[SPIES] = { ...used, times: used.times + 1 };
  clashOf(call).dispatchTimes++;
  own.spies++;
  own.people[call.id]!.spies++;
  // `own.spies` has just grown, so two dispatches at the same `call.now` still draw with different
  // luck.
  const found = spyOut(enemy, call.id, call.now, own.spies);
  tellWar(call, war, { of: enemy, grids: found, people: [call.id] });
  return { meGuild: counters(own), enemyGrids: gridsOf(enemy, found) };
}

/** Whoever stood there changes places with them; the posts stay. */
function setPost(call: Call, player: number, grid: number) {
  const { own, war } = mustBeIn(call, UnionGvgPeriod.Prepare);
  const union = unionOf(call)!;
  // A higher number is a lower rank here, so whoever is above this value is refused.
  if (rankOf(call, union) > UnionLevel.FUHUIZHANG) throw new Refusal(RET.ClashGuildTitleNotEnough);
  const numbers = Object.keys(own.posts).map(Number);
  // The search is by the post's present holder, so only somebody who already has a post can be
  // moved.
  const from = numbers.find((number) => own.posts[number]!.player === player);
  if (!from) throw new Refusal(RET.ClashPlayerSignUpNotExist);
  const [before, after] = [own.posts[from]!, own.posts[grid]];
  // Only the target must be among the first `CHOSEN_POSTS`. The post left behind may have a higher
  // number.
  if (!after || grid > CHOSEN_POSTS) throw new Refusal(RET.ClashGridNotExist);
  // The right side is read before either post changes. If player 7 on post 12 goes to post 3,
  // where 9 stands, post 12 gets 9 and post 3 gets 7. With both the same post, nothing changes.
  [before.player, after.player] = [after.player, player];
  // The set keeps a post from being sent twice when it is swapped with itself.
  const grids = [...new Set([from, grid])];
  tellWar(call, war, { of: own, grids });
  return { grids: gridsOf(own, grids) };
}

/** All fights, or the attacks of one side, or those on it. */
const filters: { [typ: number]: (side: Side, attacker: number) => boolean } = {
  0: ({ people }, attacker) => !!people[attacker],
  // A war has no more than two sides, so whoever is not among our own people attacked from the
  // other one.
  1: ({ people }, attacker) => !people[attacker],
  2: () => true,
};

export default {
  // The client begins each war with an empty record.
  whole: ["clash"],
  login: tellTasks,
  newDay: tellTasks,
  deleted(call) {
    forgetPlayer(call, call.id);
    // Without a current war there is no part, and both loops below run over nothing.
    const part = partOf(call, clashOf(call).signUpId);
    // The post stays with its results and only loses its holder. `settle` then finds no fighter
    // for 0 and scores for the guild alone.
    for (const post of Object.values(part?.own.posts ?? {})) if (post.player === call.id) post.player = 0;
    // Their last attack never ends: others can have its place.
    for (const post of Object.values(part?.enemy?.posts ?? {})) post.held = post.held.filter((id) => id !== call.id);
  },
  guild: { closed: (call, { guildId }) => forgetGuild(call, guildId) },
  happenings: {
    midnight: { when: daily("00:00"), run: midnight, each: giveNight },
    company: { when: rounds(daily("05:00"), TURN, (19 * 3600) / TURN), run: takeTurn },
    evening: { when: daily("21:00"), run: evening, each: (call) => leave(call) },
  },
  fought,

  services: {
    Clash: {
      Enter(call) {
        // Younger attacks go on, so that `begin` can hand them back to a client that lost the
        // line. Older ones are booked before the sides are read, so the page already counts them.
        leave(call, LONGEST);
        const { own, enemy } = ownPart(call);
        clashOf(call);
        // The people of a side are fixed when the war is drawn. Somebody who joined the guild
        // later sees the war but gets `OUT`, with no score and no tasks.
        const isIn = !!own.people[call.id];
        const { boxes } = own;
        return {
          clash: {
            me: shownSide(call, own),
            enemy: enemy && shownSide(call, enemy),
            state: isIn ? (enemy ? IN : OFF) : OUT,
            settle: { takenInfos: boxes },
            ...(isIn && { player: { score: { score: own.people[call.id]!.points } }, ...tasksOf(own, call.id) }),
          },
        };
      },
      // Leaving the page does not end a running attack. `Enter`, `begin` or the evening does that.
      Leave: () => undefined,
      SetTitle: (call, { playerId, gridId }) => setPost(call, playerId, gridId),
      Dispatch: dispatch,
      Begin: (call, { gridId }) => begin(call, gridId),
      End: (call, report) => ended(call, BattleMode.UGvg, report, book),
      GetBattleLog(call, { begin, count, typ }) {
        const { own, war } = ownPart(call);
        const suits = filters[typ];
        if (!suits || wholeCount(count) > MOST) throw new Refusal(RET.Refused);
        // `filter` makes a new array, so `reverse` puts the newest first without turning `war.log`
        // itself round.
        const log = war.log.filter(({ attacker }) => suits(own, attacker.playerId)).reverse();
        // `begin` counts from 1: with 11 and a count of 10 the slice is 10 to 20, the 11th to the
        // 20th newest. `total` counts all that suit the filter, not just this page.
        return { log: log.slice(wholeCount(begin) - 1, begin - 1 + count), total: log.length };
      },
      GetScoreRank: (call) => ({ rank: playerPage(call, MOST) }),
      GetGuildRank(call, { begin, count }) {
        if (wholeCount(count) > MOST) throw new Refusal(RET.Refused);
        // Somebody without a guild asks with 0 as their guild.
        return { rank: guildPage(call, unionOf(call)?.guildId ?? 0, wholeCount(begin), count) };
      },
      GetServerGroup: group,
      TakeRewards(call, { ids = [] }) {
        const { own } = ownPart(call);
        if (!own.people[call.id]) throw new Refusal(RET.ClashPlayerNotSignUpInCurGuild);
        // The list is stored with the side at once, so what `take` is given is the very list that
        // later calls and midnight read.
        const taken = (own.taken[call.id] ??= []);
        const tasks = warTasks(ownJobs(own, call.id), guildJobs(own), taken);
        take(call, taken, ids, (id) => {
          const task = tasks.find((one) => one.id === id);
          return task?.state === WarTaskState.Ready ? task.award : undefined;
        });
        // A copy, so that the player's record and the side's list do not share one array.
        clashOf(call).ids = [...taken];
      },
      // A missing id becomes 0, which `takeBox` refuses, since boxes count from 1.
      TakeSettlementReward: (call, { id = 0 }) => takeBox(call, id),
    },
  },
} satisfies Feature;
