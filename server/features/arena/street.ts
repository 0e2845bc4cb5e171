// The street's cup: points for whoever wins, and three rivals to choose from.
import { CUP_COINS, GOLD } from "#content/items";
import { Setting } from "#content/tab";
import type { ArenaOpponent, Init, RankEntry, RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { FREE_FIGHTS, stageAt, TICKET } from "../../../GamePlay/pvp/arena/arenaRules";
import { companion, company, nearPower } from "../../company/company";
import { pointsOf, pointsWon } from "../../company/ladder";
import { shuffled } from "../../company/steady";
import { type Call, everybody, Refusal } from "../../Feature";
import type { Player } from "../../player";
import { beginBattle, endLeftBattle, runningBattle } from "../battles";
import type { Fought } from "../battles/fight";
import { fighterOf, lineUp } from "../battles/fighter";
import { grant, pay } from "../items";
import { strongestOf } from "../others";
import { report } from "./reports";
import { arenaOf, seasonNow, signUp } from "./seasons";

const { Arena: MODE } = BattleMode;

// ---- places
export interface Placed {
  player: Player;
  score: number;
}
/** Everybody who is in it, the best first; of equals players stand above the company. */
export function standing(call: Call): Placed[] {
  const season = seasonNow(call);
  const players = everybody(call).flatMap(({ player }): Placed[] => {
    const { stage, score, seasonId } = player.arena;
    return stage && seasonId === season ? [{ player, score }] : [];
  });
  return [...players, ...company().map((player) => ({ player, score: pointsOf(player) }))].sort(
    (a, b) => b.score - a.score,
  );
}
export const entry = ({ player, score }: Placed, i: number): Init<RankEntry> => {
  const { user, avatarInfo, forms } = player;
  const common = { score, power: user.power, heroId: strongestOf(forms.forms[0]!) || undefined };
  return { id: user.id, name: user.name, serverName: user.serverName, rank: i + 1, avatarInfo, common };
};
/** A page of the ranking, from place `begin` on. */
export function streetRanks(call: Call, begin = 1, count = 3): Init<RankPage> {
  const all = standing(call);
  const own = all.findIndex(({ player }) => player.user.id === call.id);
  const first = Math.max(begin, 1) - 1;
  const { player } = call;
  return {
    me: own < 0 ? { ...entry({ player, score: player.arena.score }, 0), rank: 0 } : entry(all[own]!, own),
    ranks: all.slice(first, first + count).map((placed, i) => entry(placed, first + i)),
  };
}
const rankOf = (call: Call): number => 1 + standing(call).findIndex(({ player }) => player.user.id === call.id);

/** The league that points and place stand for, once the player has come. */
export function climb(call: Call): number {
  const arena = arenaOf(call);
  arena.stage ||= 1;
  const rank = rankOf(call);
  arena.stage = stageAt(arena.score, rank);
  arena.maxStage = Math.max(arena.maxStage, arena.stage);
  arena.peakScore = arena.score;
  signUp(call);
  return rank;
}

// ---- rivals
/** One who is weaker, one who is equal, one who is stronger. */
const strengths = [0.75, 1, 1.3];
const NEAR = 5;
function chooseRivals({ player }: Call): Player[] {
  const { user, arena } = player;
  const chosen: Player[] = [];
  for (const strength of strengths) {
    const near = shuffled(nearPower(strength * user.power, NEAR), user.id, arena.totalBTimes, arena.rfTimes);
    const isNew = (rival: Player) => !chosen.includes(rival);
    const looksNew = ({ avatarInfo }: Player) => !chosen.some((other) => other.avatarInfo.avatar === avatarInfo.avatar);
    chosen.push((near.find(looksNew) ?? near.find(isNew))!);
  }
  return chosen;
}
/** They wait until one has been fought, or the player asks for others. */
export function rivals(call: Call, anew = false): Init<ArenaOpponent>[] {
  const { own } = call;
  if (anew || !own.streetOffer.length) own.streetOffer = chooseRivals(call).map(({ user }) => user.id);
  return own.streetOffer.map((id) => {
    const rival = companion(id)!;
    const { user, avatarInfo } = rival;
    const score = pointsOf(rival);
    const rank = company().length - company().indexOf(rival);
    return { uid: id, name: user.name, score, power: user.power, stage: stageAt(score, rank), avatarInfo };
  });
}

// ---- battles
export function begin(call: Call, id: number) {
  const rival = companion(id);
  if (!rival) throw new Refusal(RET.Refused);
  const fighters = [lineUp(call, FormationType.ArenaAttack), fighterOf(rival, call.now, FormationType.ArenaDefense)];
  const running = runningBattle(call, MODE, { fighters });
  if (running) return { info: running };
  const isOffered = call.own.streetOffer.includes(id);
  leave(call);
  if (!isOffered) throw new Refusal(RET.Refused);
  const arena = arenaOf(call);
  if (arena.chapTimes < Setting[FREE_FIGHTS]) arena.chapTimes++;
  else pay(call, Setting[TICKET], 1);
  return { info: beginBattle(call, MODE, { fighters }) };
}

/** What a battle changes. */
export function book(call: Call, battle: Fought) {
  const { info, result } = battle;
  const win = !!result.win;
  const arena = arenaOf(call);
  const rival = companion(info.fighters![1]!.id!)!;
  const score = pointsWon(win, arena.score, pointsOf(rival));
  arena.score += score;
  arena.totalBTimes++;
  arena.battleTimes++;
  report(call, call.own.arenaReports.street, { enemyId: rival.user.id, win, score }, battle);
  grant(call, [
    [CUP_COINS, win ? 12 : 5],
    [GOLD, win ? 2000 : 500],
  ]);
  const changes = [{ rank: climb(call), score }, { score: -score }];
  const reply = { changes, chaps: rivals(call, true) };
  call.own.booked[MODE] = { id: info.id!, reply };
  return reply;
}
/** Whoever leaves a battle finds its end in the reports. */
export function leave(call: Call, age?: number): void {
  const left = endLeftBattle(call, MODE, age);
  if (left) book(call, left);
}
