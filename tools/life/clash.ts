/*
 * Takes part in the guild war when the player's side is in and the war is not locked: it enters,
 * looks, attacks during the battle period, claims tasks and then a box. UnionGvgModel holds
 * everything the steps share. The reply to Enter fills it, so that request has to come before the
 * period, posts and tasks are read.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { UnionGvgPeriod } from "../../GamePlay/unionwars/war/phases";
import { attacksEach } from "../../GamePlay/unionwars/war/posts";
import { WarTaskState } from "../../GamePlay/unionwars/war/tasks";
import { WarStanding } from "../../GamePlay/unionwars/war/UnionGvgModel";
import type { Habit } from "./playing/Habit";
import { watched } from "./playing/sideFight";

const war = () => getModel("UnionGvgModel");

/** The weakest of the other guild first. */
function attack(): void {
  const enemy = war().getEnterEnemy();
  const rivals = war().fightersById(enemy);
  const posts = war()
    .gridsToArray(enemy)
    .filter(({ stats = [] }) => stats.length < attacksEach())
    .sort((a, b) => (rivals.get(a.playerId!)?.power ?? 0) - (rivals.get(b.playerId!)?.power ?? 0));
  // Each chosen post is attacked once, and no more posts are taken than attacks are left.
  for (const { id: gridId } of posts.slice(0, war().attacksLeft))
    ask("ClashServer", "Begin", { gridId }, ({ info }) =>
      ask("ClashServer", "End", watched(info!), (reply) => war().upDataBattleEnd(reply)),
    );
}
/** The first that is still closed. */
function openBox(): void {
  const taken = Object.values(war().boxes).map(({ gridId }) => gridId);
  // Boxes are numbered from 1: with 1, 2 and 4 taken, the index found is 2 and box 3 is opened.
  const closed = war()
    .fightersOf(war().getEnterMe())
    .findIndex((_, i) => !taken.includes(i + 1));
  ask("ClashServer", "TakeSettlementReward", { id: closed + 1 });
}

/** Looks at the spies, fights in the evening, and opens a box when it is over. */
export default {
  door: "unionWar",
  glows: () => war().checkRedShow() || war().callsForHelp,
  visit() {
    // This return stands before Enter, so a visit that enters also gets to Leave.
    if (war().getUPlayerSignUpState() !== WarStanding.In || war().checkLockShow()) return;
    ask("ClashServer", "Enter", {}, ({ clash }) => war().setEnterData(clash));
    war().setSpyRed();
    war().setGvgBatlleQipaoF();
    if (war().getPeriod()[0] === UnionGvgPeriod.Battle) attack();
    const ids = war().tasks.flatMap(({ id, state }) => (state === WarTaskState.Ready ? id : []));
    if (ids.length) ask("ClashServer", "TakeRewards", { ids });
    if (war().getSettlementRed()) openBox();
    ask("ClashServer", "Leave", {});
  },
  news: () => (war().getUPlayerSignUpState() === WarStanding.In ? ["guild clash"] : []),
} satisfies Habit;
