// Attacks on the other guild's posts: by players, whose clients fight them, and by the company, for whom the server does.
import { GUILD_COINS } from "#content/items";
import type { Init, ServerBattleInfo, ServerFighterInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../../GamePlay/battle/sim/enums";
import { UnionGvgPeriod } from "../../../../GamePlay/unionwars/war/phases";
import { attacksEach, pointsOf, UnionGvgGridStatus } from "../../../../GamePlay/unionwars/war/posts";
import { somebody } from "../../../company/company";
import { type Call, Refusal, type World } from "../../../Feature";
import type { Player } from "../../../player";
import { beginBattle, endLeftBattle } from "../../battles";
import type { Fought } from "../../battles/fight";
import { fighterOf, lineUp } from "../../battles/fighter";
import { keepReplay } from "../../battles/replays";
import { grant } from "../../items";
import { clashOf, mustBeIn } from "./player";
import { addForGuild, addForPlayer } from "./standing";
import { counters, gridsOf, type Meeting, type Post, partOf, postOf, type Side, tasksOf } from "./state";
import { tellWar } from "./telling";

/**
 * Runs attacks on the other guild's posts from the first check to the final score. `begin`
 * reserves a place in the post's `held` list, and `settle` later turns it into a result in
 * `stats`, with points, counters and a log entry. Players' attacks reach `settle` through `book`,
 * whether they ended properly or were left, and the company's attacks come to it directly. Both
 * guilds' sides are changed in place, so later steps and replies see the new numbers.
 */
const { UGvg: MODE } = BattleMode;
/**
 * Coins for the attacker, paid by `book` for each of a player's attacks.
 */
const [WON, LOST] = [20, 5];
/** Days for which the log's replays are there. */
const KEPT = 1;

/** Each post takes so many attacks, and one of anybody. */
export const hasRoom = ({ stats, held }: Post, left = 1): boolean => stats.length + held.length + left <= attacksEach();
/**
 * Both lists count, so nobody can start a second attack on a post while the first still runs or
 * after it is over.
 */
export const isNewTo = ({ stats, held }: Post, player: number): boolean =>
  !held.includes(player) && !stats.some(({ playerId }) => playerId === player);

/** All of a guild are as strong as its spies make them. */
const spied = (fighter: Init<ServerFighterInfo>, { spies }: Side): Init<ServerFighterInfo> => ({
  ...fighter,
  clashDispTimes: spies || undefined,
});
/**
 * The defender's own guild lends the spies here, not the attacker's.
 */
export const defenderOf = (enemy: Side, rival: Player, now: number): Init<ServerFighterInfo> =>
  spied(fighterOf(rival, now, FormationType.ClashDefense), enemy);
/**
 * Serves the company's attacks. `begin` uses `lineUp` for players instead.
 */
export const attackerOf = (own: Side, member: Player, now: number): Init<ServerFighterInfo> =>
  spied(fighterOf(member, now, FormationType.ClashAttack), own);

export function begin(call: Call, grid: number): { info: Init<ServerBattleInfo> } {
  const { own, enemy, war } = mustBeIn(call, UnionGvgPeriod.Battle);
  const post = enemy.posts[grid];
  const rival = post && somebody(call, post.player);
  if (!rival) throw new Refusal(RET.ClashGridNotExist);
  // Whoever lost the line goes on where they were.
  const { warAttack, battles } = call.own;
  const running = battles[MODE];
  // The war must match as well as the post, because post numbers come again in each war.
  if (running && warAttack.openTime === war.openTime && warAttack.post === grid) return { info: running };
  // Any other running attack must be booked before `warAttack` is overwritten below. Otherwise its
  // result would go to the new post and its place in the old one would stay held.
  leave(call);

  const clash = clashOf(call);
  // The same number limits the attacks of one player and those on one post.
  if (clash.battleTimes >= attacksEach()) throw new Refusal(RET.ClashBattleTimesMax);
  if (!isNewTo(post, call.id)) throw new Refusal(RET.ClashPlayerAlreadyAttacked);
  // Running attacks take up room too. Were the limit 3, a post with one result and one attack
  // running would still have room, as 1 + 1 + 1 is 3, but not with `left` as 2.
  if (!hasRoom(post)) throw new Refusal(RET.ClashGridBattleTimesOver);
  const attacker = spied(lineUp(call, FormationType.ClashAttack), own);
  // The attempt is spent at the start, so leaving an attack does not give it back.
  clash.battleTimes++;
  post.held.push(call.id);
  call.own.warAttack = { openTime: war.openTime, post: grid };
  return { info: beginBattle(call, MODE, { fighters: [attacker, defenderOf(enemy, rival, call.now)] }) };
}

/** What an attack changes for both guilds. */
export function settle(at: World | Call, { own, enemy, war }: Meeting, attacker: number, grid: number, battle: Fought) {
  const post = enemy.posts[grid]!;
  const win = !!battle.result.win;
  // Posts change hands only in the preparation, so this is still whoever was attacked, or 0 if
  // that player has been deleted since.
  const defender = post.player;
  // The attacker goes from one list to the other, so the room left on the post stays the same.
  post.held = post.held.filter((id) => id !== attacker);
  post.stats.push({ playerId: attacker, win });
  post.status = UnionGvgGridStatus.Battle;

  // The attacker may have no post of their own, and then there is no title to pass.
  const points = pointsOf(postOf(own, attacker)?.title, post.title, win);
  score(at, own, attacker, points.attacker);
  score(at, enemy, defender, points.defender);
  const fighter = own.people[attacker]!;
  fighter.attacks++;
  if (win) fighter.wins++;
  // These two count for the whole defending side, and its `held` is a number, unlike the list of
  // the same name on a post.
  if (win) enemy.lost++;
  else enemy.held++;

  war.log.push({
    battleId: keepReplay(at, battle, KEPT),
    winner: win ? attacker : defender,
    attacker: { playerId: attacker },
    defender: { playerId: defender },
  });
  // Told last, when posts, points and counters are final.
  tellWar(at, war, { of: enemy, grids: [grid], people: [attacker, defender] });
}
/** Nobody has less than nothing. */
function score(at: World | Call, side: Side, player: number, points: number): void {
  const fighter = side.people[player];
  if (fighter) {
    const now = Math.max(0, fighter.points + points);
    // The board gets the real change, not the one asked for: with 10 points and a loss of 15, the
    // player falls to 0 and -10 is added.
    addForPlayer(at, player, now - fighter.points);
    fighter.points = now;
  }
  // The guild's sum stops at 0 by itself, so it need not equal the sum of its people's points.
  const now = Math.max(0, side.points + points);
  addForGuild(at, side.guild.guildId, now - side.points);
  side.points = now;
}

/** The player's attack has ended. When its war is over, too, it changes nothing there. */
export function book(call: Call, battle: Fought) {
  const { openTime, post } = call.own.warAttack;
  const { own, enemy, war } = partOf(call, clashOf(call).signUpId) ?? {};
  // The coins do not depend on the war and come even when it is over.
  grant(call, [[GUILD_COINS, battle.result.win ? WON : LOST]]);
  const reply: object = {};
  // `openTime` tells the war of the attack from one drawn since, which could have a post of the
  // same number.
  if (enemy && own?.people[call.id] && war?.openTime === openTime) {
    settle(call, { own, enemy, war }, call.id, post, battle);
    Object.assign(reply, {
      player: { score: { score: own.people[call.id]!.points } },
      meGuild: counters(own),
      enemyGuild: counters(enemy),
      grids: gridsOf(enemy, [post]),
      ...tasksOf(own, call.id),
    });
  }
  // The reply is kept under the battle's id, whether the attack ended through `End` or through
  // `leave`.
  call.own.booked[MODE] = { id: battle.info.id!, reply };
  return reply;
}
/** Whoever leaves an attack finds its end in the log. */
export function leave(call: Call, age?: number): void {
  const left = endLeftBattle(call, MODE, age);
  // Without a battle to end there is nothing to book, so `leave` can be called at any time.
  if (left) book(call, left);
}
