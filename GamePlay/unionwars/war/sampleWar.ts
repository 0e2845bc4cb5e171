// For samples and tests: the player's guild is at war today, and some of it has happened already.
import { GUILD_COINS } from "#content/items";
import type { Call } from "../../../server/Feature";
import { drawWars } from "../../../server/features/guild/war/midnight";
import { clashOf } from "../../../server/features/guild/war/player";
import { type Post, partOf } from "../../../server/features/guild/war/state";
import { credit } from "../../../server/features/items";
import { inGuild } from "../../union/sampleMember";
import { UnionGvgGridStatus } from "./posts";

const SEEN = 10;
/** A stage of the main line at which the war is open. */
const FAR_ENOUGH = 70150;
/**
 * Puts a post into battle and replaces its stats with one entry per flag, player ids counting up
 * from 1001: true, false, true gives 1001 a win, 1002 a loss and 1003 a win. A missing post is
 * passed over.
 */
function attacked(post: Post | undefined, ...wins: boolean[]): void {
  if (!post) return;
  post.status = UnionGvgGridStatus.Battle;
  post.stats = wins.map((win, i) => ({ playerId: 1001 + i, win }));
}

/** Since midnight. */
export function atWar(call: Call): void {
  call.player.battle.stageId = FAR_ENOUGH;
  const { guildId } = inGuild(call);
  // Comes after inGuild, since partOf below looks the war up by that guild's id.
  drawWars(call.world, call.clock.dayStart(call.clock.day()));
  clashOf(call);
  const { own, enemy, war } = partOf(call, guildId)!;
  Object.assign(own, { points: 1240, spies: SEEN, held: 9 });
  Object.assign(enemy!, { points: 1105, spies: 9, held: 12 });
  Object.assign(own.people[call.id]!, { points: 120, attacks: 1, wins: 1 });
  const { posts } = enemy!;
  attacked(posts[1], true, false, true);
  attacked(posts[3], false);
  attacked(posts[4], true);
  // The helper has just written 1001 here. With the player's own id instead, this win is the one
  // attack counted in people above.
  posts[4]!.stats[0]!.playerId = call.id;
  posts[5]!.status = UnionGvgGridStatus.spy;
  attacked(own.posts[2], false, true);
  const theirs = Object.keys(enemy!.people).map(Number);
  const ours = Object.keys(own.people).map(Number);
  // One entry per member of ours; the remainder wraps round when their guild is smaller. At i = 0
  // they attack and we win as defenders, at 1 we attack and win, at 2 we attack and lose.
  war.log = ours.map((id, i) => {
    const [attacker, defender] = i % 3 ? [id, theirs[i % theirs.length]!] : [theirs[i % theirs.length]!, id];
    return {
      battleId: 0,
      winner: i % 2 ? attacker : defender,
      attacker: { playerId: attacker },
      defender: { playerId: defender },
    };
  });
  credit(call, GUILD_COINS, 500);
}
